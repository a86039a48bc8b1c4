import type * as services from '@/services/collect';
import type { Handlers } from '../core/call';
import { setCollected } from '../domain/engagement';

export const collect: Handlers<typeof services> = {
  'POST /collect/add': (call) =>
    setCollected(call, call.user(), call.text('collectType'), call.text('objId'), call.text('type') !== '2'),
};

import type * as services from '@/services/collect';
import type { Handlers } from '../core/call';
import { setCollected } from '../domain/engagement';

export const collect: Handlers<typeof services> = {
  'POST /collect/add': ({ records, text, user }) =>
    setCollected(records, user(), text('collectType'), text('objId'), text('type') !== '2'),
};

import type * as services from '@/services/userShare';
import type { Handlers } from '../core/call';
import { recordShare } from '../domain/engagement';

export const userShare: Handlers<typeof services> = {
  'POST /user/share': (call) => recordShare(call, call.user(), call.text('shareType'), call.text('objId')),
};

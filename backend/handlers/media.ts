import type * as services from '@/services/media';
import type { Handlers } from '../core/call';
import { issueCredentials } from '../core/videoStore';

export const media: Handlers<typeof services> = {
  'GET /sts/getToken': ({ user, now }) => issueCredentials(user().userId, now),
};

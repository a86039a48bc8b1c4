import type * as services from '@/services/media';
import type { Handlers } from '../core/call';
import { fingerprint } from '../core/session';

export const media: Handlers<typeof services> = {
  'GET /sts/getToken': ({ user, now, random }) => {
    const part = () => fingerprint(`${user().userId} ${now} ${random()}`);
    return {
      accessKeyId: part(),
      accessKeySecret: part() + part(),
      securityToken: part() + part(),
      requestId: part(),
    };
  },
};

import { type Advert, seedAdverts } from './adverts';
import { type OutsideAccount, type SmsCode, type User, seedUsers } from './users';

/** Everything the backend knows. Amounts of money are whole hundredths. */
export interface Records {
  users: User[];
  outsideAccounts: OutsideAccount[];
  smsCodes: SmsCode[];
  adverts: Advert[];
  release: Release;
  /** Users, or devices without one, that have been told of teen mode. */
  toldOfTeenMode: string[];
  /** Uploaded files by their key. */
  uploads: Map<string, ArrayBuffer>;
}

interface Release {
  newest: string;
  /** Anything older must be replaced before it can be used. */
  oldest: string;
  describes: string;
  downloadUrl: string;
}

export const seed = (): Records => ({
  users: seedUsers(),
  outsideAccounts: [],
  smsCodes: [],
  adverts: seedAdverts(),
  release: {
    newest: '1.5.4',
    oldest: '1.5.0',
    describes: '课程播放更流畅，消息提醒更及时，并修复了一些已知问题。',
    downloadUrl: '/pages/download.html',
  },
  toldOfTeenMode: [],
  uploads: new Map(),
});

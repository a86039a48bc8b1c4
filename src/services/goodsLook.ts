import type { Code } from '@/base/codes';
import { get, post } from './call';
import type { Course } from './course';
import type { Page } from './request';
import type { EarnedMedal } from './userMedal';

export interface UserLookRecord {
  /** The course. */
  lookId: Code;
  /** The position and the length: seconds for video, hundredths of a second for audio. */
  lookTime: string;
  sumTime: string;
  lookType: 1;
  /** 1 video, 2 audio. */
  type: 1 | 2;
}

export const postAddUserLookRecord = (body: UserLookRecord) =>
  post('/api/goods/look/addUserLookRecord', body);
export const postLookOver = (body: UserLookRecord) =>
  post('/api/goods/look/lookOver', body).returns<EarnedMedal | null>();
export const getRecentlyBrowseRecord = (limit: number, page: number) =>
  get('/api/goods/look/recentlyBrowseRecord', { limit, page }).returns<Page<Course>>();

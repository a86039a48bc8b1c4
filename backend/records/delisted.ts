/*
 * Seeds two packages and one course that are off sale, each with a date until which its owners may
 * watch. One package is still within its term and the rest has expired, so both cases occur.
 * delist fills in what the packages have in common.
 */
import { DAY } from '../core/time';
import type { Package } from './packages';
import { HAN, LIU } from './people';
import { covers, pastTime } from './seeding';

/** Taken off sale. Owners may watch until `until` (milliseconds). */
export interface DelistedPackage extends Package {
  until: number;
}

type Seed = Pick<
  Package,
  'comboId' | 'comboName' | 'describes' | 'offerUserId' | 'picUrlList' | 'requiredIds'
>;

/**
 * Every required course gets the package's own date in terms: 5091 has { 2201: until, 2202: until
 * }, 60 days ahead of now. There are no elective courses, so their list is empty and their count
 * 0.
 */
const delist = (combo: Seed, until: number, now: number): DelistedPackage => ({
  ...combo,
  until,
  terms: Object.fromEntries(combo.requiredIds.map((id) => [id, until])),
  labels: [],
  createTime: pastTime(combo.comboId, now),
  isHandpick: '0',
  comboTemplatePrice: 1980,
  originalPrice: 1500,
  electiveIds: [],
  electiveCount: 0,
});

/** What is no longer in the catalogue, but still in its owners' lists. */
export const seedDelisted = (now: number) => ({
  delisted: {
    packages: [
      delist(
        {
          comboId: '5091',
          comboName: '开学季安全特辑',
          describes: '开学前后最该讲给孩子听的两课。',
          offerUserId: HAN,
          picUrlList: covers('school'),
          requiredIds: ['2201', '2202'],
        },
        now + 60 * DAY,
        now,
      ),
      delist(
        {
          comboId: '5092',
          comboName: '汛期安全专题',
          describes: '暴雨和雷电来临时，在家、在路上各该怎么做。',
          offerUserId: LIU,
          picUrlList: covers('flood'),
          requiredIds: ['2503', '2504'],
        },
        now - 20 * DAY,
        now,
      ),
    ],
    courses: [
      {
        courseId: '2191',
        courseName: '春节烟花爆竹安全燃放',
        offerUserId: LIU,
        picUrlList: covers('home'),
        until: now - 90 * DAY,
      },
    ],
  },
});

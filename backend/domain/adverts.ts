/*
 * Turns stored adverts into rows for one space and weaves those of `LISTS` into other lists,
 * tagging rows with `isAdvert`. Both paths share one conversion, but mixed lists are built without
 * a user. Click counts are written to the stored advert itself.
 */
import type { AdvertItem, Mixed } from '@/services/advert';
import type { Records } from '../records';
import { type Advert, LISTS } from '../records/adverts';
import type { User } from '../records/users';
import { pageUrlOf } from './activities';

/** An advert for an activity links to its page as this user sees it. */
function advertRow({ activities }: Records, advert: Advert, user?: User): AdvertItem {
  const { spaces: _, ...row } = advert;
  const activity = activities.find(({ styleUrl }) => styleUrl === advert.link);
  return activity ? { ...row, link: pageUrlOf(activity, user) } : row;
}

export const advertsIn = (records: Records, space: string, user?: User) =>
  records.adverts
    .filter(({ spaces }) => spaces.includes(space))
    .map((advert) => advertRow(records, advert, user));

/** Inserts one advert per `every` rows, starting with the advert at `offset`. */
export function withAdverts<Row>(
  records: Records,
  rows: Row[],
  { offset = 0, every = 3 } = {},
): Mixed<Row>[] {
  const adverts = advertsIn(records, LISTS);
  return rows.flatMap((row, index): Mixed<Row>[] => {
    const content = { isAdvert: 0, ...row };
    // With `every` 3, adverts follow rows 1, 4 and 7; at offset 0, row 4 takes advert 1. The last
    // modulo wraps to the first advert. Without adverts it gives NaN, which finds nothing, so the
    // rows stay alone.
    const advert =
      index % every === every - 2 && adverts[(offset + Math.floor(index / every)) % adverts.length];
    return advert ? [content, { isAdvert: 1, ...advert }] : [content];
  });
}

export function countClick({ adverts }: Records, id: string) {
  const advert = adverts.find(({ advertId }) => advertId === id);
  if (advert) advert.advertClickNum += 1;
}

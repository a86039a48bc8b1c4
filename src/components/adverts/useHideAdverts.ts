import { useState } from 'react';
import { type Code, isOneOf, sameCode } from '@/base/codes';
import type { AdvertItem, Mixed } from '@/services/advert';
import { reportAdvertHidden } from '@/shell/content';

export const isAdvert = <Row>(row: Mixed<Row>): row is { isAdvert: Code } & AdvertItem =>
  !sameCode(row.isAdvert, 0);

/** The first rows of a section without the hidden adverts: the next rows move up. */
export const firstRows = <Row>(rows: Mixed<Row>[], hidden: Code[], count: number) =>
  rows.filter((row) => !isAdvert(row) || !isOneOf(row.advertId, hidden)).slice(0, count);

/** Shows `count` rows and refills from the rest when an advert is hidden. New `rows` unhide all. */
export function useHideAdverts<Row>(rows: Mixed<Row>[], count: number) {
  const [hidden, setHidden] = useState<{ of?: Mixed<Row>[]; ids: Code[] }>({ ids: [] });
  const idsOf = ({ of, ids }: typeof hidden) => (of === rows ? ids : []);
  const hide = (advert: AdvertItem) => {
    reportAdvertHidden(advert);
    setHidden((before) => ({ of: rows, ids: [...idsOf(before), advert.advertId] }));
  };
  return { shown: firstRows(rows, idsOf(hidden), count), hide };
}

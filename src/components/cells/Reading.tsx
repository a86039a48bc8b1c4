import { sameCode } from '@/base/codes';
import type { RelatedItem } from '@/services/goods';
import type { InformationItem } from '@/services/information';
import { informationKind, openContent } from '@/shell/content';
import { Touch } from '@/shell/Touch';
import { InformationRow } from './collected';

/** Something to read or to watch that was recommended or found. */
export const Reading = ({ item }: { item: InformationItem }) => (
  <Touch calm onPress={() => openContent(informationKind(item.informationType), item.goodsId)}>
    <InformationRow title={item.goodsName} of={item} picture={item.goodsPicUrl} />
  </Touch>
);

/** What goes with another page: only articles show pictures, and only exactly one or three. */
export function RelatedReading({ item }: { item: RelatedItem }) {
  const pictures = sameCode(item.informationType, 1) ? (item.picUrlList ?? []) : [];
  return (
    <InformationRow
      title={item.goodsName}
      of={item}
      picture={pictures.length === 1 ? pictures[0] : undefined}
      pictures={pictures.length === 3 ? pictures : undefined}
    />
  );
}

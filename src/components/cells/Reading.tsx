import { sameCode } from '@/base/codes';
import type { RelatedItem } from '@/services/goods';
import { type InformationItem, POST_TYPE } from '@/services/information';
import { informationKind, openContent } from '@/shell/content';
import { Touch } from '@/shell/Touch';
import { ArticleRow } from './ArticleRow';

/** An article or video among recommendations or search results. */
export const Reading = ({ item }: { item: InformationItem }) => (
  <Touch noFeedback onPress={() => openContent(informationKind(item.informationType), item.goodsId)}>
    <ArticleRow title={item.goodsName} of={item} picture={item.goodsPicUrl} />
  </Touch>
);

/** A related item: only articles show pictures, and only exactly one or three. */
export function RelatedReading({ item }: { item: RelatedItem }) {
  const pictures = sameCode(item.informationType, POST_TYPE.article) ? (item.picUrlList ?? []) : [];
  return (
    <ArticleRow
      title={item.goodsName}
      of={item}
      picture={pictures.length === 1 ? pictures[0] : undefined}
      pictures={pictures.length === 3 ? pictures : undefined}
    />
  );
}

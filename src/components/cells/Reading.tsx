import type { InformationItem } from '../../services/information';
import { informationKind, openContent } from '../../shell/content';
import { Touch } from '../../shell/Touch';
import { InformationRow } from './collected';

/** Something to read or to watch that was recommended or found. */
export const Reading = ({ item }: { item: InformationItem }) => (
  <Touch calm onPress={() => openContent(informationKind(item.informationType), item.goodsId)}>
    <InformationRow title={item.goodsName} of={item} picture={item.goodsPicUrl} />
  </Touch>
);

/*
 * Lists related articles, ten to a page, in a cell chosen by their number of pictures.
 */
import { sameCode } from '../../base/codes';
import { ArticleCell, NoPhoto, PhotoCell } from '../../components/cells/collected';
import { ListScreen } from '../../components/lists/ListScreen';
import { getRelevantInfors } from '../../services/goods';
import { go } from '../../shell/go';

export default () => (
  <ListScreen
    title="相关资讯"
    fetch={(page) => getRelevantInfors(10, page)}
    cell={(item) => {
      // Pictures count for type 1 alone: three give PhotoCell and one gives ArticleCell. Two,
      // none, a missing list or another type give NoPhoto.
      const pictures = sameCode(item.informationType, 1) ? item.picUrlList?.length : 0;
      const Cell = pictures === 3 ? PhotoCell : pictures === 1 ? ArticleCell : NoPhoto;
      const { goodsId, goodsName } = item;
      return (
        <Cell
          item={{ ...item, informationId: goodsId, informationName: goodsName }}
          onPress={() => go.push('ArticleDetail', { comboId: goodsId })}
        />
      );
    }}
  />
);

/*
 * Lists the courses recommended for the goods that the route names, ten to a page. The
 * originalPrice of a row is also handed to the cell as comboTemplatePrice.
 */
import { CourseCell1 } from '@/components/cells/cards';
import { ListScreen } from '@/components/lists/ListScreen';
import { getGoodsRecomdGoodsListPage } from '@/services/goods';
import { openGoods } from '@/shell/content';
import { useParams } from '@/shell/go';

export default function RelatedCourses() {
  const { goodsId, type } = useParams<'RelatedCourses'>();
  return (
    <ListScreen
      title="相关课程"
      cover
      grid={15}
      fetch={(page) => getGoodsRecomdGoodsListPage(10, page, goodsId, type)}
      cell={(item) => (
        <CourseCell1 item={{ ...item, comboTemplatePrice: item.originalPrice }} onPress={openGoods} />
      )}
    />
  );
}

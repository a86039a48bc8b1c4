/*
 * Shows one list of recommended goods in pages of ten, with the title and the request picked by
 * the route's `type`.
 */
import { CourseCell1 } from '@/components/cells/cards';
import { ListScreen } from '@/components/lists/ListScreen';
import { type Goods, getApiGoodsRecomdListPage } from '@/services/goods';
import { goodsKind, openContent } from '@/shell/content';
import { useParams } from '@/shell/go';

/**
 * Keyed by the route's `type`. Numeric keys are strings at run time, so '3' finds the entry
 * written as 3.
 */
const LISTS = {
  hot: { title: '热门课程', recommendType: 2 },
  new: { title: '新上架', recommendType: 7 },
  3: { title: '精选好课', recommendType: 3 },
  1: { title: '为你推荐', recommendType: 1 },
  other: { title: 'AI推荐', recommendType: 1 },
} as const;

export default function MoreCourses() {
  const { type } = useParams<'MoreCourses'>();
  // An unknown or missing type falls back to `other`, which loads the same kind as '1' under
  // another title.
  const { title, recommendType } = LISTS[type as keyof typeof LISTS] ?? LISTS.other;
  return (
    <ListScreen
      title={title}
      cover
      grid={15}
      fetch={(page) => getApiGoodsRecomdListPage(10, page, false, recommendType)}
      cell={(item) => (
        <CourseCell1
          item={item as Goods}
          onPress={({ goodsId, goodsType }) => openContent(goodsKind(goodsType), goodsId)}
        />
      )}
    />
  );
}

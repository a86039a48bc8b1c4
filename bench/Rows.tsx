/*
 * Fills the app's paged list with generated rows, so that scrolling can be measured without a
 * backend. `fetchData` makes up each page from its number, and the list picks one of four cells by
 * row position. One item shape carries the fields for all of them.
 */
import { ArticleCell, CurriculumCell, NoPhoto, PhotoCell } from '@/components/cells/collected';
import { AutoFlatList } from '@/components/lists/PagedList';

const PAGE = 100;
const COVERS = ['bus', 'cyber', 'cycling', 'earthquake', 'electricity', 'fire', 'flood', 'heights'];
const cover = (number: number) => `/media/cover/${COVERS[number % COVERS.length]}.jpg`;

/**
 * Pages count from 1, and the eleventh is empty, which ends the list.
 */
const fetchData = async (page: number) =>
  Array.from({ length: page > 10 ? 0 : PAGE }, (_, row) => {
    // Row 5 of page 3 is number 205, so its first cover is `fire`, as 205 % 8 is 5.
    const number = (page - 1) * PAGE + row;
    return {
      id: String(number),
      informationId: number,
      informationName: `第 ${number} 条：出门前请检查燃气阀门和电器开关`,
      courseId: number,
      courseName: `第 ${number} 课：地震来时怎样保护自己`,
      picUrlList: [cover(number), cover(number + 1), cover(number + 2)],
      offerPicUrl: `/media/avatar/${(number % 12) + 1}.jpg`,
      offerUserName: '安全课堂',
      watchCount: number,
      lookTime: number % 60,
      sumTime: 60,
    };
  });

type Item = Awaited<ReturnType<typeof fetchData>>[number];
const CELLS = [ArticleCell, PhotoCell, CurriculumCell, NoPhoto];
/** Pressable rows cost more to render. */
const open = () => {};

/** A thousand rows of four kinds. */
export default function Rows() {
  return (
    <AutoFlatList
      fetchData={fetchData}
      judgeNoMoreData={(rows) => !rows.length}
      keyExtractor={({ id }: Item) => id}
      getItemType={(_, index) => index % CELLS.length}
      renderItem={({ item, index }) => {
        // Must follow the same formula as `getItemType`, or a recycled row would have to change
        // its kind of cell.
        const Cell = CELLS[index % CELLS.length]!;
        return <Cell item={item} onPress={open} />;
      }}
    />
  );
}

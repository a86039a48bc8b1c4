import { pass, run, SECOND_START, startApp, withBackend } from '@test/app';
import { fireEvent, screen } from '@testing-library/react-native';
import { go } from '@/shell/go';

let backend: ReturnType<typeof withBackend>;
beforeEach(async () => {
  backend = withBackend();
  backend.records.adverts = [];
  await startApp(SECOND_START);
});

const press = async (text: string | RegExp) => {
  await run(() => fireEvent.press(screen.getAllByText(text).at(-1)!));
  await pass(300);
};
const asked = (wanted: string) =>
  backend.requests
    .splice(0)
    .filter(({ path }) => path === wanted)
    .map(({ query: { page, categoryId, labelIds } }) => `${categoryId ?? labelIds} ${page}`)
    .reverse();

test('courses of a category that comes late don’t mix with those of the next one', async () => {
  backend.faults.set('/course/listPage', { late: 1000, once: true });
  await run(() => go.open('CourseListView', { categoryId: '21', categoryName: '居家安全' }));
  await press('居家安全');
  await press('安全生产');
  await press('全部');
  await pass(1000);
  expect(screen.getByText('高处作业安全')).toBeOnTheScreen();
  expect(screen.queryByText('厨房里的火与油')).toBeNull();

  await press('点击加载更多');
  expect(asked('/course/listPage')).toEqual(['21 1', '24 1', '24 2']);
  // Closed and named after the choice.
  expect(screen.getByText('安全生产')).toBeOnTheScreen();
});

test('a page that doesn’t come leaves the rows and can be asked for again', async () => {
  await run(() => go.open('Setmeal'));
  await pass(300);
  backend.faults.set('/combo/listPage', { refuse: '稍后再试', once: true });
  await press('点击加载更多');
  expect(screen.getByText('平安之家必修套餐')).toBeOnTheScreen();
  await press('出错了, 点击重新加载');
  expect(asked('/combo/listPage')).toEqual([' 1', ' 2', ' 2']);

  backend.faults.set('/combo/listPage', { refuse: '稍后再试', once: true });
  await press('急救');
  expect(screen.getByText('稍后再试')).toBeOnTheScreen();
  await press('刷新');
  expect(screen.getByText('急救员入门')).toBeOnTheScreen();
  expect(asked('/combo/listPage')).toEqual(['急救 1', '急救 1']);
});

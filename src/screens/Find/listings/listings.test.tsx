/*
 * Drives the category and package lists through the running app against a fake backend. The cases
 * cover answers that arrive out of order, pages that fail, a filter chosen twice and a category
 * tree that is missing. Faults marked once hit a single request, so the retry after them succeeds.
 */
import { type Backend, changeAnswer, openApp, pass, press, run, withBackend } from '@test/app';
import { screen } from '@testing-library/react-native';
import { go } from '@/shell/go';

let backend: Backend;
beforeEach(async () => {
  backend = withBackend();
  backend.records.adverts = [];
  await openApp();
});

/**
 * Empties the request log and returns the matching requests, oldest first, as filter and page. A
 * course request reads '21 1'; an unfiltered package request has an empty label and reads ' 1'.
 */
const asked = (wanted: string) =>
  backend.requests
    .splice(0)
    .filter(({ path }) => path === wanted)
    .map(({ query: { page, categoryId, labelIds } }) => `${categoryId ?? labelIds} ${page}`)
    .reverse();

test('a late answer for the previous category is dropped', async () => {
  // Holds back the answer for category 21 while 24 is chosen, so that the older answer arrives
  // last.
  backend.faults.set('/course/listPage', { late: 1000, once: true });
  await run(() => go.open('CourseListView', { categoryId: '21', categoryName: '居家安全' }));
  await press('居家安全', 300);
  await press('安全生产', 300);
  await press('全部', 300);
  await pass(1000);
  expect(screen.getByText('高处作业安全')).toBeOnTheScreen();
  expect(screen.queryByText('厨房里的火与油')).toBeNull();

  await press('点击加载更多', 300);
  expect(asked('/course/listPage')).toEqual(['21 1', '24 1', '24 2']);
  // The panel has closed and the bar shows the choice.
  expect(screen.getByText('安全生产')).toBeOnTheScreen();
});

test('a failed page keeps the rows and can be retried', async () => {
  await run(() => go.open('Setmeal'));
  await pass(300);
  backend.faults.set('/combo/listPage', { refuse: '稍后再试', once: true });
  await press('点击加载更多', 300);
  expect(screen.getByText('平安之家必修套餐')).toBeOnTheScreen();
  await press('出错了, 点击重新加载', 300);
  // The retry asks for page 2 again instead of starting over at page 1.
  expect(asked('/combo/listPage')).toEqual([' 1', ' 2', ' 2']);

  // Here the first page under a new label fails, so the message and a refresh button are expected
  // instead of a retry line below rows.
  backend.faults.set('/combo/listPage', { refuse: '稍后再试', once: true });
  await press('急救', 300);
  expect(screen.getByText('稍后再试')).toBeOnTheScreen();
  await press('刷新', 300);
  expect(screen.getByText('急救员入门')).toBeOnTheScreen();
  expect(asked('/combo/listPage')).toEqual(['急救 1', '急救 1']);
});

test('choosing the current category again reloads it', async () => {
  await run(() => go.open('CourseListView', { categoryId: '26', categoryName: '应急救护' }));
  await press('应急救护', 300);
  await press('应急救护', 300);
  expect(asked('/course/listPage')).toEqual(['26 1', '26 1']);
});

test('a missing category tree can be loaded again', async () => {
  // A null answer stands for the missing tree; the page must then offer a refresh button.
  changeAnswer('/homePage/apiThreeSubsetList', () => null);
  await run(() => go.open('Category'));
  await pass();
  screen.getByText('刷新');
});

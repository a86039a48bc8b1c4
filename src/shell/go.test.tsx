import { run, SECOND_START, startApp, withBackend } from '@test/app';
import { go, navigator } from './go';

const stack = () =>
  navigator
    .getRootState()!
    .routes.map(({ name, params }) => [name, ...Object.values(params ?? {})].join(' '));

beforeEach(async () => {
  withBackend().records.adverts = [];
  await startApp(SECOND_START);
});

test('open returns to the page of the same item, and to no other', async () => {
  await run(() => go.open('ArticleDetail', { comboId: 1 }));
  await run(() => go.open('SearchListView', { name: '火灾' }));
  await run(() => go.open('ArticleDetail', { comboId: 2 }));
  expect(stack()).toEqual(['TabNav', 'ArticleDetail 1', 'SearchListView 火灾', 'ArticleDetail 2']);
  await run(() => go.open('ArticleDetail', { comboId: '1' }));
  expect(stack()).toEqual(['TabNav', 'ArticleDetail 1']);
});

test('a page closes itself, not what has opened above it', async () => {
  await run(() => go.push('ArticleDetail', { comboId: 1 }));
  const { key } = navigator.getRootState()!.routes.at(-1)!;
  await run(() => go.push('ArticleDetail', { comboId: 2 }));
  await run(() => go.close(key));
  await run(() => go.close(key));
  expect(stack()).toEqual(['TabNav', 'ArticleDetail 2']);
});

/*
 * Tests `search` on three small items, then checks through the backend that each hot search word
 * finds both goods and articles.
 */
import { testBackend } from '@test/backend';
import { search } from './search';

test.each([
  ['急救', ['AED 急救', '心肺复苏']],
  ['aed 复苏', ['心肺复苏']],
  ['急救 地震', []],
  [' ', ['心肺复苏', 'AED 急救', '地震']],
])('%j finds %j', (words, titles) => {
  // For the first case the word is in the text of one item and the title of another; the title
  // match moves ahead. A blank search has no words and keeps the given order.
  const items = { 心肺复苏: '急救要用到 AED', 'AED 急救': '', 地震: '躲在桌下' };
  expect(
    search(
      words,
      Object.entries(items).map(([title, text]) => ({ title, text, row: title })),
    ),
  ).toEqual(titles);
});

test('every hot search word has results', async () => {
  const { anyone } = testBackend();
  const ask = async (path: string) => (await anyone(path)).data;
  const words: { content: string }[] = await ask('/homePage/hotSearchList');
  const found = words.flatMap(({ content }) =>
    ['/goods/goodsListPage', '/information/inforListPage'].map(async (path) => {
      const { rows } = await ask(`${path}?name=${encodeURIComponent(content)}`);
      // Returns the path and word on failure, so the final comparison names what found nothing.
      return rows.length ? '' : `${path} ${content}`;
    }),
  );
  expect((await Promise.all(found)).filter(Boolean)).toEqual([]);
});

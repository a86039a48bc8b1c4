/*
 * Tests the search entry with its stored history, and the results page with its three tabs. The
 * history cases start the app with a prepared storage value and then read storage back. The
 * results cases compare the requests that reached the fake backend, which logs the newest first.
 * Adverts are removed beforehand, and the one case that needs them creates a new backend.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { type Backend, openApp, pass, press, run, SECOND_START, startApp, withBackend } from '@test/app';
import { fireEvent, screen } from '@testing-library/react-native';
import { searchHistory } from '@/components/search/searchHistory';
import { go, navigator } from '@/shell/go';

const KEY = 'HistoryKeywordStorageKey';

let backend: Backend;
beforeEach(() => {
  backend = withBackend();
  backend.records.adverts = [];
});

/**
 * Describes the current route as its name followed by its parameter values, such as
 * 'SearchListView 急救'.
 */
const shown = () => {
  const { name, params } = navigator.getCurrentRoute()!;
  return [name, ...Object.values(params ?? {})].join(' ');
};
/**
 * Reads the storage itself, so the tests see what would survive a restart and not just what is
 * held in memory.
 */
const stored = async () => JSON.parse((await AsyncStorage.getItem(KEY))!);

describe('search history', () => {
  const open = async (history: unknown, searchContent?: string) => {
    await startApp({ ...SECOND_START, [KEY]: history });
    await run(() => go.open('Search', { searchContent }));
    await pass(20);
  };

  test('moves a searched word to the top without duplicating it, unless it was picked from the history', async () => {
    await open(['一', '二', '灭火器'], ' 二');
    await press('搜索', 20);
    // The two spaces are intended: one separates the name and the other belongs to the searched
    // word, which is not trimmed.
    expect(shown()).toBe('SearchListView  二');
    await run(() => go.back());
    for (const name of ['灭火器', '二']) {
      // Takes the last button with this name, as a word can appear on more than one button.
      await press(screen.getAllByRole('button', { name }).at(-1)!, 20);
      expect(shown()).toBe(`SearchListView ${name}`);
      await run(() => go.back());
    }
    // 灭火器 has moved from last to first, while 二 has kept its place. With its leading space, ' 二'
    // counts as a different word, so both remain.
    expect(await stored()).toEqual(['灭火器', ' 二', '一', '二']);

    await press('清空历史搜索', 20);
    expect(screen.queryByText('历史搜索')).toBeNull();
    expect(await stored()).toEqual([]);
  });

  test('survives a search made before it has been read', async () => {
    await AsyncStorage.setItem(KEY, '["一","二"]');
    // The read is not awaited, so the word is added before the stored ones arrive. The result must
    // still hold both words, with 二 once and on top.
    searchHistory.read();
    searchHistory.add('二');
    await pass();
    expect(await stored()).toEqual(['二', '一']);
  });

  // An object, a list with a number in it and null are all valid JSON but no list of words, and
  // must count as an empty history.
  test.each([{ 0: '一' }, ['一', 2], null])('is empty when %j was stored', async (history) => {
    await open(history);
    expect(screen.queryByText('历史搜索')).toBeNull();
    await press('取消', 20);
    expect(shown()).toMatch(/^Find/);
  });
});

describe('search results', () => {
  const GOODS = '/goods/goodsListPage';
  const open = async (name: string) => {
    await openApp({ at: () => go.open('SearchListView', { name }) });
  };
  const field = () => screen.getByPlaceholderText('请输入搜索的内容');
  // Typing changes just the field; the blur that follows starts the search.
  const search = async (text: string) => {
    fireEvent.changeText(field(), text);
    await run(() => fireEvent(field(), 'blur'));
  };
  /** The search requests since the last call, oldest first. */
  const asked = () =>
    backend.requests
      .splice(0)
      .filter(({ query }) => 'name' in query)
      .map(({ path, query }) => `${path} ${query.name} ${query.page}`)
      .toReversed();

  test('reload in all tabs on blur, not while typing', async () => {
    await open('火');
    // Discards the requests made while opening, so the next call reports new ones alone.
    asked();
    fireEvent.changeText(field(), '急救');
    await press(screen.getByText('点击加载更多'), 20);
    // With 急救 typed but not yet searched, the next page still belongs to 火.
    expect(asked()).toEqual([`${GOODS} 火 2`]);
    await search('急救');
    expect(asked()).toEqual([
      `${GOODS} 急救 1`,
      '/information/inforListPage 急救 1',
      '/activ/manage/listPageToApp 急救 1',
    ]);
    expect(shown()).toBe('SearchListView 急救');
    screen.getByText('急救员入门');

    await search('');
    screen.getByText('请输入要搜索的内容');
    // An empty field brings up the hint and sends nothing.
    expect(asked()).toEqual([]);
  });

  test('are replaced by suggestions only while the latest search is empty', async () => {
    await open('潜水艇');
    screen.getByText('抱歉，没有相关的结果');
    const entries = () => screen.getAllByRole('button').length;
    const before = entries();
    // A refused new batch must leave the old suggestions in place, hence the equal button count.
    backend.faults.set('/goods/guessWantToSee', { refuse: '请稍后再试', once: true });
    await press('换一批', 20);
    expect(entries()).toBe(before);

    // The answer for 飞船 comes after the one for 灭火器. If it were accepted, it would replace the
    // newer results.
    backend.faults.set(GOODS, { late: 1000, once: true });
    await search('飞船');
    await search('灭火器');
    await pass(2000);
    screen.getByText('灭火器的选择与使用');
    expect(screen.queryByText('您可能想看')).toBeNull();
  });

  test('contain adverts that are hidden one at a time', async () => {
    // Brings back the adverts that beforeEach removed; keeping just one of them makes all advert
    // rows show the same advert.
    backend = withBackend();
    backend.records.adverts = backend.records.adverts.filter(({ advertId }) => advertId === '12');
    await open('火');
    await press(screen.getByText('点击加载更多'), 20);
    const adverts = () => screen.getAllByText('隐藏');
    const before = adverts().length;
    await press(adverts()[1]!, 20);
    // Hiding one row must leave the others, although they carry the same advert.
    expect(adverts()).toHaveLength(before - 1);
    expect(backend.requests[0]!.body).toEqual({ advertId: '12', operationMatter: 3 });
  });

  test('open an activity unless it has been withdrawn', async () => {
    await open('施工');
    await press(screen.getByText('活动'), 20);
    await press(screen.getByText('安全帽免费领'), 20);
    // Pressing the withdrawn activity leaves the route unchanged; the next press opens a detail
    // page.
    expect(shown()).toBe('SearchListView 施工');
    await press(screen.getByText('班组拼团学：新员工入职安全'), 20);
    expect(shown()).toMatch(/^ActivityCenterDetail/);
  });
});

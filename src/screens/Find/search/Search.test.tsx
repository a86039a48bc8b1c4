import AsyncStorage from '@react-native-async-storage/async-storage';
import { pass, run, SECOND_START, startApp, withBackend } from '@test/app';
import { fireEvent, screen } from '@testing-library/react-native';
import { searchHistory } from '@/components/search/searchHistory';
import { go, navigator } from '@/shell/go';

const KEY = 'HistoryKeywordStorageKey';

let backend: ReturnType<typeof withBackend>;
beforeEach(() => {
  backend = withBackend();
  backend.records.adverts = [];
});

const tap = async (button: ReturnType<typeof screen.getByText>) => {
  await run(() => fireEvent.press(button));
  await pass(20);
};
const press = (name: string) => tap(screen.getByRole('button', { name }));
const shown = () => {
  const { name, params } = navigator.getCurrentRoute()!;
  return [name, ...Object.values(params ?? {})].join(' ');
};
const stored = async () => JSON.parse((await AsyncStorage.getItem(KEY))!);

describe('what was searched for', () => {
  const open = async (history: unknown, searchContent?: string) => {
    await startApp({ ...SECOND_START, [KEY]: history });
    await run(() => go.open('Search', { searchContent }));
    await pass(20);
  };

  test('stands on top from then on, once, unless it was picked from the history', async () => {
    await open(['一', '二', '灭火器'], ' 二');
    await press('搜索');
    expect(shown()).toBe('SearchListView  二');
    await run(() => go.back());
    for (const name of ['灭火器', '二']) {
      await tap(screen.getAllByRole('button', { name }).at(-1)!);
      expect(shown()).toBe(`SearchListView ${name}`);
      await run(() => go.back());
    }
    expect(await stored()).toEqual(['灭火器', ' 二', '一', '二']);

    await press('清空历史搜索');
    expect(screen.queryByText('历史搜索')).toBeNull();
    expect(await stored()).toEqual([]);
  });

  test('is kept when somebody searches before it has been read', async () => {
    await AsyncStorage.setItem(KEY, '["一","二"]');
    searchHistory.read();
    searchHistory.add('二');
    await pass();
    expect(await stored()).toEqual(['二', '一']);
  });

  test.each([{ 0: '一' }, ['一', 2], null])('is forgotten when %j was stored', async (history) => {
    await open(history);
    expect(screen.queryByText('历史搜索')).toBeNull();
    await press('取消');
    expect(shown()).toMatch(/^Find/);
  });
});

describe('what a search finds', () => {
  const GOODS = '/goods/goodsListPage';
  const open = async (name: string) => {
    await startApp(SECOND_START);
    await run(() => go.open('SearchListView', { name }));
    await pass(20);
  };
  const field = () => screen.getByPlaceholderText('请输入搜索的内容');
  const search = async (text: string) => {
    fireEvent.changeText(field(), text);
    await run(() => fireEvent(field(), 'blur'));
  };
  /** What has been asked since the last time, oldest first. */
  const asked = () =>
    backend.requests
      .splice(0)
      .filter(({ query }) => 'name' in query)
      .map(({ path, query }) => `${path} ${query.name} ${query.page}`)
      .toReversed();

  test('is searched in all tabs when the field is left, and not while it is being written', async () => {
    await open('火');
    asked();
    fireEvent.changeText(field(), '急救');
    await tap(screen.getByText('点击加载更多'));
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
    expect(asked()).toEqual([]);
  });

  test('or else something to look at, until the newest search finds something', async () => {
    await open('潜水艇');
    screen.getByText('抱歉，没有相关的结果');
    const entries = () => screen.getAllByRole('button').length;
    const before = entries();
    backend.faults.set('/goods/guessWantToSee', { refuse: '请稍后再试', once: true });
    await press('换一批');
    expect(entries()).toBe(before);

    backend.faults.set(GOODS, { late: 1000, once: true });
    await search('飞船');
    await search('灭火器');
    await pass(2000);
    screen.getByText('灭火器的选择与使用');
    expect(screen.queryByText('您可能想看')).toBeNull();
  });

  test('has adverts in it, of which each can be hidden alone', async () => {
    backend = withBackend();
    backend.records.adverts = backend.records.adverts.filter(({ advertId }) => advertId === '12');
    await open('火');
    await tap(screen.getByText('点击加载更多'));
    const adverts = () => screen.getAllByText('隐藏');
    const before = adverts().length;
    await tap(adverts()[1]!);
    expect(adverts()).toHaveLength(before - 1);
    expect(backend.requests[0]!.body).toEqual({ advertId: '12', operationMatter: 3 });
  });

  test('an activity opens unless it has been taken off', async () => {
    await open('施工');
    await tap(screen.getByText('活动'));
    await tap(screen.getByText('安全帽免费领'));
    expect(shown()).toBe('SearchListView 施工');
    await tap(screen.getByText('班组拼团学：新员工入职安全'));
    expect(shown()).toMatch(/^ActivityCenterDetail/);
  });
});

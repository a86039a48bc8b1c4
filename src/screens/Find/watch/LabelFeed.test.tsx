/*
 * Renders the label feed in a small navigator of its own, with the fake backend behind it. The
 * other two screens are empty targets, there so that opened content can be read from the current
 * route. Analytics calls are recorded by a spy that is restored after each test, and requests are
 * checked by path and query.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type Backend, changeAnswer, pass, press, requestsTo, run, withBackend } from '@test/app';
import { render, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import * as analytics from '@/platform/analytics';
import { navigator } from '@/shell/go';
import LabelFeed from './LabelFeed';

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
const HOT = '/goods/apiGoodsRecomdListPage';
const onRefresh = jest.fn();

let backend: Backend;
let track: jest.SpyInstance;
beforeEach(() => {
  backend = withBackend();
  track = jest.spyOn(analytics, 'track');
});
afterEach(() => jest.restoreAllMocks());

/**
 * Waits 300 ms after rendering so that the first answers are on screen before a test goes on.
 */
async function open() {
  render(
    <NavigationContainer ref={navigator}>
      <Stack.Navigator>
        <Stack.Screen name="Feed">
          {() => <LabelFeed showAll={() => {}} onRefresh={onRefresh} />}
        </Stack.Screen>
        <Stack.Screen name="ArticleDetail">{() => null}</Stack.Screen>
        <Stack.Screen name="VideoListView">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await pass(300);
}

test('starts unfiltered; a label filters the list and hides the hot rows, and reloads when tapped again', async () => {
  // Renames a single hot row, so its text can be told apart from the feed's own rows.
  changeAnswer<{ rows: object[] }>(HOT, ({ rows }) => ({ rows: [{ ...rows[0], goodsName: '热门一篇' }] }));
  await open();
  // The first chip looks selected although the first request carries no label.
  screen.getByRole('button', { name: '居家安全', selected: true });
  screen.getByText('热门一篇');

  await press('防骗反诈', 300);
  await press('防骗反诈', 300);
  // The newest request comes first: two for label 17, the second from tapping it again, and before
  // them the unfiltered one.
  expect(requestsTo('/information/listPage').map(({ query }) => query.labelIds)).toEqual(['17', '17', '']);
  screen.getByText('我假扮客服，骗了自己的妈妈');
  expect(screen.queryByText('热门一篇')).toBeNull();
});

// Columns are the type, the pictures, the expected route, the count text to press and the expected
// analytics calls. An article without pictures is opened without being tracked.
test.each([
  ['2', ['a.jpg'], 'VideoListView', /人观看/, [['find_article_click']]],
  ['3', ['a.jpg'], 'ArticleDetail', /阅读/, [['find_article_click']]],
  ['1', null, 'ArticleDetail', /阅读/, []],
] as const)('type %s with pictures %j opens %s', async (informationType, pictures, name, count, events) => {
  // The pictures are copied because `as const` makes the table's arrays read-only.
  const row = { ...backend.records.information[0]!, informationType, picUrlList: pictures && [...pictures] };
  backend.records.information = [row];
  // No hot rows can load, so the count is looked for in the feed, which must work without them.
  backend.faults.set(HOT, { status: 500 });
  await open();
  await press(screen.getByText(count));
  expect(navigator.getCurrentRoute()).toMatchObject({ name, params: { comboId: row.informationId } });
  expect(track.mock.calls).toEqual(events);
});

test('pull-to-refresh reloads the hot rows and the adverts, and tells the host, even without rows', async () => {
  // With no rows the refresh control must still be there and work.
  backend.records.information = [];
  await open();
  await run(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  for (const path of ['/information/listPage', HOT, '/advert/discover/highlight/rotateAd']) {
    // One request from opening and one from the refresh.
    expect(requestsTo(path)).toHaveLength(2);
  }
  expect(onRefresh).toHaveBeenCalledTimes(1);
});

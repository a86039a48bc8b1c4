/*
 * Tests the timing of activities, the refilling of sections when adverts are hidden, and the
 * related view inside a real navigator. The first three tables call pure functions. The rest
 * renders a small page against a fake backend with a controlled clock, then follows a tap through
 * the login, the refetch and the second tap. Each of those tests starts logged out with a single
 * activity, and some change the backend's records along the way.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type Backend, pass, press, recordOf, run, withBackend } from '@test/app';
import { render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { useSession } from '@/base/session';
import type { Mixed } from '@/services/advert';
import { navigator } from '@/shell/go';
import { activityState, transTime } from './activities';
import { type Related, RelatedView } from './RelatedView';
import { firstRows } from './useHideAdverts';
import { useRelated } from './useRelated';

// Columns are the server's status, the time in seconds and the expected state, for an activity
// lasting from 10 to 20. Second 20 still counts as running with 0 left, because only a later time
// ends it. In the row with differing clocks the server already says running at 9, so the result
// counts 11 seconds to the end instead of 1 to the start.
test.each([
  ['before its start', 0, 9, { status: 0, seconds: 1 }],
  ['from its start on', 0, 10, { status: 1, seconds: 10 }],
  ['in its last second', 1, 20, { status: 1, seconds: 0 }],
  ['after its end', 0, 21, { status: 2, seconds: 0 }],
  ['running, though the clocks differ', 1, 9, { status: 1, seconds: 11 }],
  ['ended early', 2, 15, { status: 2, seconds: 0 }],
  ['withdrawn', 3, 15, { status: 3, seconds: 0 }],
])('an activity %s', (_, status, now, state) => {
  expect(activityState({ status, startsAt: 10_000, endsAt: 20_000 }, now * 1000)).toEqual(state);
});

// 90061 is 86400 + 3600 + 60 + 1, one of each unit. The last row shows that days may grow past two
// digits.
test.each([
  [3, '00天00时00分03秒'],
  [90_061, '01天01时01分01秒'],
  [8_640_000, '100天00时00分00秒'],
])('%i seconds read %s', (seconds, text) => expect(transTime(seconds)).toBe(text));

// Three rows are shown each time. Hiding `b` moves `d` up into the third place; with `b` and `d`
// hidden, `E` fills it, and hiding `f` as well changes nothing because it was never reached.
test.each([
  [[], 'A b C'],
  [['b'], 'A C d'],
  [['b', 'd'], 'A C E'],
  [['b', 'd', 'f'], 'A C E'],
])('with %p hidden a section shows %s', (hidden, shown) => {
  // Lower-case letters are adverts.
  const rows = 'A b C d E f'
    .split(' ')
    .map((title): Mixed<{ title: string }> =>
      title < 'a'
        ? { isAdvert: 0, title }
        : { isAdvert: '1', advertId: title, advertType: 1, objId: 1, cover: '', title },
    );
  const titles = firstRows(rows, hidden, 3).map(({ title }) => title);
  expect(titles.join(' ')).toBe(shown);
});

describe('an article’s related content', () => {
  const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
  const view = createRef<Related>();
  let backend: Backend;

  function Page() {
    // Undefined until the content has loaded, so the view mounts with its activities already
    // present.
    const related = useRelated('3001', 3);
    return related && <RelatedView ref={view} source="资讯" {...related} />;
  }
  beforeEach(async () => {
    backend = withBackend();
    // On a minute that is a multiple of three: a round has just begun.
    jest.setSystemTime(Date.UTC(2026, 0, 5, 4));
    backend.records.activities = backend.records.activities.filter(({ id }) => id === '2');
    // The second argument replaces the whole session, so no login is carried over from an earlier
    // test.
    useSession.setState({ isQiye: '0', record: undefined }, true);
    render(
      <NavigationContainer ref={navigator}>
        <Stack.Navigator>
          <Stack.Screen name="Page" component={Page} />
          <Stack.Screen name="PhoneLogin">{() => null}</Stack.Screen>
          <Stack.Screen name="ActivityCenterDetail">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    );
    // Lets the requests finish, so each test starts with the content on screen.
    await pass();
  });
  // Reads the route anew at each call, so it has to be called after the press it checks.
  const opened = () => navigator.getCurrentRoute() as { name: string; params?: { styleUrl?: string } };

  test('an activity starts by the clock, even if the device slept', async () => {
    screen.getByText('距活动开始时还有 00天00时01分30秒');
    // Moves the clock without running the timers in between, as sleep does. After one more second
    // 101 have passed: 11 beyond the start at 90, with 49 left. A counter lowered by each tick
    // would still be near 89.
    jest.setSystemTime(Date.now() + 100_000);
    await pass(1000);
    screen.getByText('距活动结束时还有 00天00时00分49秒');
  });

  test('an activity asks for a login, then opens with the user’s id and token', async () => {
    await press('急救课程整点秒杀');
    expect(opened().name).toBe('PhoneLogin');

    const record = await recordOf(backend, '13800000001');
    // Changes only the backend, so the count on screen goes from 864 to 865 only if a refetch
    // really succeeds.
    backend.records.activities[0]!.joined.push('10001');
    await run(() => {
      // The token contains `&` and `=` so that the check on the URL's parameters fails if it is
      // not encoded.
      useSession.setState({ record: { ...record, token: 'a&b=c' } });
      navigator.goBack();
    });
    // Fails just the next request: the first refetch has to leave the old count standing, and the
    // second has to work.
    backend.faults.set('/activ/manage/activeInfo', { status: 500, once: true });
    await run(() => view.current!.reloadActivityFetch());
    screen.getByText('864人参与');
    await run(() => view.current!.reloadActivityFetch());
    screen.getByText('865人参与');

    await press('急救课程整点秒杀');
    const { searchParams } = new URL(opened().params!.styleUrl!);
    expect(Object.fromEntries(searchParams)).toEqual({
      activId: '2',
      comboId: '5014',
      activGoodsId: '2',
      activTypeId: '5',
      shareUserId: '10001',
      token: 'a&b=c',
    });
  });

  test('a page on another host never gets the token', async () => {
    // Begins like a local origin but goes on with a dot where `withLogin` requires a slash, so it
    // must come through unchanged.
    const styleUrl = 'http://localhost:8080.example.com/activity';
    backend.records.activities[0]!.styleUrl = styleUrl;
    await press('急救课程整点秒杀');
    const record = await recordOf(backend, '13800000001');
    await run(() => {
      useSession.setState({ record });
      navigator.goBack();
    });
    // The URL was changed after the page had loaded, so the view needs this refetch before the
    // second tap can use it.
    await run(() => view.current!.reloadActivityFetch());
    await press('急救课程整点秒杀');
    expect(opened().params!.styleUrl).toBe(styleUrl);
  });
});

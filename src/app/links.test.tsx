/*
 * Plays whole journeys through several screens against a test backend, then looks at the page or
 * the stack that remains. Most steps are presses on visible texts, and `back` returns to the page
 * underneath. Login journeys share `signInAsLearner`, which expects a login page to be open
 * already.
 */
import { openApp, pass, press, run, stack, type, withBackend } from '@test/app';
import { fireEvent, screen } from '@testing-library/react-native';
import { go } from '@/shell/go';

// What is done on one screen must show on the screen of another area underneath it.

let backend: ReturnType<typeof withBackend>;
// A new backend for each test, so that purchases, collections and faults don't carry over.
beforeEach(() => {
  backend = withBackend();
  backend.records.adverts = [];
});

async function back() {
  await run(go.back);
  await pass(300);
}

async function signInAsLearner() {
  await press('密码登录');
  type('手机号/用户名', '13800000001');
  type('密码', 'quorilex1');
  fireEvent.press(screen.getByRole('checkbox'));
  await press('同意协议并登录', 300);
}

test('a package that is uncollected on its page leaves the collection', async () => {
  await openApp({ as: 'learner', at: () => go.open('Collection') });
  await press('户外领队安全', 300);
  await press('取消收藏', 300);
  await back();
  // The other package must still be listed; otherwise an empty or failed list would pass the next
  // check too.
  screen.getByText('小学生安全成长营');
  expect(screen.queryByText('户外领队安全')).toBeNull();
});

test('a package page offers the copy that was bought through its cart, until it is claimed', async () => {
  await openApp({ as: 'learner', at: () => go.open('PackageDetail', { comboId: '5014' }) });
  await press(/购物车，/, 300);
  // Only the ticked item is paid for, so this is the package whose copy must turn up later.
  await run(() => fireEvent.press(screen.getByRole('checkbox', { name: '宝宝看护急救' })));
  await press(/^结算/, 300);
  await press('立即支付', 300);
  type('支付密码', '123456');
  await press('完成', 300);
  await back();
  await press('去领取', 300);
  // Another package first: that reloads the page while its own copy still waits.
  await press('领取', 300);
  // Several buttons can carry this text, and `press` needs a single one, so the first is taken.
  await press(screen.getAllByText('领取')[0]!, 300);
  await back();
  screen.getByText('宝宝看护急救');
  expect(screen.queryByText('去领取')).toBeNull();
});

test("the enterprise catalogue counts the user's cart after a login", async () => {
  await openApp({ at: () => go.open('QiyeCourse') });
  await press('购物车，0件');
  await signInAsLearner();
  // The count goes from 0 to 2 on the catalogue that was open before the login, without opening it
  // again.
  screen.getByLabelText('购物车，2件');
});

test("a login returns to the article that asked for it, although a tab's login was abandoned before", async () => {
  await openApp();
  await press('知道了', 300);
  // This parks the personal tab in `waiting`. Going back gives that login up, so the later one
  // must not open the tab.
  await press(/个人中心/);
  expect(go.current()).toBe('PhoneLogin');
  await back();
  await run(() => go.open('ArticleDetail', { comboId: '3001' }));
  await pass(300);
  await press('收藏');
  await signInAsLearner();
  expect(stack()).toEqual(['TabNav', 'ArticleDetail']);
});

test.each([
  ['NewBalance', () => go.open('NewBalance')],
  ['NewMyMission', () => go.open('NewMyMission', {})],
  ['SendArticle', () => go.open('SendArticle', { title: '标题', content: '<p>正文</p>' })],
])("%s doesn't ask again for a login that the user has just declined", async (name, open) => {
  await openApp({ as: 'creator' });
  // Set only after the app has opened as the creator, so the login ends on a request of the page
  // under test and not during the start.
  backend.faults.set('/*', { endLogin: true, once: true });
  await run(open);
  await pass(300);
  expect(go.current()).toBe('Login');
  await back();
  // A page that asked again on return would leave a second login on top of this stack.
  expect(stack()).toEqual(['TabNav', name]);
});

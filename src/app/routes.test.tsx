/*
 * Opens the app's routes one after another under different accounts and backend faults, and
 * collects what is wrong with each page as readable sentences. `problemsOf` inspects the page on
 * top together with the requests made since the list was last emptied. A second table checks that
 * pages left without content offer to load it again.
 */
import { StackActions } from '@react-navigation/native';
import { type Backend, openApp, pass, run, stack, withBackend } from '@test/app';
import { sampleParams } from '@test/sampleParams';
import { screen } from '@testing-library/react-native';
import { UserDefaults } from '@/base/storage';
import { useFeedback } from '@/shell/feedback';
import { navigator } from '@/shell/go';
import type { RouteName } from '@/shell/routes';
import { screens } from './screens';

// Each test opens more than two hundred screens.
jest.setTimeout(400_000);

/** Roots of the stack, which have nothing to go back to. */
const ROOTS = ['GuidanceScreen', 'Adolescent'];
/**
 * The roots would fail the check for a way back, so they are left out.
 */
const ROUTES = (Object.keys(screens) as RouteName[]).filter((name) => !ROOTS.includes(name));

const hasWayBack = () =>
  screen.queryAllByLabelText(/返回|关闭/).length > 0 ||
  screen.queryAllByText(/返回|取消|完成|首页/).length > 0;

/**
 * The word boundaries spare longer words: `nullable` doesn't match, but `共null件` does, since
 * Chinese characters don't count as word characters here.
 */
const RAW_VALUE = /\b(null|undefined|NaN)\b/;

/**
 * Gives one sentence for each problem and an empty list for a sound page. Of several raw values
 * only the first is reported. A request counts as unanswered only if the backend doesn't know its
 * path or fails with 500, so the injected 503 is no problem in itself.
 */
function problemsOf(name: string, backend: Backend) {
  const rawValue = screen.queryAllByText(RAW_VALUE)[0];
  const rawName = screen.queryAllByLabelText(RAW_VALUE)[0];
  return [
    screen.queryByText('页面出错了，请重试') && 'crashed',
    rawValue && `shows ${JSON.stringify(rawValue.props.children)}`,
    rawName && `has the accessible name ${rawName.props['aria-label'] ?? rawName.props.accessibilityLabel}`,
    useFeedback.getState().busy > 0 && 'keeps its spinner',
    stack().length > 1 && !hasWayBack() && 'has no way back',
    ...backend.requests.map(
      ({ path, status, message }) =>
        (message?.startsWith('没有这个接口') || status === 500) && `gets no answer from ${path}`,
    ),
  ].flatMap((problem) => (problem ? `${name} ${problem}` : []));
}

test.each([
  ['Notice', 'learner', { nullFields: true }],
  ['SecurityTest', 'learner', { nullFields: true }],
  ['ShoppingCart', 'learner', { nullFields: true }],
  ['AboutDetail', 'learner', { nullFields: true }],
  ['CityMyMap', 'learner', { nullData: true }],
  ['ArticleCategary', 'creator', { nullData: true }],
  ['CourseCategary', 'creator', { nullData: true }],
  ['EnterpriseCourse', 'enterprise', { nullData: true }],
] as const)('%s without its content offers to load it again', async (name, as, fault) => {
  const backend = withBackend();
  await openApp({ as });
  // Set after the app has opened, so only the page under test gets the empty answers.
  backend.faults.set('/*', fault);
  await run(() => navigator.dispatch(StackActions.push(name, sampleParams(backend.records)[name])));
  await pass(500);
  // Throws if the button is missing, which is the whole check.
  screen.getAllByText('刷新');
});

// Each row gives the title, the account, whether the routes get sample parameters, and the fault
// for all requests.
test.each([
  ['signed out, without parameters', undefined, false, undefined],
  ['signed out', undefined, true, undefined],
  ['as the learner, without parameters', 'learner', false, undefined],
  ['as the learner', 'learner', true, undefined],
  ['as the creator', 'creator', true, undefined],
  ['as the enterprise buyer', 'enterprise', true, undefined],
  ['as the teenager', 'teen', true, undefined],
  ['when every request is refused', 'creator', true, { refuse: '暂时无法办理' }],
  ['when every request fails', 'creator', true, { status: 503 }],
  ['when every answer is null', 'creator', true, { nullData: true }],
  ["when every field of the creator's answers is null", 'creator', true, { nullFields: true }],
  ["when every field of the learner's answers is null", 'learner', true, { nullFields: true }],
  ["when every field of the buyer's answers is null", 'enterprise', true, { nullFields: true }],
] as const)('every route opens %s', async (_, as, hasParams, fault) => {
  const backend = withBackend();
  const params = hasParams ? sampleParams(backend.records) : undefined;
  const start = async () => {
    // A restart in the middle of the list must sign in with good answers, so the old fault goes
    // first and returns only once the app is open.
    backend.faults.clear();
    await openApp({ as });
    // The first-time guide of `MyPost` would cover its title bar.
    await UserDefaults.setObject('guid1', { status: true });
    if (fault) backend.faults.set('/*', fault);
  };
  await start();
  // Problems are gathered rather than thrown, so one bad route doesn't hide those after it.
  const problems: string[] = [];
  for (const name of ROUTES) {
    // Emptied before each push, so that a failed request is blamed on the route that made it.
    backend.requests.length = 0;
    await run(() => navigator.dispatch(StackActions.push(name, params?.[name])));
    await pass(500);
    problems.push(...problemsOf(name, backend));
    // Back to the root, so that the next route opens on the same stack as this one did.
    if (stack().length > 1) await run(() => navigator.dispatch(StackActions.popToTop()));
    // An editor stays open and asks whether to leave.
    if (stack().length > 1) await start();
  }
  // Comparing with an empty list prints every sentence when the test fails.
  expect(problems).toEqual([]);
});

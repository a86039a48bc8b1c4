import { StackActions } from '@react-navigation/native';
import { type Backend, openApp, pass, run, stack, withBackend } from '@test/app';
import { screen } from '@testing-library/react-native';
import { UserDefaults } from '@/base/storage';
import { useFeedback } from '@/shell/feedback';
import { go, navigator } from '@/shell/go';
import { screens } from './screens';

// Each test opens more than two hundred screens.
jest.setTimeout(400_000);

/** Given to every route, which reads the ones that it knows. */
const PARAMS = {
  courseId: '2101',
  comboId: '5004',
  userId: '10002',
  objId: '2101',
  objType: '1',
  commentType: '1',
  categoryId: '1',
  categoryName: '消防',
  goodsId: '2101',
  goodsType: '1',
  activId: '1',
  id: '1',
  orderId: '1',
  orderNo: '1',
  noticeId: '1',
  name: '灭火器',
  title: '标题',
  content: '正文',
};

/** Roots of the stack, which have nothing to go back to. */
const ROOTS = ['GuidanceScreen', 'Adolescent'];
const ROUTES = Object.keys(screens).filter((name) => !ROOTS.includes(name));

/** Demos without a title bar, which only the system's back closes. */
const DEMOS = ['Template', 'AnimatedPage', 'SeckillDetail', 'RichText', 'ABC'];

const hasWayBack = () =>
  screen.queryAllByLabelText(/返回|关闭/).length > 0 || screen.queryAllByText(/返回|取消|完成/).length > 0;

function problemsOf(name: string, backend: Backend) {
  const rawValue = screen.queryAllByText(/\b(null|undefined|NaN)\b/)[0];
  const needsWayBack = stack().length > 1 && !DEMOS.includes(name);
  return [
    screen.queryByText('页面出错了，请重试') && 'crashed',
    rawValue && `shows ${JSON.stringify(rawValue.props.children)}`,
    useFeedback.getState().busy > 0 && 'keeps its spinner',
    needsWayBack && !hasWayBack() && 'has no way back',
    ...backend.requests.map(
      ({ path, status, message }) =>
        (message?.startsWith('没有这个接口') || status === 500) && `gets no answer from ${path}`,
    ),
  ].flatMap((problem) => (problem ? `${name} ${problem}` : []));
}

test.each([
  ['signed out, without parameters', undefined, undefined, undefined],
  ['signed out', undefined, PARAMS, undefined],
  ['as the learner, without parameters', 'learner', undefined, undefined],
  ['as the learner', 'learner', PARAMS, undefined],
  ['as the creator', 'creator', PARAMS, undefined],
  ['as the enterprise buyer', 'enterprise', PARAMS, undefined],
  ['when every request is refused', 'creator', PARAMS, { refuse: '暂时无法办理' }],
  ['when every request fails', 'creator', PARAMS, { status: 503 }],
  ['when every answer is null', 'creator', PARAMS, { nullData: true }],
  ['when every field is null', 'creator', PARAMS, { nullFields: true }],
] as const)('every route opens %s', async (_, as, params, fault) => {
  const backend = withBackend();
  const start = async () => {
    backend.faults.clear();
    await openApp({ as });
    // The first-time guide of `MyPost` would cover its title bar.
    await UserDefaults.setObject('guid1', { status: true });
    if (fault) backend.faults.set('/*', fault);
  };
  await start();
  const problems: string[] = [];
  for (const name of ROUTES) {
    backend.requests.length = 0;
    await run(() => navigator.dispatch(StackActions.push(name, params)));
    await pass(500);
    problems.push(...problemsOf(name, backend));
    await run(() => go.tab('Find'));
    // An editor stays open and asks whether to leave.
    if (stack().length > 1) await start();
  }
  expect(problems).toEqual([]);
});

import { StackActions } from '@react-navigation/native';
import { screen } from '@testing-library/react-native';
import { screens } from '@/app/screens';
import { UserDefaults } from '@/base/storage';
import { useFeedback } from '@/shell/feedback';
import { navigator } from '@/shell/go';
import type { RouteName } from '@/shell/routes';
import { type ACCOUNTS, type Backend, openApp, pass, run, stack, withBackend } from './app';
import { sampleParams } from './sampleParams';

// There are more than two hundred routes.
jest.setTimeout(400_000);

/** Roots of the stack, which have nothing to go back to. */
const ROOTS = ['GuidanceScreen', 'Adolescent'];
const ROUTES = (Object.keys(screens) as RouteName[]).filter((name) => !ROOTS.includes(name));

const hasWayBack = () =>
  screen.queryAllByLabelText(/返回|关闭/).length > 0 ||
  screen.queryAllByText(/返回|取消|完成|首页/).length > 0;

const RAW_VALUE = /\b(null|undefined|NaN)\b/;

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

interface Circumstances {
  as?: keyof typeof ACCOUNTS;
  /** Opens the routes as a bare address does. */
  withoutParams?: boolean;
  /** Applies to every request. */
  fault?: Parameters<Backend['faults']['set']>[1];
}

/** Opens one route after the other, and expects each to work and to have a way back. */
export async function openEveryRoute({ as, withoutParams, fault }: Circumstances) {
  const backend = withBackend();
  const params = withoutParams ? undefined : sampleParams(backend.records);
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
    await run(() => navigator.dispatch(StackActions.push(name, params?.[name])));
    await pass(500);
    problems.push(...problemsOf(name, backend));
    if (stack().length > 1) await run(() => navigator.dispatch(StackActions.popToTop()));
    // An editor stays open and asks whether to leave.
    if (stack().length > 1) await start();
  }
  expect(problems).toEqual([]);
}

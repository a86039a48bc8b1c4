/*
 * Checks the form's rules one by one, then walks through verification in the running app:
 * applying, waiting, claiming the course, or being rejected. `apply` takes a user from the
 * introduction to a submitted form, and `openState` opens whatever screen fits the current status.
 * Passing a minute lets the fake backend finish its review between the two.
 */
import { openApp, pass, press, requestsTo, run, stack, toastText, type, withBackend } from '@test/app';
import { withMedia } from '@test/media';
import { screen } from '@testing-library/react-native';
import { openRealName } from '@/components/realName';
import { masked } from '@/services/masked';
import { go } from '@/shell/go';
import { user } from '@/shell/user';
import { attestationProblem, type RealNameAttestation } from './attestation';

const VALID_ID = '11010519491231002X';
const INVALID = '您的身份证号不合法';

// Each row overrides fields of a complete form. Fifteen digits pass, and so do seventeen with a
// closing x; sixteen digits, a trailing space, or fourteen digits with an X don't. Rows with two
// empty fields fix the order in which problems are reported.
test.each([
  [{ idName: '', idNo: '' }, '请输入您的姓名'],
  [{ idNo: '' }, '请输入您的身份证号'],
  [{ idNo: '1'.repeat(15) }, undefined],
  [{ idNo: `${'1'.repeat(17)}x` }, undefined],
  [{ idNo: '1'.repeat(16) }, INVALID],
  [{ idNo: `${VALID_ID} ` }, INVALID],
  [{ idNo: `${'1'.repeat(14)}X` }, INVALID],
  [{ cardContraryUrl: '', cardFrontUrl: '' }, '请上传身份证正面'],
  [{ cardFrontUrl: '' }, '请上传身份证反面'],
])('a form with %j: %s', (fields, problem) => {
  expect(
    attestationProblem({ idName: ' ', idNo: VALID_ID, cardContraryUrl: 'a', cardFrontUrl: 'b', ...fields }),
  ).toBe(problem);
});

async function upload(side: string) {
  await press(side, 300);
  await press('相册', 300);
}

/**
 * Submits once with only the front uploaded, to see the missing back reported. After the second
 * try the dialog leads to the root, and the store already holds the new status.
 */
async function apply(idNo: string) {
  withMedia();
  await openApp({ as: 'enterprise', at: () => go.push('RealName') });
  await press('开始认证', 20);
  type('姓名', '陈雨');
  type('身份证', idNo);
  await upload('身份证正面');
  await press('提交');
  expect(toastText()).toBe('请上传身份证反面');
  await upload('身份证反面');
  await press('提交', 300);
  await press('确定', 300);
  expect([stack(), user('attestationStatus')]).toEqual([['TabNav'], '1']);
}

async function openState() {
  await run(() => void openRealName(() => true));
  await pass(300);
}

beforeEach(() => void withBackend());

test('a verified user claims one course, once', async () => {
  await apply(VALID_ID);
  const sent = requestsTo('/user/addAttestation')[0]!.body as RealNameAttestation;
  // The Set merges equal values, so a single field that isn't masked would add a second entry and
  // fail.
  expect(new Set(Object.values(masked(sent) as object))).toEqual(new Set(['***']));
  await openState();
  screen.getByText(/请耐心等待/);
  expect(screen.queryByText('去修改')).toBeNull();

  await pass(60_000);
  await openState();
  expect(screen.queryByText('不再提醒')).toBeNull();
  await press('领取课程', 300);
  await press('立即领取');
  expect(toastText()).toBe('请选择一门课程');
  // Two courses are pressed one after the other. Only one can be selected, so the second replaces
  // the first, and it is the one found in MyCourse at the end.
  await press('高层住宅消防隐患排查');
  await press('家庭安全用电二十讲');
  await press('立即领取', 300);
  expect(go.current()).toBe('Certified');
  screen.getByText('1101**********002X');

  // Opening the state again must not repeat the offer, now that the course is claimed.
  await run(go.toRoot);
  await openState();
  expect(screen.queryByText('领取课程')).toBeNull();
  await run(() => go.push('MyCourse'));
  await pass(20);
  screen.getByText('家庭安全用电二十讲');
});

test('a rejection gives its reason and leads to an empty form', async () => {
  // Eighteen digits satisfy the form's own check, so the rejection comes from the backend's
  // review.
  await apply('110105194912310021');
  await pass(60_000);
  await openState();
  screen.getByText('1、身份证号有误，请核对后重新提交');
  await press('去修改', 20);
  expect(screen.getByPlaceholderText('身份证')).toHaveDisplayValue('');
});

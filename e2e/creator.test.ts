/*
 * Plays a whole sale in one browser page and one backend: a newly registered creator publishes a
 * course and a package with it, a sample learner buys the package, and the creator comes back to
 * move and withdraw the income. Each helper leaves the app on the screen where the next one
 * begins, so their order is fixed. The package form looks for the course published just before,
 * and the wallet shows income only after the purchase. The final check reads the ledger in the
 * backend's records instead of the screen.
 */
import assert from 'node:assert/strict';
import { entriesOf } from '../backend/domain/ledger';
import { type Journey, journey, openApp, PHONES } from './journey';
import {
  back,
  enterPaymentPassword,
  enterSmsCode,
  findPackage,
  leavePaymentResult,
  openTab,
  pay,
  pickFile,
  placeOrder,
  press,
  see,
  setPaymentPassword,
  signInWithWeChat,
  submitPassword,
  tap,
  type,
} from './steps';

const COURSE = '电梯困人怎么办';
const PACKAGE = '安心乘梯套餐';
const QUESTION = '被困电梯时先做什么？';

async function addCoverAndLabels(app: Journey, tile: string) {
  await press(app, tile);
  // The wait starts before the file is picked, because a response that arrives earlier would be
  // missed and the test would hang until its timeout.
  const uploaded = app.page.waitForResponse(/\/media\/upload\/.*jpg/);
  await pickFile(app, '相册', 'cover/escape.jpg');
  await uploaded;
  await press(app, /添加标签/);
  // The locator is evaluated anew for each click, so 0, 1 and 2 count the buttons that match at
  // that moment.
  for (const row of [0, 1, 2])
    await app.page.getByRole('button', { name: '添加', exact: true }).nth(row).click();
  await press(app, '确认');
}

/** Skips the 20 seconds of the newest review, and waits for its result in the creator's list. */
async function passReview(app: Journey, table: 'courses' | 'packages', tab: string) {
  await openTab(app, tab);
  // Seeing the pending state first makes sure that the submission has reached the backend before
  // its record is changed below.
  await see(app, '审核中');
  // The newest submission is the first entry of its table, so index 0 is the one just sent.
  app.backend.records.unlisted[table][0]!.submission!.reviewedAt = Date.now();
  // The record changed in the backend alone, so the list is left and opened again to show the new
  // state.
  await openTab(app, '文章');
  await openTab(app, tab);
  await see(app, '已通过');
}

async function signOut(app: Journey) {
  await openTab(app, '个人中心');
  await press(app, '设置');
  await press(app, '退出');
  await press(app, /确定|退出/);
}

async function publishCourse(app: Journey) {
  await press(app, /原创发布/);
  await pickFile(app, '发布课程', 'video/fire.mp4');
  // The form is filled in only once the video has arrived, so the later steps can't overtake the
  // upload.
  await see(app, '视频上传成功');
  await type(app, '课程名称', COURSE);
  await addCoverAndLabels(app, '上传课程封面');
  await press(app, /选择分类/);
  for (const category of ['交通安全', '步行骑行']) await tap(app, category);
  await tap(app, '我已同意');
  await press(app, '下一步');

  await type(app, '请输入标题', '乘梯小测');
  await type(app, '请输入描述', '一道题');
  await type(app, '请输入分数', '100');
  await type(app, '请输入题目名称', QUESTION);
  // Both options are typed under the same prompt, the second one after a press on 添加选项 has made
  // room for it.
  await type(app, '请输入选项', '按下警铃');
  await press(app, '添加选项');
  await type(app, '请输入选项', '扒开轿门');
  await app.page.getByRole('radio', { name: '答案A' }).click();
  await press(app, '确认发布');
  await passReview(app, 'courses', '课程');
}

async function publishPackage(app: Journey) {
  const { page } = app;
  await press(app, /原创发布/);
  await press(app, '发布套餐');
  await page.getByRole('button', { name: '选用' }).first().click();
  await tap(app, '我发布的');
  await page.getByRole('checkbox', { name: COURSE }).click();
  await press(app, '下一步');
  await page.getByRole('checkbox', { name: '高处作业安全' }).click();
  await press(app, '下一步');
  await type(app, '请填写套餐名称', PACKAGE);
  // All later sums start from this price: 50 less a subsidy of 3 is 47, and 70% of that is the
  // income of 32.90.
  await type(app, '请输入价格', '50');
  await addCoverAndLabels(app, '上传套餐封面');
  await press(app, '发布');
  await passReview(app, 'packages', '套餐');
}

async function buyAsLearner(app: Journey) {
  await openTab(app, '个人中心');
  await press(app, '密码登录');
  await submitPassword(app, PHONES.learner);
  await findPackage(app, PACKAGE);
  await placeOrder(app);
  await pay(app);
  await leavePaymentResult(app);
  await tap(app, COURSE);
  await press(app, /测/);
  // The creator's own question shows that the quiz reached the buyer together with the course.
  await see(app, QUESTION);
  // The quiz, the course, the package, the results and the search.
  await back(app, 5);
}

async function fillAll(app: Journey, field: string) {
  await press(app, '全部');
  // Waits until the field with this label holds the filled-in sum, so the next press doesn't send
  // an empty form. The prefix accepts both 32.9 and 32.90.
  await app.page.getByLabel(field).and(app.page.locator('input[value^="32.9"]')).waitFor();
}

async function moveIncome(app: Journey) {
  await press(app, '我的钱包');
  // 70% of the 47 that were paid after the learner's subsidy.
  await see(app, /经营Quoricoin\s*32\.90/);
  await press(app, '转出');
  await fillAll(app, '转出金额');
  await press(app, '确认转出');
  // The full 32.90 must arrive on the other account, with nothing kept back by the move.
  await see(app, /经营收益（元）\s*32\.90/);
}

async function withdrawIncome(app: Journey) {
  // The page and its dialog have a button of the same name, so the second click is limited to the
  // dialog.
  const confirm = async () => {
    await press(app, '确认提现');
    await app.page.getByRole('dialog').getByRole('button', { name: '确认提现' }).click();
  };
  await press(app, '提现');
  await press(app, /银行卡/);
  await press(app, '添加银行卡');
  await type(app, '请输入持卡人姓名', '方晴');
  await type(app, '请输入银行预留手机号', PHONES.newcomer);
  await type(app, '请输入身份证号', '11010519491231002X');
  await type(app, '请输入银行卡号', '6222020200112233445');
  await press(app, '添加');
  // The new card is chosen by the last four digits of the number typed above.
  await press(app, /3445/);
  await fillAll(app, '提现金额');

  // The first round only sets the payment password.
  await confirm();
  await setPaymentPassword(app);
  await confirm();
  await enterPaymentPassword(app);
  // The result shows 29.77, which is 3.13 less than the 32.90 entered, while the ledger still has
  // the full sum leaving the account.
  await app.page.waitForURL(/ResultDetail/);
  await see(app, '29.77');
}

journey('a new creator’s course is sold in a package, and the income is withdrawn', async (app) => {
  await openApp(app);
  // The notice about teen mode.
  await press(app, '知道了');
  await openTab(app, '创作中心');
  await signInWithWeChat(app);
  await enterSmsCode(app, PHONES.newcomer);
  await press(app, '完成');

  await publishCourse(app);
  await publishPackage(app);
  await signOut(app);
  await buyAsLearner(app);
  await signOut(app);

  await openTab(app, '个人中心');
  await signInWithWeChat(app);
  await moveIncome(app);
  await withdrawIncome(app);
  const { records } = app.backend;
  const { userId } = records.users.find(({ phoneNo }) => phoneNo === PHONES.newcomer)!;
  // The ledger counts in hundredths, so 32.90 is 3290. Each of the two accounts gains the sum once
  // and loses it once, which leaves both at zero. Sorting makes the check independent of the order
  // of the entries.
  assert.deepEqual(
    entriesOf(records, userId)
      .map(({ account, amount }) => `${account} ${amount}`)
      .sort(),
    ['earnedCoins -3290', 'earnedCoins 3290', 'income -3290', 'income 3290'],
  );
});

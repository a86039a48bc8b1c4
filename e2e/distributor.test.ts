/*
 * Lets two users act in turn, each on a page of its own, against one shared backend. The
 * newcomer's invitation code ties the learner to him, her purchase then earns him a commission,
 * and he buys two copies of another package and gives her one. Each step relies on records that
 * the other user's steps left behind, so the calls can't be reordered.
 */
import { type Journey, journey, openApp, PHONES } from './journey';
import {
  back,
  findPackage,
  leavePaymentResult,
  openLogin,
  openTab,
  pay,
  placeOrder,
  press,
  see,
  setPaymentPassword,
  signInWithCode,
  tap,
  topUpWithWeChat,
  type,
} from './steps';

const BOUGHT = '中学生安全进阶';
const GIFT = '小学生安全成长营';

/** Another origin has its own storage, so it acts as a second phone. */
async function secondPhone(app: Journey) {
  // Both pages belong to one browser context, so the different host name is what keeps the two
  // logins apart.
  const page = await app.page.context().newPage();
  const url = app.url.replace('localhost', '127.0.0.1');
  // A default timeout belongs to a single page, so the new one needs its own.
  page.setDefaultTimeout(15_000);
  await page.goto(url);
  return { ...app, page, url };
}

async function signIn(app: Journey, phone: string) {
  await openApp(app);
  await openLogin(app);
  await signInWithCode(app, phone);
}

/**
 * Binding comes before the purchase, so that the purchase counts as one by a bound friend.
 */
async function bindAndBuy(friend: Journey, code: string) {
  await press(friend, '邀请码');
  await type(friend, '填写ta的邀请码', code);
  await press(friend, '确定');
  await see(friend, '绑定成功');
  await findPackage(friend, BOUGHT);
  await placeOrder(friend);
  await pay(friend);
  await leavePaymentResult(friend);
  await back(friend, 3);
}

async function checkCommission(app: Journey) {
  await openTab(app, '个人中心');
  await press(app, /^分享赚钱/);
  // The commission of 2.98 is a tenth of the package's price of 29.80.
  await see(app, '2.98');
  await press(app, '明细');
  await see(app, '+2.98');
  await back(app);
  await press(app, /赚钱好友/);
  await press(app, /林小安/);
  await see(app, BOUGHT);
  await back(app, 2);
  await press(app, /排行榜/);
  // The row's text has no gap between name and amount, so 学员1234 with 2.98 reads 学员12342.98. The
  // digits of the name match as many as they can and still leave 2.98 for the end.
  await see(app, /^学员\d+2\.98$/);
  await back(app);
}

async function buyTwoCopies(app: Journey) {
  await app.page.getByRole('button', { name: '去使用' }).first().click();
  await press(app, '去采买');
  await tap(app, GIFT);
  await press(app, '立即购买');
  // Raises the quantity from one to two, which later leaves one copy to give away.
  await press(app, '增加数量');
  await press(app, '确定');
  await press(app, '提交订单');
  await topUpWithWeChat(app, 68);
  await see(app, '可用Quoricoin');
  await press(app, '立即支付');
  // The account has never paid before, so a payment password has to be set before the payment
  // itself.
  await setPaymentPassword(app);
  await pay(app);
  await leavePaymentResult(app);
  await back(app, 2);
}

async function giveCopy(app: Journey) {
  await see(app, '可赠送数量：1/1');
  await press(app, '赠送');
  await press(app, '通讯录好友');
  await press(app, '允许');
  await type(app, '搜索', 'linxiao');
  await press(app, '赠送');
  await see(app, '赠送成功');
  await back(app);
  // The single spare copy is gone, so the count of 1/1 has to give way to this label.
  await see(app, '已赠完');
  await press(app, '课程记录');
  await see(app, `赠送《${GIFT}》`);
  await back(app, 3);
  await press(app, /^消息中心/);
  await openTab(app, '系统');
  await see(app, '获得“暖心同伴”勋章');
}

async function claimCopy(friend: Journey) {
  await openTab(friend, '个人中心');
  await press(friend, /^消息中心/);
  await openTab(friend, '系统');
  await press(friend, /收到好友赠送的课程/);
  await press(friend, '去领取');
  await openTab(friend, '获赠课程');
  // Without the exact match, the name would also fit longer ones such as 去领取.
  await friend.page.getByRole('button', { name: '领取', exact: true }).first().click();
  await see(friend, '领取成功');
  await back(friend);
  await see(friend, /已学\s*0\s*次/);
  await back(friend, 2);
  await press(friend, '我的课程');
  await tap(friend, GIFT);
  await friend.page.waitForURL(/PlayContinuouslyDetail/);
}

journey('a new user earns from a bound friend and gives her a package', async (app) => {
  const friend = await secondPhone(app);
  await signIn(app, PHONES.newcomer);
  await press(app, '邀请码');
  // The text has the form 我的邀请码：CODE, and the part after the full-width colon is the code.
  const code = (await app.page.getByText('我的邀请码：').innerText()).split('：')[1]!;
  await press(app, '先等等');

  await signIn(friend, PHONES.learner);
  await bindAndBuy(friend, code);
  await checkCommission(app);
  await buyTwoCopies(app);
  await giveCopy(app);
  await claimCopy(friend);
});

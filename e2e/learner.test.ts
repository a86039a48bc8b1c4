/*
 * Follows one new account through a single long journey. The first half signs in, tries a course,
 * pays for a package, watches the video, passes the quiz and writes a note. The second half looks
 * for the traces of this in the recent views, orders, wallet, tasks, notes and messages. The sums
 * and counts expected there come from the earlier steps, so changing one step changes what the
 * later checks must find.
 */
import assert from 'node:assert/strict';
import { journey, PHONES } from './journey';
import {
  back,
  button,
  openLogin,
  openTab,
  passFirstStart,
  pay,
  press,
  see,
  setPaymentPassword,
  signInWithCode,
  topUpWithWeChat,
  type,
} from './steps';

journey(
  'a new learner registers, tries a course, buys it, studies it and finds it all again',
  async (app) => {
    const { page } = app;
    // Waits until the popup is gone, since it would otherwise still lie over the button that the
    // next step presses.
    const closeReward = async (task: string) => {
      const popup = page.getByRole('dialog').filter({ hasText: `${task}任务已完成` });
      await popup.getByRole('button', { name: '关闭' }).click();
      await popup.waitFor({ state: 'hidden' });
    };

    await passFirstStart(app);
    await openLogin(app);
    // The first login with a code registers the number.
    await signInWithCode(app, PHONES.newcomer);

    await press(app, '签到');
    await press(app, '立即签到');
    await see(app, '每日签到任务已完成');
    await press(app, '去使用');
    // The new account is told about teen mode too.
    await press(app, '知道了');

    await press(app, '实验室安全');
    await press(app, /^中学化学实验安全/);
    await press(app, '试看');
    // The text appears after the trial has played, which may take longer than the page's default
    // of 15 seconds.
    await page.getByText('点击可重复试看').waitFor({ timeout: 20_000 });

    await press(app, /中学生安全进阶/);
    await press(app, '立即购买');
    await press(app, '确定');
    // The subsidy for signing in.
    await button(app, /^补贴\s*-0\.5/).waitFor();
    await press(app, '提交订单');
    // The price of 29.80 less the subsidy of 0.50 is 29.30, so 30 is enough and 0.70 stays in the
    // wallet.
    await topUpWithWeChat(app, 30);
    await see(app, '可用Quoricoin 30 枚');
    await press(app, '立即支付');
    await setPaymentPassword(app);
    await pay(app);
    await closeReward('购买课程或套餐');
    await press(app, '知道了');
    await page.waitForURL(/PackageDetail/);
    await back(app);

    // Watched at a higher speed, to keep the test short.
    await press(app, '播放视频');
    // The value is undefined without a video and 0 before it plays, both of which keep the wait
    // going until playback has really begun.
    await page.waitForFunction(() => document.querySelector('video')?.currentTime);
    await page.locator('video').evaluate((video: HTMLVideoElement) => void (video.playbackRate = 4));
    await closeReward('看完一门课程');
    await press(app, '去测一测');
    for (const answer of ['把酸沿杯壁慢慢倒进水里', '用火柴点燃', '用灯帽盖灭'])
      await page.getByText(answer).click();
    await press(app, '提交');
    await see(app, '全部答对');
    await press(app, '关闭');
    await page.waitForURL(/VideoDetail/);

    await press(app, '笔记');
    await press(app, '写笔记');
    await type(app, '写个标题吧', '酸入水');
    await type(app, '请输入笔记内容', '沿杯壁慢慢倒，边倒边搅。');
    await back(app);
    await see(app, '共1个笔记');
    // Goes back one page at a time until the tab bar shows, so the test needn't know how many
    // pages are open.
    while (!(await page.getByRole('tab', { name: '个人中心' }).isVisible())) await back(app);

    await openTab(app, '个人中心');
    await button(app, /^中学化学实验安全.*已看100%/).waitFor();
    await press(app, '更多最近观看');
    await page.waitForURL(/WatchRecently/);
    await button(app, /中学化学实验安全.*原创/).waitFor();
    await back(app);

    await press(app, /^我的订单/);
    // The pattern ends after 29.3, so it fits the sum with or without its last zero.
    await button(app, /已完成.*中学生安全进阶.*29\.3/).waitFor();
    await back(app);

    await press(app, '我的钱包');
    await press(app, '资产明细');
    await button(app, /^购买套餐 -29\.30/).waitFor();
    await button(app, /^充值 \+30\.00/).waitFor();
    await back(app, 2);

    await press(app, /^我的任务/);
    for (const progress of ['每天可签到一次（1/1）', '学完没看过的课程（1/2）', '得分达到六成（1/1）'])
      await see(app, progress);
    await back(app);

    await press(app, '我的笔记');
    await see(app, '酸入水');
    await back(app);

    await press(app, /^消息中心/);
    await openTab(app, '动账');
    await see(app, '-29.30');
    await openTab(app, '系统');
    await see(app, '您完成了“看完一门课程”');
    // Counting doesn't wait for anything, so the line before makes sure that the messages are on
    // the screen.
    assert.equal(await page.getByText('任务奖励已发放').count(), 3);
  },
);

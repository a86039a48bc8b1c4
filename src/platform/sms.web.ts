/*
 * Shows the message on a simulated sheet; both buttons answer undefined, so the caller learns
 * nothing of the choice.
 */
import type * as phone from './sms';

export const composeSms: typeof phone.composeSms = async (number, body) => {
  const { simulateApp } = await import('./simulateApp.web');
  await simulateApp({
    app: '短信',
    color: '#34C759',
    title: '新信息',
    subject: `收件人：${number}`,
    text: body,
    answers: { 发送: undefined, 取消: undefined },
  });
};

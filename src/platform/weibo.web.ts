/*
 * Shows a shared page in a simulated Weibo prompt and resolves to the outcome that the user picks.
 * The prompt's code is loaded only when something is shared.
 */
import type { Outcome } from './outcome';
import type { weibo as Weibo } from './weibo';

export const weibo: typeof Weibo = {
  share: async ({ title, description, thumbImageUrl, webpageUrl }) => {
    const { simulateApp } = await import('./simulateApp.web');
    return simulateApp<Outcome>({
      app: '微博',
      color: '#E6162D',
      title: '发布微博',
      subject: title,
      text: description,
      picture: thumbImageUrl,
      address: webpageUrl,
      answers: { 发布: 'done', 发布失败: 'failed', 取消: 'cancelled' },
    });
  },
};

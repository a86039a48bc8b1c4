/*
 * Plays WeChat's part in a browser by asking the user how each login, payment or share should end.
 * Both kinds of share go through `share`, which also tells the subscribers in `listeners`.
 */
import type { Outcome } from './outcome';
import type { Prompt } from './simulateApp.web';
import type { Scene, wechat as WeChat } from './wechat';

export type { Scene, SharedPage, WeChatPayment } from './wechat';

const BRAND = { app: '微信', color: '#07C160' };

const listeners = new Set<(outcome: Outcome) => void>();

/**
 * The dialog's code is loaded only when a prompt is first needed.
 */
async function showPrompt<Result>(prompt: Omit<Prompt<Result>, 'app' | 'color'>) {
  const { simulateApp } = await import('./simulateApp.web');
  return simulateApp({ ...BRAND, ...prompt });
}

async function share(scene: Scene, content: Partial<Prompt<Outcome>>) {
  // Scene 1 offers 发表 and scene 0 offers 发送; both mean 'done'.
  const outcome = await showPrompt<Outcome>({
    ...content,
    title: scene ? '分享到朋友圈' : '发送给朋友',
    answers: { [scene ? '发表' : '发送']: 'done', 发送失败: 'failed', 取消: 'cancelled' },
  });
  // Subscribers hear of failed and cancelled shares too, and before the caller of the share gets
  // its outcome.
  for (const listener of listeners) listener(outcome);
  return outcome;
}

export const wechat: typeof WeChat = {
  register: () => {},
  authorise: () =>
    showPrompt({
      title: '申请获得你的昵称和头像',
      answers: {
        以林小安的身份同意: { outcome: 'done', code: 'wechat:linxiaoan' },
        以新朋友的身份同意: { outcome: 'done', code: 'wechat:new' },
        授权失败: { outcome: 'failed' },
        没有安装微信: { outcome: 'missing' },
        取消: { outcome: 'cancelled' },
      },
    }),
  pay: async ({ prepayId }) => {
    const { payWithStandIn } = await import('./simulateApp.web');
    return payWithStandIn(BRAND, prepayId);
  },
  sharePage: ({ scene, title, description, thumbImageUrl, webpageUrl }) =>
    share(scene, { subject: title, text: description, picture: thumbImageUrl, address: webpageUrl }),
  sharePicture: ({ scene, path }) => share(scene, { picture: path }),
  onRequest: () => () => {},
  // The set holds a function once, however often it is added, so a single unsubscribe removes it.
  onShared: (listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

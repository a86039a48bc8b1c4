import type { Outcome } from './outcome';

export interface SharedPage {
  title: string;
  description: string;
  thumbImageUrl: string;
  webpageUrl: string;
}

/** 0 a chat, 1 Moments. */
export type Scene = 0 | 1;

export interface WeChatPayment {
  partnerId: string;
  prepayId: string;
  nonceStr: string;
  timeStamp: string;
  package: string;
  sign: string;
}

const missing = async (): Promise<Outcome> => 'missing';

/** WeChat. Its SDK isn't part of this build. */
export const wechat = {
  /** Must be called before anything else. */
  register: (_app: { appId: string; universalLink: string }) => {},
  /** On success, our server identifies the user by `code`. */
  authorise: async (): Promise<{ outcome: Outcome; code?: string }> => ({ outcome: await missing() }),
  pay: (_payment: WeChatPayment) => missing(),
  sharePage: (_page: SharedPage & { scene: Scene }) => missing(),
  sharePicture: (_picture: { path: string; scene: Scene }) => missing(),
  /** Subscribes to the outcome of every share in the app; returns the unsubscribe function. */
  onShared: (_listener: (outcome: Outcome) => void) => () => {},
  /** Subscribes to the requests that WeChat hands to the app (`WeChat_Req`). */
  onRequest: (_listener: (request: object) => void) => () => {},
};

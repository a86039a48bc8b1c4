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
  /** Everything else needs this first. */
  register: (_app: { appId: string; universalLink: string }) => {},
  /** The code, which only a visit that is done brings, proves to our server who agreed. */
  authorise: async (): Promise<{ outcome: Outcome; code?: string }> => ({ outcome: await missing() }),
  pay: (_payment: WeChatPayment) => missing(),
  sharePage: (_page: SharedPage & { scene: Scene }) => missing(),
  sharePicture: (_picture: { path: string; scene: Scene }) => missing(),
  /** Hears how each sharing ended, wherever in the app it began; returns how to stop. */
  onShared: (_listener: (outcome: Outcome) => void) => () => {},
};

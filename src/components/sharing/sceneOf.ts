import type { Scene } from '@/platform/wechat';
import type { ShareTarget } from './ShareSheet';

/** Where in WeChat a share goes: to a chat, or to Moments. */
export const sceneOf = (target: ShareTarget): Scene => (target === 'wechat' ? 0 : 1);

/*
 * Turns a rendered view into a picture file, then saves it to the album or passes it to WeChat.
 * `send` runs in that order and stops early if there is no view, the capture fails or the screen
 * has lost focus.
 */
import type { View } from 'react-native';
import { useAlbum } from '@/components/pictures/useAlbum';
import { capture } from '@/platform/capture';
import { wechat } from '@/platform/wechat';
import { spinner, toast } from '@/shell/feedback';
import { usePresence } from '@/shell/usePresence';
import { sceneOf } from './sceneOf';

export type PosterTarget = 'wechat' | 'moments' | 'album';

/** Captures a view and saves it or sends it to WeChat. Render `note` last. */
export function usePoster() {
  const { save, note } = useAlbum();
  const { isFocused } = usePresence();
  const send = async (view: View | null, target: PosterTarget, onCaptured?: () => void) => {
    if (!view) return;
    // A failed capture becomes an undefined path, so the next line reports it in the words that
    // fit the target.
    const path = await spinner(capture(view)).catch(() => undefined);
    if (!path) return toast(target === 'album' ? '保存失败' : '分享失败');
    if (!isFocused()) return;
    onCaptured?.();
    if (target === 'album') await save(path);
    else if ((await wechat.sharePicture({ path, scene: sceneOf(target) })) === 'missing')
      toast('暂时无法打开微信');
  };
  return { send, note };
}

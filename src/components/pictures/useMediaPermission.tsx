import { device } from '@/platform/device';
import { mediaPicker, type Source } from '@/platform/mediaPicker';
import { ask } from '@/shell/feedback';
import { usePermission } from '@/shell/usePermission';
import { PermissionNote } from './PermissionNote';

const NAMES = { camera: '相机', album: '相册' };

/** Gets the permission for the camera or the album. Render `note` last. */
export function useMediaPermission(purpose?: string, title = '相机\\相册权限使用说明') {
  const { isAsking, obtain } = usePermission();
  const isAndroid = device.os === 'android';

  const request = async (source: Source) => {
    // The album picker of iOS needs no permission.
    if (source === 'album' && !(isAndroid && purpose)) return true;
    const isAllowed = await obtain({
      allowed: () => mediaPicker.allowed(source),
      ask: () => mediaPicker.ask(source),
    });
    const name = NAMES[source];
    if (!isAllowed) await ask(`${name}权限没打开`, `请在手机的“设置”选项中,允许访问您的${name}权限`, '确定');
    return isAllowed;
  };

  // The prompt of iOS carries its own explanation.
  const note = isAsking && isAndroid && !!purpose && <PermissionNote title={title} purpose={purpose} />;
  return { request, note };
}

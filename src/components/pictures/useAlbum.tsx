import { album } from '@/platform/album';
import { ask, toast } from '@/shell/feedback';
import { usePermission } from '@/shell/usePermission';
import { PermissionNote } from './PermissionNote';

/** Saves pictures to the album. Render `note` last: it explains the permission while the system asks for it. */
export function useAlbum() {
  const { isAsking, obtain } = usePermission();

  const save = async (path: string) => {
    try {
      if (!(await obtain(album))) {
        await ask('相册权限没打开', '请在手机的“设置”选项中,允许访问您的相册、存储空间权限', '确定');
        return;
      }
      await album.save(path);
      toast('图片已保存至相册');
    } catch {
      toast('保存失败');
    }
  };

  const note = isAsking && (
    <PermissionNote
      title="存储空间/照片权限说明"
      purpose="用于分享、下载、识别图片等场景中读取和写入相册和文案内容"
    />
  );
  return { save, note };
}

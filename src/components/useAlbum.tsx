/*
 * Saves a picture to the album once the permission is there, and tells by a toast how it ended.
 */
import { useState } from 'react';
import { album } from '@/platform/album';
import { ask, toast } from '@/shell/feedback';
import { PermissionNote } from './pictures/PermissionNote';

/** Saves pictures to the album. Render `note` last: it explains the permission while the system asks for it. */
export function useAlbum() {
  const [isAsking, setAsking] = useState(false);

  const mayAdd = async () => {
    if (await album.allowed()) return true;
    setAsking(true);
    // `finally` hides the note even if the request throws; `save` then catches the error and shows
    // its failure toast.
    const allowed = await album.ask().finally(() => setAsking(false));
    if (!allowed)
      await ask('相册权限没打开', '请在手机的“设置”选项中,允许访问您的相册、存储空间权限', '确定');
    return allowed;
  };
  const save = async (path: string) => {
    try {
      // No toast here: `mayAdd` has already explained the refusal.
      if (!(await mayAdd())) return;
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

import { useRef, useState } from 'react';
import { ActionSheetModal } from '@/components/dialogs/choices/sheets';
import { mediaPicker, type PictureOptions, type Source } from '@/platform/mediaPicker';
import type { Picture } from '@/platform/picture';
import { uploadImage } from '@/services/upload';
import { failureText } from '@/shell/failureText';
import { toast } from '@/shell/feedback';
import type { Dialog } from '@/shell/Overlay';
import { useHoldSubmits } from '@/shell/uploads';
import { usePresence } from '@/shell/usePresence';
import { useMediaPermission } from './useMediaPermission';

interface Options extends PictureOptions {
  /** Shown on Android while the permission is asked for. */
  purpose?: string;
  /** False crops only pictures from the album. */
  cropCamera?: boolean;
}

interface Target {
  onUploaded: (url: string) => void;
  slot?: string | number;
  /** Grows with each pick. */
  number: number;
}

/** The shape of course and package covers. */
export const COVER_SIZE = { width: 346, height: 192 };

export const STILL_UPLOADING = '图片上传中，请稍候';

const SOURCES = [{ title: '相机' }, { title: '相册' }, { title: '取消' }];

/** Lets the user take or choose a picture, and uploads it. Render `dialogs` last. */
export function usePictureUpload({ purpose, cropCamera = true, crop, quality }: Options = {}) {
  const sheet = useRef<Dialog<[entries: { title: string }[]]>>(null);
  const target = useRef<Target>(undefined);
  const picks = useRef(0);
  /** The number of the pick that each slot shows. */
  const shown = useRef(new Map<Target['slot'], number>());
  const [running, setRunning] = useState<Target[]>([]);
  const permission = useMediaPermission(purpose);
  const { isMounted } = usePresence();
  useHoldSubmits(running.length > 0, STILL_UPLOADING);

  const upload = async (picture: Picture, to: Target) => {
    const isWanted = () =>
      isMounted() && (to.slot === undefined || to.number > (shown.current.get(to.slot) ?? 0));
    await uploadImage(picture).then(
      (url) => {
        if (!isWanted()) return;
        shown.current.set(to.slot, to.number);
        to.onUploaded(url);
      },
      (error) => isWanted() && toast(failureText(error)),
    );
  };

  const choose = async (source: Source) => {
    const to = target.current;
    target.current = undefined;
    if (!to || !(await permission.request(source))) return;
    const options = { quality, crop: source === 'camera' && !cropCamera ? undefined : crop };
    const onChosen = () => setRunning((before) => [...before, to]);
    const picture = await mediaPicker
      .picture(source, options, onChosen)
      .catch(() => toast('无法读取这张图片'));
    if (picture) await upload(picture, to);
    setRunning((before) => before.filter((other) => other !== to));
  };

  return {
    /** `onUploaded` runs later, so let it update state with a function. Within a `slot` the newest pick wins. */
    pick: (onUploaded: Target['onUploaded'], slot?: Target['slot']) => {
      picks.current += 1;
      target.current = { onUploaded, slot, number: picks.current };
      sheet.current?.show(SOURCES);
    },
    /** The number of running uploads. */
    uploading: running.length,
    isUploading: (slot: Target['slot']) => running.some((one) => one.slot === slot),
    dialogs: (
      <>
        <ActionSheetModal
          ref={sheet}
          seleteBtn={({ title }) => void choose(title === '相机' ? 'camera' : 'album')}
        />
        {permission.note}
      </>
    ),
  };
}

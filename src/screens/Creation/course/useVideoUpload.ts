import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Video } from '@/platform/mediaPicker';
import { getToken } from '@/services/media';
import { uploadVideo } from '@/services/videoUpload';
import { Cancelled, failureText, isSilent } from '@/shell/failureText';
import { spinner, toast } from '@/shell/feedback';
import { dataOrThrow } from '@/shell/pageOf';
import { useHoldSubmits } from '@/shell/uploads';
import { usePresence } from '@/shell/usePresence';
import { pickVideo } from '../pickVideo';

interface Options {
  /** Uploaded on mount. */
  first?: Video;
  /** Shows the spinner during an upload, and no toast after it. */
  blocking?: boolean;
  onUploaded: (video: { videoId: string; videoPicUrl: string }) => void;
}

/** Uploads a course's video. A new pick, or leaving the screen, cancels the running upload. */
export function useVideoUpload({ first, blocking, onUploaded }: Options) {
  const [percent, setPercent] = useState(first && 0);
  const running = useRef<AbortController>(undefined);
  const endSpinner = useRef<() => void>(undefined);
  const { isMounted } = usePresence();
  useHoldSubmits(percent !== undefined, '视频上传中，请稍候');

  const start = (video: Video) => {
    running.current?.abort();
    running.current = new AbortController();
    const { signal } = running.current;
    const onProgress = (fraction: number) => {
      // Never 100: the video's picture is still to be made when the last byte has gone.
      if (!signal.aborted) setPercent(Math.min(99, Math.floor(fraction * 100) || 0));
    };
    const finish = (report: () => void) => {
      if (signal.aborted) return;
      setPercent(undefined);
      report();
    };
    const upload = dataOrThrow(getToken()).then((credentials) => {
      if (signal.aborted) throw new Cancelled();
      return uploadVideo(video, credentials, { signal, onProgress });
    });
    // The request for credentials can't be aborted, and the spinner must not wait for it.
    const unblocked = new Promise<void>((resolve) => {
      signal.addEventListener('abort', () => resolve());
      endSpinner.current = resolve;
    });
    if (blocking) void spinner(Promise.race([Promise.allSettled([upload]), unblocked]));
    upload.then(
      ({ vid, imageUrl }) =>
        finish(() => {
          if (!blocking) toast('视频上传成功');
          onUploaded({ videoId: vid, videoPicUrl: imageUrl });
        }),
      (error) => finish(() => isSilent(error) || toast(failureText(error))),
    );
  };

  const startFirst = useEffectEvent(() => first && start(first));
  const cancel = useEffectEvent(() => running.current?.abort());
  useEffect(() => {
    startFirst();
    return () => cancel();
  }, []);

  const pick = async () => {
    const video = await pickVideo();
    if (!video || !isMounted()) return;
    setPercent(0);
    start(video);
  };
  return {
    /** Undefined while no upload runs. */
    percent,
    pick: () => void pick(),
    /** Ends the spinner; the upload goes on. */
    unblock: () => endSpinner.current?.(),
  };
}

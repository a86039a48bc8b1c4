import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useId } from 'react';

/** The running uploads. */
const uploads = new Map<string, { screen?: string; notice: string }>();

/** During an upload, `useSubmit` on the same screen toasts `notice` instead of sending without the file. */
export function useHoldSubmits(isUploading: boolean, notice: string) {
  const id = useId();
  const screen = use(NavigationRouteContext)?.key;
  useEffect(() => {
    if (!isUploading) return undefined;
    uploads.set(id, { screen, notice });
    return () => void uploads.delete(id);
  }, [isUploading, id, screen, notice]);
}

/** Gives a function that returns the notice of an upload running on this screen. */
export function useUploadNotice() {
  const screen = use(NavigationRouteContext)?.key;
  return () => [...uploads.values()].find((upload) => upload.screen === screen)?.notice;
}

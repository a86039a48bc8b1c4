/*
 * Finds the device's position and hands it to the caller as a promise, so the caller can react
 * both to the wait and to the result. Android asks for permission before locating; iOS locates
 * first and offers the settings when the answer is 'denied'. The caller receives a place or
 * undefined, not the locator's text answers.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { Theme } from '@/base/theme';
import { PermissionNote } from '@/components/pictures/PermissionNote';
import { locator, type Place } from '@/platform/locator';
import { ask } from '@/shell/feedback';
import { usePermission } from '@/shell/usePermission';
import { usePresence } from '@/shell/usePresence';

const NOT_ALLOWED = '手机不允许定位，请确认用户授予定位权限或者手机是否打开定位开关';

/** Locates the device on mount and, on iOS, at every return to the app. Render `note` last. */
export function useDevicePlace(onLocating: (place: Promise<Place | undefined>) => Promise<void>) {
  // Starts true and falls after the first round; later rounds do not raise it again.
  const [isLocating, setLocating] = useState(true);
  const { isAsking, obtain } = usePermission();
  const wasAlerted = useRef(false);
  const { isFocused } = usePresence();

  const offerSettings = async () => {
    // Set before the question, so returning to the app does not ask twice. Declining leaves it
    // set, while going to the settings clears it, so a user who comes back still denied is asked
    // again.
    wasAlerted.current = true;
    if ((await ask('定位权限', NOT_ALLOWED, '取消', '确定')) !== '确定') return;
    wasAlerted.current = false;
    locator.openSettings();
  };

  const find = async () => {
    // A permission request that rejects counts as a refusal.
    if (Theme.isANDROID && !(await obtain(locator).catch(() => false))) return undefined;
    const found = await locator.current();
    // The question is not awaited: the caller gets undefined at once while the dialog is still
    // open.
    if (found === 'denied' && Theme.isIOS && !wasAlerted.current && isFocused()) void offerSettings();
    return typeof found === 'string' ? undefined : found;
  };

  // An effect event sees the latest onLocating, though the effect below subscribes just once.
  const locate = useEffectEvent(() => void onLocating(find()).then(() => setLocating(false)));
  useEffect(() => {
    locate();
    if (Theme.isANDROID) return;
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && locate());
    return () => subscription.remove();
  }, []);

  const note = isAsking && (
    <PermissionNote title="我要获取位置权限" purpose="没有权限我不能工作，同意就好了" />
  );
  return { isLocating, note };
}

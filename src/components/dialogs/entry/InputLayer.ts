import { Theme } from '@/base/theme';
import { dialog } from '@/shell/Overlay';

interface Props {
  /** If it returns a promise, the layer closes when that resolves; otherwise the screen closes it. */
  onSend: (text: string) => Promise<void> | void;
  onKeyboardHide?: (text: string) => void;
  /** True by default. */
  autoFocus?: boolean;
  /** The text is being sent. */
  busy?: boolean;
}

/** An input bar at the bottom of the screen; it opens empty unless given a draft. */
export const InputLayer = dialog<Props, [hint: string, draft?: string]>(() => import('./InputBar'), {
  place: 'bottom',
  fadeOut: 200,
  backdrop: Theme.black30,
  tap: 'close',
  keepsKeyboard: true,
});

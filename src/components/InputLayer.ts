import { Theme } from '@/base/theme';
import { dialog } from '@/shell/Overlay';

interface Props {
  /** The screen closes the layer once it has handled the text. */
  onSend: (text: string) => void;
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
  dark: Theme.black30,
  tap: 'close',
});

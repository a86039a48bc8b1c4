import { Theme } from '@/base/theme';
import { dialog } from '@/shell/Overlay';

interface Props {
  /** Call `close` once the text has arrived: it leaves a later opening, or a text changed meanwhile, alone. */
  onSend: (text: string, close: () => void) => void;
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

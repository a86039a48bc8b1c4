import { Theme } from '@/base/theme';
import { dialog } from '@/shell/Overlay';

interface Given {
  /** The screen closes the layer when it has done with the text. */
  onSend: (text: string) => void;
}

/** An input at the foot of the screen, shown with a hint; each time it begins empty. */
export const InputLayer = dialog<Given, [hint: string]>(() => import('./InputBar'), {
  place: 'bottom',
  fadeOut: 200,
  dark: Theme.black30,
  tap: 'close',
});

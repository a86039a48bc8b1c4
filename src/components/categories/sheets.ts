import { dialog } from '@/shell/Overlay';
import type { ChipsProps } from './Chips';

/** Shows all chips of a `ChipBar`; `show` takes the bar's props. */
export const ChipSheet = dialog<object, [ChipsProps]>(() => import('./AllChips'), {
  place: 'bottom',
  fadeOut: 200,
  backdrop: 'rgba(0,0,0,0.5)',
  rank: 'sheet',
});

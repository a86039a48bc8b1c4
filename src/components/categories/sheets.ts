import { dialog } from '@/shell/Overlay';
import type { ChipsProps } from './Chips';

/** Shows all chips of a line at once; `show` is given what the line has. */
export const ChipSheet = dialog<object, [ChipsProps]>(() => import('./AllChips'), {
  place: 'bottom',
  fadeOut: 200,
  dark: 'rgba(0,0,0,0.5)',
  rank: 'sheet',
});

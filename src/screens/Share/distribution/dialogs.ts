/*
 * Defines two overlays for the screens that open them: a sheet for choosing a period and a dialog
 * for entering a remark.
 */
import { Theme } from '@/base/theme';
import { sheet } from '@/components/dialogs/choices/sheets';
import { dialog } from '@/shell/Overlay';
import type { RemarkProps } from './RemarkCard';

const PERIODS = [
  { dateType: '', label: '全部' },
  { dateType: '1', label: '近7天' },
  { dateType: '2', label: '近30天' },
  { dateType: '3', label: '近90天' },
];

/**
 * `current` is matched with `===`, so pass the string "1", not the number 1, or no row is marked.
 */
export const PeriodSheet = sheet<{ current: string; onChoose: (dateType: string) => void }>(
  { fadeOut: 200, backdrop: Theme.black56, belowTitle: true },
  ({ current, onChoose, dismiss }) => ({
    look: 'filter',
    rows: PERIODS.map(({ dateType, label }) => ({
      label,
      isCurrent: dateType === current,
      // The sheet is dismissed before the choice is reported.
      press: () => {
        dismiss();
        onChoose(dateType);
      },
    })),
    foot: { label: '关闭', press: dismiss },
  }),
);

/**
 * The card is loaded by a dynamic import, so `RemarkCard` must remain a default export.
 */
export const RemarkDialog = dialog<RemarkProps>(() => import('./RemarkCard'), {
  place: 'centre',
  fadeOut: 170,
  tap: 'hideKeyboard',
});

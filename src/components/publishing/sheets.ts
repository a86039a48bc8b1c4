import { dialog, type Options } from '@/shell/Overlay';
import type { LabelSheetProps } from './LabelSheet';
import type { RelatedKind } from './related';
import type { RelatedSheetProps } from './RelatedSheet';

/** For every dialog whose body is a `PickerSheet`. */
export const PICKER_OPTIONS: Options = { place: 'full', fadeOut: 200, backdrop: 'rgba(0,0,0,0.5)' };

export const LabelPickerModal = dialog<LabelSheetProps>(() => import('./LabelSheet'), PICKER_OPTIONS);

/** Shown with the kind of item to pick. */
export const RelatedPickerModal = dialog<RelatedSheetProps, [kind: RelatedKind]>(
  () => import('./RelatedSheet'),
  PICKER_OPTIONS,
);

/*
 * Defines the dialogs used around publications. Two of them show the same sheet component and
 * differ in how they may be closed.
 */
import { Theme } from '@/base/theme';
import { notice } from '@/components/dialogs/notices/notices';
import { dialog } from '@/shell/Overlay';
import type { PublishSheetProps } from './PublishSheet';

/**
 * The import runs when this function is called, and both sheets then share the one loaded module.
 */
const loadSheet = () => import('./PublishSheet');

export const PublishModal = dialog<PublishSheetProps>(loadSheet, {
  place: 'bottom',
  fadeOut: 200,
  tap: 'close',
});

/** Closes only by its button or a choice. */
export const PostModal = dialog<PublishSheetProps>(loadSheet, {
  place: 'bottom',
  fadeOut: 200,
  backdrop: Theme.black56,
});

export const AddGuideModal = dialog(() => import('./AddGuide'), {
  place: 'bottom',
  fadeOut: 200,
  tap: 'close',
});

/**
 * Takes the reason as the argument of `show`. An empty reason becomes undefined, so the notice has
 * its title and button but no text.
 */
export const ReasonModal = notice<object, [reason: string]>(
  { fadeOut: 200 },
  ({ args: [reason], dismiss }) => ({
    title: '未通过原因',
    text: reason || undefined,
    buttons: [{ label: '我知道了', press: dismiss }],
  }),
);

import type { EarnedMedal, Medal } from '@/services/userMedal';
import { dialog, type Options } from '@/shell/Overlay';
import type { CompletedTaskArgs } from './CompletedTask';
import type { MedalViewerProps } from './MedalViewer';
import type { NewMedalArgs, NewMedalProps } from './NewMedal';

const options: Options = { place: 'full', fadeOut: 200 };

/** Browses the medals of one family. */
export const ViewMedalModal = dialog<MedalViewerProps, [medals: Medal[], first: number]>(
  () => import('./MedalViewer'),
  { ...options, rank: 'medal', opens: (medals: Medal[]) => medals.length > 0 },
);

/** The medal that another user wears. */
export const OtherMedalModal = dialog<object, [medal?: Medal]>(() => import('./WornMedal'), {
  ...options,
  opens: (medal?: Medal) => Boolean(medal),
});

/** Congratulates on a new medal. */
export const ObtainMedalModal = dialog<NewMedalProps, NewMedalArgs>(() => import('./NewMedal'), options);

/** A poster of a medal, to share or save. */
export const ShareMedalModal = dialog<object, [medal: EarnedMedal]>(() => import('./MedalPoster'), {
  ...options,
  rank: 'sheet',
});

/** Shows the reward for a completed task. */
export const MissModal = dialog<object, CompletedTaskArgs>(() => import('./CompletedTask'), {
  ...options,
  place: 'centre',
});

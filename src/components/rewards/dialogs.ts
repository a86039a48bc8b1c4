import type { EarnedMedal, Medal } from '@/services/userMedal';
import { dialog, type Options } from '@/shell/Overlay';
import type { Told } from './CompletedTask';
import type { Viewing } from './MedalViewer';
import type { NewMedalArgs, Obtaining } from './NewMedal';

const options: Options = { place: 'full', fadeOut: 200 };

/** Looks through the medals of one family. */
export const ViewMedalModal = dialog<Viewing, [medals: Medal[], first: number]>(
  () => import('./MedalViewer'),
  { ...options, rank: 'medal', opens: (medals: Medal[]) => medals.length > 0 },
);

/** The medal that somebody else wears. */
export const OtherMedalModal = dialog<object, [medal?: Medal]>(() => import('./WornMedal'), {
  ...options,
  opens: (medal?: Medal) => Boolean(medal),
});

/** Congratulates on a new medal. */
export const ObtainMedalModal = dialog<Obtaining, NewMedalArgs>(() => import('./NewMedal'), options);

/** Makes a poster of a medal, to be sent or kept. */
export const ShareMedalModal = dialog<object, [medal: EarnedMedal]>(() => import('./MedalPoster'), {
  ...options,
  rank: 'sheet',
});

/** Tells what a completed task has paid. */
export const MissModal = dialog<object, Told>(() => import('./CompletedTask'), {
  ...options,
  place: 'centre',
});

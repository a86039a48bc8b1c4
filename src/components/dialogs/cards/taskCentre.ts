import type { Code } from '@/base/codes';
import { dialog } from '@/shell/Overlay';

/** Shown with the distance of the control from the top of the screen. */
export const GuideModal = dialog<object, [top: number]>(() => import('./GuideLayer'), {
  place: 'full',
  fadeOut: 200,
});

export const ProgressModal = dialog<{ successProgress?: () => void }>(() => import('./ProgressLayer'), {
  place: 'full',
  fadeOut: 200,
  belowTitle: true,
});

export const SuccessModal = dialog<object, [reward?: Code]>(() => import('./SuccessLayer'), {
  place: 'centre',
  fadeOut: 200,
  tap: 'close',
  belowTitle: true,
});

/** Shown with the score and the comment on it. */
export const SecurityModal = dialog<
  { type?: '文章答题'; dismissBtn?: () => void; againBtn?: () => void },
  [score: Code, speakContent?: string]
>(() => import('./ScoreCard'), { place: 'centre', fadeOut: 274 });

/*
 * Records the visit, pauses the course's video and then opens the quiz on its own route.
 */
import type { Code } from '@/base/codes';
import type { Media } from '@/components/player/useMedia';
import { track } from '@/platform/analytics';
import { go } from '@/shell/go';

export function openQuiz(courseId: Code, media: Media) {
  track('coursepage_test');
  media.pauseVideo();
  go.open('SecurityTest', { courseId });
}

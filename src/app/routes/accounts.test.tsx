/*
 * Hands each kind of visitor to `openEveryRoute`, with no fault set in the backend.
 */
import { openEveryRoute } from '@test/everyRoute';

test.each([
  ['signed out', undefined],
  ['as the learner', 'learner'],
  ['as the creator', 'creator'],
  ['as the enterprise buyer', 'enterprise'],
  ['as the teenager', 'teen'],
] as const)('every route opens %s', (_, as) => openEveryRoute({ as }));

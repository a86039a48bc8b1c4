/*
 * Opens every route without parameters, both signed out and as the learner.
 */
import { openEveryRoute } from '@test/everyRoute';

test.each([
  ['signed out', undefined],
  ['as the learner', 'learner'],
] as const)('every route opens %s, without parameters', (_, as) =>
  openEveryRoute({ as, withoutParams: true }),
);

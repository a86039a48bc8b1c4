/*
 * Checks how pages cope with answers that hold no content. The first table goes through the routes
 * for three accounts with every field null; the second opens single pages that must then offer to
 * load again.
 */
import { StackActions } from '@react-navigation/native';
import { openApp, pass, run, withBackend } from '@test/app';
import { openEveryRoute } from '@test/everyRoute';
import { sampleParams } from '@test/sampleParams';
import { screen } from '@testing-library/react-native';
import { navigator } from '@/shell/go';

test.each(['learner', 'creator', 'enterprise'] as const)(
  "every route opens when every field of the %s account's answers is null",
  (as) => openEveryRoute({ as, fault: { nullFields: true } }),
);

// `nullFields` keeps the answer and empties its fields, while `nullData` replaces the data as a
// whole.
test.each([
  ['Notice', 'learner', { nullFields: true }],
  ['SecurityTest', 'learner', { nullFields: true }],
  ['ShoppingCart', 'learner', { nullFields: true }],
  ['AboutDetail', 'learner', { nullFields: true }],
  ['CityMyMap', 'learner', { nullData: true }],
  ['ArticleCategary', 'creator', { nullData: true }],
  ['CourseCategary', 'creator', { nullData: true }],
  ['EnterpriseCourse', 'enterprise', { nullData: true }],
] as const)('%s without its content offers to load it again', async (name, as, fault) => {
  const backend = withBackend();
  await openApp({ as });
  // Comes after the start, so the account itself is loaded with good answers.
  backend.faults.set('/*', fault);
  await run(() => navigator.dispatch(StackActions.push(name, sampleParams(backend.records)[name])));
  await pass(500);
  screen.getAllByText('刷新');
});

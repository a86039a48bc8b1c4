/*
 * Runs the navigation helpers against the started app and reads the result from the root
 * navigator's state. Every test begins signed in, with the tab bar as the only route.
 */
import { openApp, run, withBackend } from '@test/app';
import { loginToken } from '@/base/session';
import * as analytics from '@/platform/analytics';
import { go, navigator } from './go';

/**
 * Writes each route as its name and parameter values, such as "ArticleDetail 1".
 */
const stack = () =>
  navigator
    .getRootState()!
    .routes.map(({ name, params }) => [name, ...Object.values(params ?? {})].join(' '));

beforeEach(async () => {
  withBackend();
  await openApp({ as: 'learner' });
});

test('open returns to the page of the same item, and to no other', async () => {
  await run(() => go.open('ArticleDetail', { comboId: 1 }));
  await run(() => go.open('SearchListView', { name: '火灾' }));
  await run(() => go.open('ArticleDetail', { comboId: 2 }));
  expect(stack()).toEqual(['TabNav', 'ArticleDetail 1', 'SearchListView 火灾', 'ArticleDetail 2']);
  // Ids are compared as text, so '1' finds the route opened with 1, and the two routes above it
  // are dropped.
  await run(() => go.open('ArticleDetail', { comboId: '1' }));
  expect(stack()).toEqual(['TabNav', 'ArticleDetail 1']);
});

test('a page closes itself, not what has opened above it', async () => {
  await run(() => go.push('ArticleDetail', { comboId: 1 }));
  const { key } = navigator.getRootState()!.routes.at(-1)!;
  await run(() => go.push('ArticleDetail', { comboId: 2 }));
  await run(() => go.close(key));
  // The key is already gone, so the second call must change nothing.
  await run(() => go.close(key));
  expect(stack()).toEqual(['TabNav', 'ArticleDetail 2']);
});

test('open recognises an item by its id and passes it the new parameters', async () => {
  await run(() => go.open('VideoDetail', { courseId: 1 }));
  await run(() => go.open('Search'));
  // `playStatus` isn't part of the item's identity, so the existing route is reused and gets the
  // new value.
  await run(() => go.open('VideoDetail', { courseId: '1', playStatus: 2 }));
  expect(stack()).toEqual(['TabNav', 'VideoDetail 1 2']);
});

test('the login token stays out of the route state, from which the URL is made', async () => {
  // The addresses hold the token, so they are kept outside the route, but still count when items
  // are compared: the second 'b' reuses its route, leaving the tab bar and two pages.
  for (const page of ['a', 'b', 'b']) {
    await run(() => go.open('ShareUrl', { activUrl: `https://a.cn/${page}?token=${loginToken()}` }));
  }
  expect(stack()).toHaveLength(3);
  expect(JSON.stringify(navigator.getRootState())).not.toContain(loginToken());
});

test('an opening event is sent once per opening, and only by screens that have one', async () => {
  const track = jest.spyOn(analytics, 'track');
  await run(() => go.push('Search'));
  await run(() => go.push('Login'));
  await run(go.back);
  await run(() => go.replace('YouthNews'));
  await run(go.back);
  // Login sends nothing, and going back to Search doesn't send its event again; YouthNews reports
  // as 'Message'.
  expect(track.mock.calls).toEqual([['Search'], ['Message']]);
});

/*
 * Checks when `TabView` mounts its pages, with a page that records its index in a shared mock.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { PlainTabBar } from './TabBars';
import { TabView } from './TabView';

const mounted = jest.fn();
beforeEach(() => mounted.mockClear());

function Page({ index }: { index: number }) {
  // Runs on mount and not on a plain rerender, so a repeated index in the calls would reveal a
  // remount.
  useEffect(() => void mounted(index), [index]);
  return null;
}

const tabView = (labels: string[], eager = false) => (
  <TabView
    Bar={PlainTabBar}
    eager={eager}
    tabs={labels.map((label, index) => ({ label, page: <Page index={index} /> }))}
  />
);

test('a page is mounted on its first visit and survives a change of its label', () => {
  render(tabView(['简介', '目录', '评价(12)']));
  fireEvent.press(screen.getByText('评价(12)'));
  screen.rerender(tabView(['简介', '目录', '评价(13)']));
  screen.getByRole('tab', { name: '评价(13)', selected: true });
  // Page 1 was never visited, so it is absent; the new label added no call.
  expect(mounted.mock.calls).toEqual([[0], [2]]);
});

// Only the first page counts as visited here, so the call for 1 comes from `eager`.
test('eager tabs that arrive late are mounted too', () => {
  render(tabView([], true));
  screen.rerender(tabView(['课程', '套餐'], true));
  expect(mounted.mock.calls).toEqual([[0], [1]]);
});

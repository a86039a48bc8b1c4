// Loads `Theme` afresh for each set of insets, since its heights are fixed on import. An inset
// counts only above the minimum: 24 at the top still gives 44, while 59 is kept.
test.each([
  ['a phone with a Dynamic Island', { top: 59, bottom: 34 }, [59, 34]],
  ['a phone with three navigation buttons', { top: 24, bottom: 48 }, [44, 48]],
  ['a browser', undefined, [44, 0]],
])('the bars clear the system areas of %s', (_, insets, heights) => {
  jest.resetModules();
  jest.doMock('react-native-safe-area-context', () => ({ initialWindowMetrics: insets && { insets } }));
  const { Theme } = jest.requireActual<typeof import('./theme')>('./theme');
  expect([Theme.statusBarHeight, Theme.bottomBarHeight]).toEqual(heights);
});

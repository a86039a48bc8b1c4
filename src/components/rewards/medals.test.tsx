/*
 * Tests the medal dialogs and the two calculations behind their looks: the share of the progress
 * bar and the split of a subsidy's amount. The dialogs are driven through their refs, as a page
 * would do it, with show called inside run.
 */
import { pass, press, run, withBackend } from '@test/app';
import { render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { Medal } from '@/services/userMedal';
import type { Dialog } from '@/shell/Overlay';
import { OtherMedalModal, ViewMedalModal } from './dialogs';
import { progress } from './MedalFace';
import { SubsidyTicket } from './SubsidyTicket';

/**
 * The name doubles as the id, so medals in one list need different names to get different slide
 * keys.
 */
const medal = (medalName: string, isHave: number, isWear = 0): Medal => ({
  medalConfigId: medalName,
  medalCategory: 1,
  medalUrl: '/m.png',
  medalName,
  medalDesc: '',
  medalDesc2: '',
  isHave,
  isWear,
  finishCnt: 1,
  obtainConditionsCnt: 2,
});

beforeEach(withBackend);

// Covers string counts, more than is required, and a requirement of 0, which must not yield NaN or
// Infinity.
test.each([
  [3, 10, 0.3],
  ['12', '10', 1],
  [0, 5, 0],
  [0, 0, 0],
  [4, 0, 0],
])('%s of %s fills %f', (finishCnt, obtainConditionsCnt, part) => {
  expect(progress({ finishCnt, obtainConditionsCnt })).toBe(part);
});

test.each([
  [1, '12.5', '12', '.5'],
  [1, 10, '10', ''],
  [2, 8.5, '8.5', '折'],
])('subsidy type %i of %s', (subsidyType, subsidyValue, large, small) => {
  render(<SubsidyTicket subsidy={{ subsidyType, subsidyValue, discountDesc: '' }} />);
  // The small part is nested in the large one's Text, so the outer element matches the two joined,
  // such as '12.5'.
  screen.getByText(large + small);
  if (small) screen.getByText(small);
});

test('the buttons follow the medal that the row has settled on', async () => {
  const viewer = createRef<Dialog<[Medal[], number]>>();
  const obtain = jest.fn();
  render(<ViewMedalModal ref={viewer} obtainBtn={obtain} />);
  await run(() => viewer.current!.show([medal('甲', 1, 1), medal('乙', 0)], 0));
  screen.getByText('取消佩戴');
  await press('乙');
  // The slide's animation takes 220 ms: after 100 the old buttons must still be there, and 300
  // later the new ones.
  await pass(100);
  screen.getByText('取消佩戴');
  await pass(300);
  expect(screen.queryByText('分享勋章')).toBeNull();
  await press('去获得');
  expect(obtain).toHaveBeenCalledWith(medal('乙', 0));
});

test('without a medal nothing opens', async () => {
  const viewer = createRef<Dialog<[Medal[], number]>>();
  const worn = createRef<Dialog<[Medal?]>>();
  render(
    <>
      <ViewMedalModal ref={viewer} />
      <OtherMedalModal ref={worn} />
    </>,
  );
  // Both dialogs are asked to show, yet their opens conditions turn down the empty list and the
  // missing medal.
  await run(() => {
    viewer.current!.show([], 0);
    worn.current!.show(undefined);
  });
  expect(screen.toJSON()).toBeNull();
});

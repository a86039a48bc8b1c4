/*
 * Checks the popup decision row by row: a title, the three inputs and the exact result. Codes are
 * given both as numbers and as strings, since 0 and '0' must decide alike.
 */
import { homePopups } from './popupOrder';

test.each([
  ['a gift covers the rewards', 'a.png', 1, 1, { gift: 'a.png', rewards: true }],
  ['a gift while the teen-mode notice is due', 'a.png', 0, 1, { gift: 'a.png', rewards: false }],
  ['the teen-mode notice alone', null, '0', 1, { teenMode: true }],
  ['an unpaid order', undefined, 1, '1', { unpaidOrder: true, rewards: true }],
  ['only rewards', null, 1, 0, { unpaidOrder: false, rewards: true }],
])('%s', (_, informPicUrl, isJuvenileBounced, isOrder, popups) => {
  expect(homePopups({ informPicUrl, isJuvenileBounced, isOrder })).toEqual(popups);
});

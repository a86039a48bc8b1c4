import { homePopups } from './popupOrder';

test.each([
  ['a gift hides the rest, which waits below it', 'a.png', 1, 1, { gift: 'a.png', rewards: true }],
  ['a gift, before teen mode was told of', 'a.png', 0, 1, { gift: 'a.png', rewards: false }],
  ['teen mode comes alone', null, '0', 1, { teenMode: true }],
  ['an unpaid order', undefined, 1, '1', { unpaidOrder: true, rewards: true }],
  ['nothing but what can be won', null, 1, 0, { unpaidOrder: false, rewards: true }],
])('%s', (_, informPicUrl, isJuvenileBounced, isOrder, popups) => {
  expect(homePopups({ informPicUrl, isJuvenileBounced, isOrder })).toEqual(popups);
});

import { fromQuery, toQuery } from './urlParams';

test.each([
  ['CourseConfirmationOrder', { kanjiaStatus: false, comboId: '1291907311219100123', comboName: 'true' }],
  ['CourseConfirmationOrder', { kanjiaStatus: true, comboName: '火 & 电=100%' }],
  ['StoreDetail', { distance: 1.5, id: '007' }],
] as const)('%s gets %j back after a reload', (name, params) => {
  expect(fromQuery(name, toQuery(params))).toEqual(params);
});

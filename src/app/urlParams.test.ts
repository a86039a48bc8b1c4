/*
 * Checks that route parameters survive a trip through the browser's address, and that a link opens
 * only pages of our own origins.
 */
import { API_HOST } from '@/base/config';
import { fromQuery, toQuery } from './urlParams';

// Only listed parameters are converted, so the `comboName` 'true' stays text. As a number, '007'
// would lose its zeros and the 19-digit id its last digits.
test.each([
  ['CourseConfirmationOrder', { kanjiaStatus: false, comboId: '1291907311219100123', comboName: 'true' }],
  ['CourseConfirmationOrder', { kanjiaStatus: true, comboName: '火 & 电=100%' }],
  ['StoreDetail', { distance: 1.5, id: '007' }],
] as const)('%s gets %j back after a reload', (name, params) => {
  expect(fromQuery(name, toQuery(params))).toEqual(params);
});

const OWN = new URL(API_HOST).origin;

// The origin is compared after parsing: text before "@" isn't the host, a tab is dropped and a
// backslash counts as a slash.
test.each([
  [`${OWN}/pages/fire-drill.html?a=1`, true],
  ['/pages/fire-drill.html', true],
  ['https://example.com/pages/fire-drill.html', false],
  [`${OWN}.example.com/`, false],
  [`${OWN}@example.com/`, false],
  ['//example.com', false],
  ['/\t/example.com', false],
  ['/\\example.com', false],
  ['data:text/html,<b>1</b>', false],
  ['javascript:alert(1)', false],
  ['http://', false],
])('a link to the page %j opens it: %s', (address, isOpened) => {
  const opened = [
    fromQuery('MyWebView', toQuery({ url: address })),
    fromQuery('VotingActivit', toQuery({ url: address })),
    fromQuery('ShareUrl', toQuery({ activUrl: address })),
    fromQuery('ActivityCenterDetail', toQuery({ styleUrl: address })),
  ].map((params) => Object.values(params)[0]);
  // A refused address is left out of the parameters, which gives undefined.
  expect(opened).toEqual(Array(4).fill(isOpened ? address : undefined));
});

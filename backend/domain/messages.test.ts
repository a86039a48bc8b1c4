/*
 * Checks the path from a ledger entry to the row that the inbox shows, using seeded records and a
 * fixed time.
 */
import { contextOf } from '@test/backend';
import { seed } from '../records';
import { inbox, messageRow } from './inbox';
import { credit, debit } from './ledger';
import { requireUser } from './users';

test('every move of money tells its owner; a withdrawal names its order', () => {
  const now = Date.UTC(2025, 5, 2);
  const records = seed(now);
  records.messages = [];
  const context = contextOf(records, now, { signedIn: requireUser(records, '10002') });
  // The four moves can share one order number because each differs from the others in kind,
  // account or owner; addEntry refuses a repeat only when all of these match.
  const move = {
    ownerId: '10002',
    account: 'cash',
    amount: 1250,
    describes: '工商银行',
    orderNo: 'W1',
  } as const;

  debit(context, { ...move, kind: 'withdrawal' });
  credit(context, { ...move, kind: 'withdrawalReturned', reason: '卡号有误' });
  credit(context, { ...move, kind: 'sale', account: 'earnedCoins' });
  credit(context, { ...move, kind: 'sale', ownerId: '10001' });

  // All messages have the same time, so the higher id comes first and the list runs backwards. The
  // array must have exactly three rows, which also proves that the sale of user 10001 stays out.
  expect(inbox(context, 'money').map((message) => messageRow(context, message))).toMatchObject([
    { messageType: 25, theme: '+12.50', remarks: 'Quoricoin' },
    { messageType: 24, objId: 'W1', remarks2Type: 1, remarks2: '卡号有误' },
    { messageType: 24, objId: 'W1', remarks2Type: 0, theme: '-12.50', remarks: '元' },
  ]);
});

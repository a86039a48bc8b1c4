/*
 * Checks the sale rules against the seeded records: refusals, limits, group buys, bargains,
 * members' prices and gift packages. Purchases are booked directly with `completeSalePurchase`,
 * which doesn't check them, so a test can bring a sale into the state it needs and then ask
 * `checkSalePurchase`. The ids and amounts come from the seed and have to change with it.
 */
import { contextOf } from '@test/backend';
import { DAY } from '../core/time';
import { seed } from '../records';
import { myPackages } from './myGoods';
import { grantPackage, ownedCourseIds } from './ownership';
import { packageCourses, packageDetails, readablePackage } from './packages';
import { priceLine } from './pricing';
import { bargain, checkSalePurchase, completeSalePurchase, requireSale, saleDiscount } from './sales';
import { findByPhone } from './users';

const NOW = Date.parse('2025-06-02T09:00:00+08:00');

/**
 * Seeds anew for each call, because the tests change stock, groups and hits. `random` is just
 * below 1, so a bargain takes off the whole margin after rounding.
 */
function setUp() {
  const records = seed(NOW);
  const context = contextOf(records, NOW, { random: () => 0.999_999 });
  return { context, user: records.users[0]!, other: records.users[1]! };
}

// The columns are the case, sale id, count, group id, milliseconds added to the clock, and part of
// the expected message. Stock is checked before the limit, so the count of 3 has to be within the
// stock to reach the second message.
test.each([
  ['more than the stock', '13', 4, '', 0, '库存剩余不足'],
  ['more than the limit', '13', 3, '', 0, '每人限购2件'],
  ['another sale’s group', '3', 1, '704', 0, '该团不存在'],
  ['a group that has ended', '3', 1, '701', DAY, '该团已结束'],
  ['a sale that was taken off', '9', 1, '', 0, '活动未开始或已结束'],
])('refuses %s', (_, id, count, collageId, later, message) => {
  const { context, user } = setUp();
  context.now += later;
  // `requireSale` stays inside the function because the last case is refused there, before
  // `checkSalePurchase` runs.
  expect(() =>
    checkSalePurchase(context, user, { sale: requireSale(context, id), count, collageId }),
  ).toThrow(message);
});

test('earlier purchases count towards the limit', () => {
  const { context, user } = setUp();
  const purchase = { sale: requireSale(context, '13'), count: 1 };
  // Two single copies bring `bought` to 2, so one more makes 3 against a limit of 2.
  for (let bought = 0; bought < 2; bought++) completeSalePurchase(context, user, purchase);
  expect(() => checkSalePurchase(context, user, purchase)).toThrow('每人限购2件');
});

test('a group has room for one more member, who can’t be its founder', () => {
  const { context, user, other } = setUp();
  const purchase = { sale: requireSale(context, '3'), count: 1 };
  // The purchase names no group, so it founds one and returns the new id, which `joining` then
  // uses.
  const joining = { ...purchase, collageId: completeSalePurchase(context, user, purchase) };
  expect(() => checkSalePurchase(context, user, joining)).toThrow('不能参加自己发起的团');
  // The second member fills the group. The third user is refused for that reason, as the clock
  // hasn't moved.
  completeSalePurchase(context, other, joining);
  expect(() => checkSalePurchase(context, context.records.users[2]!, joining)).toThrow('该团已结束');
});

test('a bargain lowers only its user’s price, once, and not below the floor', () => {
  const { context, user, other } = setUp();
  const sale = requireSale(context, '5');
  bargain(context, user, sale);
  // The sale's price is 3380 and its floor 1980. The hit is the whole margin of 1400, which leaves
  // 1980, while the other user still pays 3380.
  expect(3680 - saleDiscount(sale, user, 3680, 1)).toBe(1980);
  expect(3680 - saleDiscount(sale, other, 3680, 1)).toBe(3380);
  expect(() => bargain(context, user, sale)).toThrow('您已经砍过价了');
});

test.each(['enterprise', 'personal'])(
  'an organisation’s member with the %s identity pays the price on its cards, except on the page of a sale',
  (identity) => {
    const { context } = setUp();
    const signedIn = findByPhone(context.records, '13800000006')!;
    const member = { ...context, signedIn, enterprise: identity === 'enterprise' };
    const price = (comboId: string, activGoodsId = '') =>
      packageDetails(member, readablePackage(member, comboId), activGoodsId).goodsMoney;
    // The member's own price is 32, and naming sale 3 lowers it to 29.9. For the second package
    // 28.8 is already below the sale's 33.8, so it stays.
    expect([price('5001'), price('5001', '3')]).toEqual([32, 29.9]);
    // No sale costs more than without it.
    expect([price('5013'), price('5013', '5')]).toEqual([28.8, 28.8]);
    // `priceLine` gets no context, so the chosen identity can't affect it. It answers in
    // hundredths: 3200 is the 32 shown above.
    expect(priceLine(context.records, signedIn, '5001', 1).unitPrice).toBe(3200);
  },
);

test('a gift package opens every course that it lists, and is an ordinary package to a buyer', () => {
  const { context, user, other } = setUp();
  const listed = packageCourses(context, readablePackage(context, '5017')).electiveList!;
  // The user may own other courses too, so this asks that the listed ones are among them.
  expect(ownedCourseIds(context, user.userId)).toEqual(
    expect.arrayContaining(listed.map(({ courseId }) => courseId)),
  );
  // The same package now reaches the second user as a purchase, so the different types below come
  // from how each user got it.
  grantPackage(context, { userId: other.userId, comboId: '5017', source: 'bought' });
  const typeFor = (owner: typeof user) =>
    myPackages(context, owner).find(({ goodsId }) => goodsId === '5017')?.goodsType;
  expect([typeFor(user), typeFor(other)]).toEqual([3, 1]);
});

/*
 * Tests commission for invited friends and the giving of packages and courses, by phone number or
 * by link. Requests go through a test backend as a visitor, as `learner`, who earns and gives, and
 * as `buyer`, who pays and receives. Each test calls `testBackend` for its own set of clients, and
 * results are mostly checked through the lists that the users themselves would see.
 */
import { PAYMENT_PASSWORD, testBackend } from '@test/backend';

const paymentPwd = PAYMENT_PASSWORD;

/**
 * All clients belong to one backend, so what one user does shows up for the other, and changes to
 * `records` affect later answers.
 */
async function setUp() {
  const { records, anyone, signIn } = testBackend();
  return { records, anyone, learner: await signIn('13800000001'), buyer: await signIn('13800000003') };
}

test("a bound friend's purchase pays the commission once, and shows in every view of it", async () => {
  const { learner, buyer } = await setUp();
  // The binding has to come before the order, as it makes the learner the one who earns from this
  // purchase.
  await buyer('/user/addInvitationCode?invitationCode=Q10001');
  const order = { orderType: 1, goodsId: '5016', comboId: '5016', goodsCount: 1 };
  const { orderNo } = (await buyer('/goods/order/addOrder', order)).data;
  await buyer('/goods/order/comboPay', { orderNo, paymentPwd });
  // Paying the same order again must not pay a second commission. The checks below would then find
  // two records, or an amount other than 0.8.
  await buyer('/goods/order/comboPay', { orderNo, paymentPwd });

  const rows = async (path: string) => (await learner(path)).data.rows;
  expect(await rows('/user/account/profitRecord?userId=10003')).toMatchObject([
    { purchaserName: '陈雨', money: 0.8 },
  ]);
  expect((await rows('/user/distributorListPage'))[0]).toMatchObject({
    userId: '10003',
    operationAmount: 0.8,
  });
  // The income of 19.4 includes this commission once; a second one would make it 20.2.
  expect(await rows('/user/rankingList?type=2')).toContainEqual(
    expect.objectContaining({ userId: '10001', accumulatedIncome: 19.4 }),
  );
});

test.each([
  ['13800000001', '分销收益'],
  ['13800000002', '套餐收益'],
])('the records of %s include %s, and add up to the income', async (loginNo, kind) => {
  const ask = await testBackend().signIn(loginNo);
  // The large limit puts all records on one page, as a sum over part of them wouldn't match the
  // account.
  const { rows } = (await ask('/user/account/profitRecord?limit=999')).data;
  const sum = rows.reduce((all: number, { money }: { money: number }) => all + money, 0);
  expect(rows).toContainEqual(expect.objectContaining({ describes: kind }));
  // Adding decimals can leave tiny rounding errors, so the sums are compared approximately.
  expect((await ask('/user/account/getAccountByType?accountType=5')).data.amountSum).toBeCloseTo(sum);
});

test('the first bound friend makes a distributor', async () => {
  const { learner, buyer } = await setUp();
  // The learner enters the buyer's code, so it is the buyer who gains a friend and becomes a
  // distributor.
  await learner('/user/addInvitationCode?invitationCode=Q10003');
  expect((await buyer('/login/refresh')).data.isDistributor).toBe('1');
});

// All paths are requested by the learner, so the first one, with the learner's own number, is a
// gift to oneself.
test.each([
  ['/give/pc/phoneGive?giveType=1&id=6004&phone=13800000001', '不能赠送给自己'],
  ['/give/pc/phoneGive?giveType=1&id=6004&phone=13900000000', '该手机号还没有注册Quorilex'],
  ['/give/pc/phoneGive?giveType=1&id=6007&phone=13800000003', '该赠送记录不存在'],
  ['/give/pc/gain?giveType=2&id=6007', '该赠送记录不存在'],
  ['/user/addUserAlias?userAlias=a&userId=10004', '该用户不是您的绑定好友'],
])('%s is refused', async (path, message) => {
  const { learner } = await setUp();
  expect((await learner(path)).message).toBe(message);
});

test('a gift link works once, and only while a copy is left', async () => {
  const { anyone, learner, buyer } = await setUp();
  // The code is whatever follows the equals sign in the link.
  const newCode = async () =>
    (await learner('/templateManage/getUrlInfo', { type: 1, giveType: 2, id: '6901' })).data.url.split(
      '=',
    )[1];
  const accept = async (code: string) =>
    (await anyone('/give/acceptGift', { code, phone: '13800000003' })).message;
  // Both links are made while a copy is left. That separates the two refusals below: the first
  // link has been used, while the second is unused but has nothing left to give.
  const [first, second] = [await newCode(), await newCode()];
  expect((await anyone('/give/readGift', { code: first })).data).toEqual({ name: '《银龄平安课堂》' });
  await accept(first);
  expect(await accept(first)).toBe('该课程已被领取或链接已失效');
  expect(await accept(second)).toBe('该课程已赠完');
  expect((await buyer('/give/pc/myObtainListPage')).data.rows).toMatchObject([{ surplusCount: 1 }]);
  // One gift adds one row to the giver's records; the second row was there before, and the refused
  // attempts leave no trace.
  expect((await learner('/give/pc/myCourseRdListPage')).data.rows).toMatchObject([
    { userName: '陈雨' },
    { userName: '朵朵妈妈' },
  ]);
});

// The giver starts with 3 copies. A friend who bought the package costs none, and one who was
// given it has used 1, so the two refused attempts must leave 3 and 2.
test.each([
  ['owns', 3],
  ['was given', 2],
])('a friend who %s the package gets no second copy, and the giver keeps it', async (how, left) => {
  const { anyone, learner, buyer } = await setUp();
  const phone = '13800000003';
  const give = () => learner(`/give/pc/phoneGive?giveType=1&id=6004&phone=${phone}`);
  if (how === 'owns') {
    const order = { orderType: 1, comboId: '5016', goodsCount: 1 };
    const { orderNo } = (await buyer('/goods/order/addOrder', order)).data;
    await buyer('/goods/order/comboPay', { orderNo, paymentPwd });
  } else await give();
  // The link can still be made, because it doesn't name a friend; the refusal comes when the phone
  // number is entered.
  const { url } = (await learner('/templateManage/getUrlInfo', { type: 1, giveType: 1, id: '6004' })).data;
  // The two ways of giving are tried one after the other and have separate messages, one for the
  // giver and one for the receiver.
  const answers = [await give(), await anyone('/give/acceptGift', { code: url.split('=')[1], phone })];
  expect(answers.map(({ message }) => message)).toEqual([
    '该好友已拥有或已收到这个套餐，请送给其他好友',
    '您已拥有或已收到这个套餐，可以把链接转给其他好友',
  ]);
  expect((await learner('/give/pc/myGivePcListPage')).data.rows).toContainEqual(
    expect.objectContaining({ id: '6004', surplusCount: left }),
  );
});

test('a delisted package can be given until it expires, and needs no claim', async () => {
  const { records, learner, buyer } = await setUp();
  const give = async () => (await learner('/give/pc/phoneGive?giveType=1&id=6902&phone=13800000003')).message;
  const combo = records.delisted.packages.find(({ comboId }) => comboId === '5091')!;
  const { until } = combo;
  // Changing the stored record makes the package expire without waiting. The real date has to be
  // put back before the second attempt, which must succeed.
  combo.until = 1;
  expect(await give()).toBe('该套餐已到期');
  combo.until = until;
  await give();
  expect((await buyer('/goods/myGoodsListPage?goodsType=1')).data.rows).toContainEqual(
    expect.objectContaining({ goodsName: '开学季安全特辑' }),
  );
  // The package is already among the buyer's goods, so the gift shows no copies left to claim.
  expect((await buyer('/give/pc/myObtainListPage')).data.rows).toMatchObject([{ surplusCount: 0 }]);
});

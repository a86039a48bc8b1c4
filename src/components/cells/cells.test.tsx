/*
 * Renders the cells with React Native Testing Library and checks what they show and which callback
 * a tap reaches; `progressPercent` is checked on its own, without rendering. Tables run the same
 * steps over several inputs and mix numbers with strings for ids and codes, since the cells have
 * to accept both forms. The two selection tests share a pair of mocks that is cleared before each
 * run. The package test takes its user level from the session store, so it fills that store before
 * it renders.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { Code } from '@/base/codes';
import { type UserRecord, useSession } from '@/base/session';
import { Pressable } from '@/shell/Pressable';
import { SetmealItem } from './cards';
import { ArticleCell, CollectVideoCell, CurriculumCell, CurriculumCell1 } from './collected';
import { CombinationCell } from './CombinationCell';
import { CollectionRecordCell, MyOrderCollectionRecordCell, OrderCell } from './orders';
import { progressPercent } from './progress';
import { VideoCell, VideoCell1, VideoCell3 } from './tiles';

const course = { courseId: 7, courseName: '家庭防火', picUrlList: ['/1.jpg'] };
const information = { informationId: 7, informationName: '家庭防火' };

// The rows pin down the arithmetic. For 1 of 20000, 1 * 10000 / 20000 is 0.5, which rounds to 1
// and becomes 0.01; for 1 of 40000 it is 0.25, which rounds to 0. Decimals are cut off before the
// division, so 90.6 of '100.9' counts as 90 of 100. The result is not capped at 100, and a zero or
// missing time gives 0.
test.each([
  [45, 60, 75],
  ['2', '3', 66.67],
  [1, 20000, 0.01],
  [1, 40000, 0],
  [90.6, '100.9', 90],
  [29, 100, 29],
  [90, 60, 150],
  [30, 0, 0],
  [undefined, undefined, 0],
])('%s watched of %s is %d percent', (lookTime, sumTime, percent) => {
  expect(progressPercent(lookTime, sumTime)).toBe(percent);
});

describe('in selection mode', () => {
  const onPress = jest.fn();
  const seleteIconBtn = jest.fn();
  // `ids` holds the string '7' while the items carry the number 7, so the mark appears only if the
  // comparison ignores the type.
  const given = { ids: ['7'], index: 3, onPress, seleteIconBtn };
  // The mocks live as long as the block, so without this the call counts of one test would leak
  // into the next.
  beforeEach(jest.clearAllMocks);

  test.each([
    ['a course', (open: boolean) => <CurriculumCell {...given} item={course} open={open} />],
    ['an article', (open: boolean) => <ArticleCell {...given} item={information} open={open} />],
  ])('a tap on %s selects it instead of opening it', (_, row) => {
    render(row(false));
    fireEvent.press(screen.getByText('家庭防火'));
    expect(onPress).toHaveBeenCalledTimes(1);
    // The same row now enters selection mode. The count of `onPress` has to stay at 1, because the
    // next tap goes to `seleteIconBtn`.
    screen.rerender(row(true));
    fireEvent.press(screen.getByRole('button', { selected: true }));
    expect(onPress).toHaveBeenCalledTimes(1);
    // The id handed over is the item's own number 7, not the string from `ids`.
    expect(seleteIconBtn.mock.calls).toEqual([[7, expect.anything(), 3]]);
  });

  test.each([
    ['a video', <CollectVideoCell {...given} key="" item={information} open />],
    ['a tile', <CurriculumCell1 {...given} key="" item={course} open />],
  ])('only the mark of %s takes taps', (_, row) => {
    render(row);
    // The content is disabled while `open` is set, so this tap must reach neither mock.
    fireEvent.press(screen.getByText(/家庭防火/));
    expect(seleteIconBtn).not.toHaveBeenCalled();
    fireEvent.press(screen.getByRole('checkbox', { checked: true }));
    expect(seleteIconBtn).toHaveBeenCalledTimes(1);
    expect(onPress).not.toHaveBeenCalled();
  });
});

test.each([
  [1, 0],
  ['2', 1],
])('a small tile of goods type %p has %d package badge', (goodsType, badges) => {
  render(<VideoCell item={{ goodsId: 1, goodsName: '消防入门', goodsType }} index={0} />);
  expect(screen.queryAllByText('套餐')).toHaveLength(badges);
});

test('when enough electives are chosen, only a chosen one takes taps', () => {
  const onPress = jest.fn();
  // Returns how many calls a single tap caused. Clearing the mock afterwards makes each result
  // stand for its own render.
  const tap = (electiveIds: Code[], electiveCount?: Code) => {
    render(<CombinationCell item={course} {...{ electiveIds, electiveCount, onPress }} />);
    fireEvent.press(screen.getByRole('checkbox'));
    const calls = onPress.mock.calls.length;
    onPress.mockClear();
    return calls;
  };
  // The item's id is 7. Two of two are chosen here and 7 is not among them, so it is blocked; in
  // the next case it is one of the two and still responds.
  expect(tap([1, 2], '2')).toBe(0);
  expect(tap([1, '7'], 2)).toBe(1);
  expect(tap([1], 2)).toBe(1);
  // A count of 0 is a limit already reached, whereas leaving the count out, as in the next case,
  // sets no limit.
  expect(tap([], 0)).toBe(0);
  expect(tap([1, 2])).toBe(1);
});

// The price shows which amount was picked: levels 1 and 6 see `comboTemplatePrice`, 128, and
// levels 2 and 3 see `originalPrice`, 99. Level 3 gets no cart button, and neither does the last
// row, which passes `hidden` as false.
test.each([
  { userLevel: '1', price: '128', button: true },
  { userLevel: 2, price: '99', button: true },
  { userLevel: '3', price: '99', button: false },
  { userLevel: '6', price: '128', button: true },
  { userLevel: '1', price: '128', button: false, hidden: false },
])('a package for %o', ({ userLevel, price, button, hidden }) => {
  // The level reaches the cell through the store and not through a prop, so it has to be set
  // before the render.
  useSession.setState({ record: { userLevel } as UserRecord });
  const item = {
    comboId: 1,
    comboName: '',
    goodsName: '消防入门',
    comboTemplatePrice: '128',
    originalPrice: '99',
  };
  const shopAddBtn = jest.fn();
  const onPress = jest.fn();
  render(<SetmealItem {...{ item, hidden, shopAddBtn, onPress }} />);
  expect(screen.getByText('消防入门')).toBeOnTheScreen();
  expect(screen.getByText(price)).toBeOnTheScreen();
  const add = screen.queryByRole('button', { name: '加入购物车' });
  expect(!!add).toBe(button);
  if (add) fireEvent.press(add);
  expect(shopAddBtn).toHaveBeenCalledTimes(button ? 1 : 0);
  // A press on the cart button must not count as a press on the package too.
  expect(onPress).not.toHaveBeenCalled();
});

test.each([
  [VideoCell1, 0, false],
  [VideoCell1, '0', false],
  [VideoCell1, 1, true],
  [VideoCell3, 0, false],
  [VideoCell3, 1, true],
])('%p with isAdvert %p', (Cell, isAdvert, isShown) => {
  const advert = { advertId: 1, advertType: 1, objId: 1, cover: '/2.jpg', title: '灭火器', forShort: '特惠' };
  // One item carries the fields of both kinds: `courseName` for `VideoCell1`, `name` and `type`
  // for `VideoCell3`, and the advert's `title`. `isAdvert` alone differs between rows, so the
  // visible title tells which branch ran.
  const item = { ...course, ...advert, name: '家庭防火', type: 1, isAdvert };
  const hiddenBtn = jest.fn();
  const onPress = jest.fn();
  render(<Cell {...{ item, index: 5, hiddenBtn, onPress }} />);
  expect(screen.getByText(isShown ? '灭火器' : '家庭防火')).toBeOnTheScreen();
  expect(screen.queryAllByText('隐藏')).toHaveLength(isShown ? 1 : 0);
  if (isShown) fireEvent.press(screen.getByText('隐藏'));
  expect(hiddenBtn.mock.calls).toEqual(isShown ? [[item, 5]] : []);
  expect(onPress).not.toHaveBeenCalled();
});

test.each([
  ['0', '待付款', ['取消', '待付款']],
  [-1, '已取消', []],
  [1, '已支付', []],
])('an order in state %p is %s', (orderStatus, state, buttons) => {
  const [onPress, cancelBtn, detailBtn] = [jest.fn(), jest.fn(), jest.fn()];
  const item = { orderId: 1, orderNo: '1', comboId: 2, orderStatus, comboName: '套餐名', payableMoney: 9 };
  render(<OrderCell {...{ item, onPress, cancelBtn, detailBtn }} />);
  expect(screen.getByText(state)).toBeOnTheScreen();
  // The pattern is anchored, so a touchable whose longer name merely contains one of these words
  // is not counted.
  expect(screen.queryAllByRole('button', { name: /^(取消|待付款|已取消|已支付)$/ })).toHaveLength(
    buttons.length,
  );
  for (const name of buttons) fireEvent.press(screen.getByRole('button', { name }));
  // One call per button, with the item as its only argument; without buttons both sides are empty.
  expect([...cancelBtn.mock.calls, ...onPress.mock.calls]).toEqual(buttons.map(() => [item]));
  fireEvent.press(screen.getByText('套餐名'));
  expect(detailBtn).toHaveBeenCalledWith(item);
});

test('a purchased package shows the remaining count, or the totals around the discount', () => {
  const item = { goodsId: 1, goodsName: '', price: 9, purchaseCount: 12, surplusCount: 3 };
  render(<CollectionRecordCell item={item} type={1} />);
  expect(screen.getByText('12/3')).toBeOnTheScreen();
  render(<CollectionRecordCell item={{ ...item, totalPrice: 108, totalDiscountPrice: 90 }} type="详情" />);
  expect(screen.getByText('12')).toBeOnTheScreen();
  expect(screen.getByText('优惠前总价：108')).toBeOnTheScreen();
  // The amount sits in a nested `Text`, so the query has to match the joined text of the outer
  // one.
  expect(screen.getByText('优惠后总价：90')).toBeOnTheScreen();
});

test('a line of an order that opens nothing leaves taps to its card', () => {
  const card = jest.fn();
  render(
    <Pressable onPress={card}>
      <MyOrderCollectionRecordCell
        item={{ goodsId: 1, goodsName: '消防入门', goodsMoney: 9, payCount: 2 }}
        type
      />
    </Pressable>,
  );
  // Without an `onPress` the line passes no handler down, which lets the surrounding `Pressable`
  // receive the tap.
  fireEvent.press(screen.getByText('消防入门'));
  expect(card).toHaveBeenCalledTimes(1);
});

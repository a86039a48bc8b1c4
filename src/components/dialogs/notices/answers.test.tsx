import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentType, createRef, type Ref } from 'react';
import { go } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { ActionSheetModal, CententModal, ChooseModal, ContentModal, DetailModal } from '../choices/sheets';
import {
  BindModal,
  ExamineModal,
  PostListModal,
  RealNameFailModal,
  RealNameFirstModal,
  SetMealModal,
  SignoutModal,
  TeenagersModal,
} from './notices';

let told: unknown[][];
const tell =
  (name: string) =>
  (...given: unknown[]) =>
    void told.push([name, ...given]);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(go, 'open').mockImplementation(tell('open'));
  told = [];
});

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/** Puts a dialog on a page and returns what opens it. */
function place<Props extends object, Args extends unknown[]>(
  Door: ComponentType<Props & { ref?: Ref<Dialog<Args>>; onClose?: () => void }>,
  props: Props,
  ...args: Args
) {
  const dialog = createRef<Dialog<Args>>();
  render(<Door {...props} ref={dialog} onClose={tell('closed')} />);
  return async () => {
    dialog.current!.show(...args);
    await pass(300);
  };
}

const onPress = tell('onPress');
const modalBtn = tell('modalBtn');
const seleteBtn = tell('seleteBtn');
const album = { title: '相册' };
const entries = [{ title: '相机' }, album, { title: '取消' }];
const hidden = { isHide: 1, informationId: 5 };
const course = { courseName: '用电安全', isCollect: '1' };
const item = { comboId: 7 };

// A dialog that isn't "closed" is closed by its screen.
test.each<[string, () => () => Promise<void>, string, unknown[][]]>([
  ['SignoutModal', () => place(SignoutModal, { onPress }), '确定', [['onPress'], ['closed']]],
  ['SignoutModal', () => place(SignoutModal, { onPress }), '取消', [['closed']]],
  ['ExamineModal', () => place(ExamineModal, { quite: tell('quite') }), '确定', [['closed'], ['quite']]],
  [
    'BindModal',
    () => place(BindModal, { bindBtn: tell('bindBtn') }),
    '立即绑定',
    [['closed'], ['bindBtn'], ['open', 'BindPhone']],
  ],
  ['SetMealModal', () => place(SetMealModal, { cancelBtn: tell('cancelBtn') }), '狠心离开', [['cancelBtn']]],
  [
    'PostListModal',
    () => place(PostListModal, { quiteBtn: tell('quiteBtn') }, item),
    '发布',
    [['quiteBtn', item], ['closed']],
  ],
  [
    'TeenagersModal',
    () => place(TeenagersModal, { openBtn: tell('openBtn') }),
    '进入青少年模式',
    [['openBtn']],
  ],
  ['ContentModal', () => place(ContentModal, { modalBtn }, false), '投诉', [['modalBtn', '4']]],
  [
    'CententModal',
    () => place(CententModal, { modalBtn }, 2, hidden, 1),
    '显示',
    [['modalBtn', '隐藏', hidden]],
  ],
  [
    'ActionSheetModal',
    () => place(ActionSheetModal, { seleteBtn }, entries),
    '相册',
    [['closed'], ['seleteBtn', album]],
  ],
  ['ActionSheetModal', () => place(ActionSheetModal, { seleteBtn }, entries), '取消', [['closed']]],
  ['ChooseModal', () => place(ChooseModal, { onPress }), '多选', [['onPress', 2], ['closed']]],
  [
    'DetailModal',
    () => place(DetailModal, { onPress, type: 1 }, course),
    '已收藏',
    [['onPress', expect.objectContaining({ name: '收藏' }), 1, course], ['closed']],
  ],
])('%s answers', async (_, placed, button, expected) => {
  await placed()();
  fireEvent.press(screen.getByText(button));
  expect(told).toEqual(expected);
});

test("somebody else's comment can't be deleted", async () => {
  await place(ContentModal, {}, false)();
  expect(screen.queryByText('删除')).toBeNull();
  expect(screen.getByText('转发')).toBeTruthy();
});

test.each([
  ['stays ticked', RealNameFirstModal, 1, true],
  ['is asked anew after a refusal', RealNameFailModal, 3, false],
])('"不再提醒" %s', async (_, Door, kind, after) => {
  const open = place(Door, { remindBtn: tell('remindBtn') });
  const box = (checked: boolean) => screen.getByRole('checkbox', { checked });
  await open();
  for (const isTicked of [false, true, false]) fireEvent.press(box(isTicked));
  expect(told).toEqual([
    ['remindBtn', kind, true],
    ['remindBtn', kind, false],
    ['remindBtn', kind, true],
  ]);
  fireEvent.press(screen.getByLabelText('关闭'));
  await pass(300);
  expect(screen.queryByText('不再提醒')).toBeNull();
  await open();
  expect(box(after)).toBeTruthy();
});

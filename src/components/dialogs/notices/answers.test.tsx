/*
 * Checks which callbacks a dialog fires for a button, with which arguments, and where closing
 * falls in that order. `mount` renders a dialog with a recorder as `onClose`, and every recorder
 * appends to the shared `calls`, so one comparison covers both content and sequence. Navigation
 * through `go.open` is replaced by a recorder as well. The last tests cover the option missing for
 * other people's comments and the "不再提醒" tick.
 */
import { pass } from '@test/app';
import { fireEvent, render, screen } from '@testing-library/react-native';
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

let calls: unknown[][];
/**
 * Looks up `calls` when it is invoked, not when it is created. The recorders made once at module
 * level therefore write to the fresh array that `beforeEach` assigns.
 */
const record =
  (name: string) =>
  (...args: unknown[]) =>
    void calls.push([name, ...args]);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(go, 'open').mockImplementation(record('open'));
  calls = [];
});

/** Renders a dialog and returns a function that opens it. */
function mount<Props extends object, Args extends unknown[]>(
  Modal: ComponentType<Props & { ref?: Ref<Dialog<Args>>; onClose?: () => void }>,
  props: Props,
  ...args: Args
) {
  const dialog = createRef<Dialog<Args>>();
  render(<Modal {...props} ref={dialog} onClose={record('closed')} />);
  // Rendering has already happened by now; calling the result opens the dialog and lets 300 ms
  // pass. It can be called again to reopen the same instance.
  return async () => {
    dialog.current!.show(...args);
    await pass(300);
  };
}

const onPress = record('onPress');
const modalBtn = record('modalBtn');
const seleteBtn = record('seleteBtn');
const album = { title: '相册' };
const entries = [{ title: '相机' }, album, { title: '取消' }];
/**
 * Already hidden, so the sheet offers "显示", while the callback still gets "隐藏" as its first
 * argument.
 */
const hidden = { isHide: 1, informationId: 5 };
const course = { courseId: 1, courseName: '用电安全', isCollect: '1' };
const item = { comboId: 7 };

// A dialog that isn't "closed" is closed by its screen.
test.each<[string, () => () => Promise<void>, string, unknown[][]]>([
  ['SignoutModal', () => mount(SignoutModal, { onPress }), '确定', [['onPress'], ['closed']]],
  ['SignoutModal', () => mount(SignoutModal, { onPress }), '取消', [['closed']]],
  ['ExamineModal', () => mount(ExamineModal, { quite: record('quite') }), '确定', [['closed'], ['quite']]],
  [
    'BindModal',
    () => mount(BindModal, { bindBtn: record('bindBtn') }),
    '立即绑定',
    [['closed'], ['bindBtn'], ['open', 'BindPhone']],
  ],
  [
    'SetMealModal',
    () => mount(SetMealModal, { cancelBtn: record('cancelBtn') }),
    '狠心离开',
    [['cancelBtn']],
  ],
  [
    'PostListModal',
    () => mount(PostListModal, { quiteBtn: record('quiteBtn') }, item),
    '发布',
    [['quiteBtn', item], ['closed']],
  ],
  [
    'TeenagersModal',
    () => mount(TeenagersModal, { openBtn: record('openBtn') }),
    '进入青少年模式',
    [['openBtn']],
  ],
  ['ContentModal', () => mount(ContentModal, { modalBtn }, false), '投诉', [['modalBtn', '4']]],
  [
    'CententModal',
    () => mount(CententModal, { modalBtn }, 2, hidden, 1),
    '显示',
    [['modalBtn', '隐藏', hidden]],
  ],
  [
    'ActionSheetModal',
    () => mount(ActionSheetModal, { seleteBtn }, entries),
    '相册',
    [['closed'], ['seleteBtn', album]],
  ],
  ['ActionSheetModal', () => mount(ActionSheetModal, { seleteBtn }, entries), '取消', [['closed']]],
  ['ChooseModal', () => mount(ChooseModal, { onPress }), '多选', [['onPress', 2], ['closed']]],
  [
    'DetailModal',
    () => mount(DetailModal, { onPress, type: 1 }, course),
    '已收藏',
    [['onPress', expect.objectContaining({ name: '收藏' }), 1, course], ['closed']],
  ],
])('%s calls its callbacks in order', async (_, setup, button, expected) => {
  // The first call renders and the second opens. The table holds functions so that rendering waits
  // until `beforeEach` has set up the timers and the `go.open` mock.
  await setup()();
  fireEvent.press(screen.getByText(button));
  // Compared straight after the press, with no time passed, so "closed" has to be recorded on
  // dismissal and not after the fade. `toEqual` also fails on an extra call, which proves that a
  // dialog without "closed" stayed open.
  expect(calls).toEqual(expected);
});

test("somebody else's comment can't be deleted", async () => {
  // The `false` given to `show` stands for a comment that isn't the user's own.
  await mount(ContentModal, {}, false)();
  expect(screen.queryByText('删除')).toBeNull();
  expect(screen.getByText('转发')).toBeTruthy();
});

test.each([
  ['stays ticked', RealNameFirstModal, 1, true],
  ['is reset in the failure dialog', RealNameFailModal, 3, false],
])('"不再提醒" %s', async (_, Modal, kind, after) => {
  const open = mount(Modal, { remindBtn: record('remindBtn') });
  const box = (checked: boolean) => screen.getByRole('checkbox', { checked });
  await open();
  // Each press looks for the box in the state the previous one left, so a tick that failed to flip
  // would throw here. Three presses end on ticked.
  for (const isTicked of [false, true, false]) fireEvent.press(box(isTicked));
  expect(calls).toEqual([
    ['remindBtn', kind, true],
    ['remindBtn', kind, false],
    ['remindBtn', kind, true],
  ]);
  fireEvent.press(screen.getByLabelText('关闭'));
  // Outlasts the 275 fade of the real-name dialogs, so the content is gone or hidden before
  // reopening.
  await pass(300);
  expect(screen.queryByText('不再提醒')).toBeNull();
  await open();
  // The first dialog is declared with `remembers: true` and comes back ticked; the failure dialog
  // is not and starts unticked.
  expect(box(after)).toBeTruthy();
});

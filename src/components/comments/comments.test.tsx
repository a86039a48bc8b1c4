import { pass, recordOf, run, withBackend } from '@test/app';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useSession } from '@/base/session';
import { getListPageComment, type Thread } from '@/services/comment';
import { ContentCell } from './ContentCell';

let backend: ReturnType<typeof withBackend>;
beforeEach(async () => {
  backend = withBackend();
  useSession.setState({ isQiye: '0', record: await recordOf(backend, '13800000001') }, true);
});

const read = async () => (await getListPageComment(1, 1, '3001', 3)).data.rows[0]!;
/** The hearts of the comment and of its replies. */
const hearts = () => screen.getAllByRole('button', { name: /点赞/ });
const heart = (place: number) => hearts()[place]!;

test.each([
  ['a comment', 0],
  ['a reply', 1],
])('%s is liked once, however often one taps, and the server agrees', async (_, place) => {
  const thread = await read();
  const before = [thread, ...thread.childList][place]!.likeCount;
  render(<ContentCell item={thread} />);
  await run(() => {
    fireEvent.press(heart(place));
    fireEvent.press(heart(place));
  });
  expect(heart(place)).toHaveTextContent(String(before + 1));
  expect(backend.requests.filter(({ path }) => path === '/comment/likeComment')).toHaveLength(1);

  // Its row has been out of sight.
  render(<ContentCell item={thread} />);
  expect(heart(place)).toHaveTextContent(String(before + 1));
  screen.rerender(<ContentCell item={await read()} />);
  expect(heart(place)).toHaveTextContent(String(before + 1));
  await run(() => fireEvent.press(heart(place)));
  expect(heart(place)).toHaveTextContent(String(before));
});

test('a like that fails counts nothing', async () => {
  const thread = await read();
  render(<ContentCell item={thread} />);
  backend.faults.set('/comment/likeComment', { status: 500 });
  await run(() => fireEvent.press(heart(0)));
  expect(heart(0)).toHaveTextContent(String(thread.likeCount));
});

test('a tap on the words tells which comment, and in which thread', async () => {
  const thread = await read();
  const detailBtn = jest.fn();
  render(<ContentCell item={thread} detailBtn={detailBtn} />);
  await run(() => fireEvent.press(screen.getByText(/^回复赵阿姨在厨房：用大一圈的平底锅/)));
  expect(detailBtn).toHaveBeenCalledWith(thread.childList[1], thread);
});

test('a card for display only has nothing to tap', async () => {
  render(<ContentCell item={await read()} type="纯展示" detailBtn={jest.fn()} lookBtn={jest.fn()} />);
  await pass();
  expect(screen.queryAllByRole('button')).toEqual([]);
});

test('an unknown author has a name, a record without replies is not shown', () => {
  const thread: Thread = {
    ...{ id: 1, pid: 1, userId: 1, userName: null, content: '好', createTime: '', likeCount: 0 },
    childList: [],
  };
  const { rerender } = render(<ContentCell item={thread} />);
  screen.getByText('匿名用户');
  rerender(<ContentCell item={{ ...thread, childList: undefined } as never} />);
  expect(screen.toJSON()).toBeNull();
});

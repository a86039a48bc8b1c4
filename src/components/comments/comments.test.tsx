/*
 * Runs `ContentCell` against a fake backend and compares the counts it shows with those the
 * backend returns. Each test reads a thread through the real service call, renders it, and taps
 * its hearts or text. `hearts` and `countIn` both put the comment before its replies, so one
 * `place` picks the same entry on the screen and in the data.
 */
import { type Backend, pass, press, recordOf, run, withBackend } from '@test/app';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useSession } from '@/base/session';
import { getListPageComment, type Thread } from '@/services/comment';
import { ContentCell } from './ContentCell';

let backend: Backend;
// The tests add likes and faults to the backend, so each starts with its own.
beforeEach(async () => {
  backend = withBackend();
  useSession.setState({ isQiye: '0', record: await recordOf(backend, '13800000001') }, true);
});

/**
 * Page 1 with one row per page, of topic 3001 and type 3, which `COMMENT_TYPES` gives to articles.
 * Each call asks again, so a later `read` sees the new counts.
 */
const read = async () => (await getListPageComment(1, 1, '3001', 3)).data.rows[0]!;
/** The hearts of the comment and of its replies. */
const hearts = () => screen.getAllByRole('button', { name: /点赞/ });
const heart = (place: number) => hearts()[place]!;

test.each([
  ['a comment', 0],
  ['a reply', 1],
])('%s is liked once on a double tap, and the count matches the server’s', async (_, place) => {
  const thread = await read();
  const countIn = (one: Thread) => [one, ...one.childList][place]!.likeCount;
  const before = countIn(thread);
  render(<ContentCell item={thread} />);
  // Nothing is awaited between the two presses, so the second comes before the first like can be
  // answered.
  await run(() => {
    fireEvent.press(heart(place));
    fireEvent.press(heart(place));
  });
  expect(heart(place)).toHaveTextContent(String(before + 1));
  expect(backend.requests.filter(({ path }) => path === '/comment/likeComment')).toHaveLength(1);

  // Remounted, as after scrolling away.
  render(<ContentCell item={thread} />);
  expect(heart(place)).toHaveTextContent(String(before + 1));
  const liked = await read();
  expect(countIn(liked)).toBe(before + 1);
  // The count from the server now includes the like. If `before` is 5, the card gets 6 and must
  // show 6, not 7.
  screen.rerender(<ContentCell item={liked} />);
  expect(heart(place)).toHaveTextContent(String(before + 1));
  // A second tap, once the like is settled, takes it back.
  await press(heart(place));
  expect(heart(place)).toHaveTextContent(String(before));
  expect(countIn(await read())).toBe(before);
});

test('a failed like leaves the count', async () => {
  const thread = await read();
  render(<ContentCell item={thread} />);
  backend.faults.set('/comment/likeComment', { status: 500 });
  await press(heart(0));
  expect(heart(0)).toHaveTextContent(String(thread.likeCount));
});

test('a tap on the text reports the comment and its thread', async () => {
  const thread = await read();
  const detailBtn = jest.fn();
  render(<ContentCell item={thread} detailBtn={detailBtn} />);
  await press(screen.getByText(/^回复赵阿姨在厨房：用大一圈的平底锅/));
  // The tapped reply comes first, then the thread that holds it.
  expect(detailBtn).toHaveBeenCalledWith(thread.childList[1], thread);
});

test('a read-only card has no buttons', async () => {
  // Both handlers are passed, so it is `type` alone that removes the buttons.
  render(<ContentCell item={await read()} type="纯展示" detailBtn={jest.fn()} lookBtn={jest.fn()} />);
  await pass();
  expect(screen.queryAllByRole('button')).toEqual([]);
});

test('an author without a name is anonymous; a record without `childList` is not shown', () => {
  const thread: Thread = {
    ...{ id: 1, pid: 1, userId: 1, userName: null, content: '好', createTime: '', likeCount: 0 },
    childList: [],
  };
  const { rerender } = render(<ContentCell item={thread} />);
  screen.getByText('匿名用户');
  rerender(<ContentCell item={{ ...thread, childList: undefined } as never} />);
  expect(screen.toJSON()).toBeNull();
});

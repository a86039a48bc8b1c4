import type { Comment as Shown, Thread } from '@/services/comment';
import { type Call, type Handlers, refuse } from '../core/call';
import type { Comment } from '../records/comments';
import { AWARDS } from '../records/medals';
import { timeText } from '../records/writing';
import { mustExist } from './collect';
import { honour } from './userMedal';
import { reward } from './userTask';

/** The family of medals that comments and collecting earn. */
const COMMENTING = '4';
const LONGEST = 200;

function shown({ records: { users, comments }, signedIn }: Call, comment: Comment): Shown {
  const authorOf = (one?: Comment) => users.find(({ userId }) => userId === one?.userId);
  const author = authorOf(comment);
  const answered = comments.find(({ id }) => id === comment.toCommentId);
  const { liked, others, commentType: _, objId: __, ...rest } = comment;
  return {
    ...rest,
    // What answers a deleted reply answers the thread.
    toCommentId: answered?.id ?? comment.pid,
    userName: author?.nickname || null,
    picurl: author?.headUrl,
    toUserName: authorOf(answered)?.nickname,
    likeCount: liked.length + others,
    isLike: signedIn && liked.includes(signedIn.userId) ? 1 : 2,
    medalUrl: author?.medalUrl,
    medalName: author?.medalName,
    medalLevel: author?.hidden.medalLevel,
    medalCategory: AWARDS.find(({ medalName }) => medalName === author?.medalName)?.medalCategory,
  };
}

const about = ({ records, text }: Call) =>
  records.comments.filter(
    ({ commentType, objId }) => commentType === text('commentType') && objId === text('objId'),
  );

/** As they were written, also within one second. */
const inOrder = (a: Comment, b: Comment) =>
  a.createTime.localeCompare(b.createTime) || Number(a.id) - Number(b.id);

const commentOf = ({ records }: Call, wanted: string) =>
  records.comments.find(({ id }) => id === wanted) ?? refuse('该评论已删除');

/** Counted as the app counts: what isn't plain ASCII takes two. */
const lengthOf = (content: string) => content.replace(/[^ -~]/g, '··').length;

function add(call: Call, answered?: Comment) {
  const { records, now, text, user } = call;
  const { userId } = user();
  const content = text('content');
  if (!content) refuse('评论不能为空');
  if (lengthOf(content) > LONGEST) refuse(`最多只能输入${LONGEST}个字符`);
  const { commentType, objId } = answered ?? { commentType: text('commentType'), objId: text('objId') };
  mustExist(records, commentType, objId);
  const id = String(Math.max(...records.comments.map((one) => Number(one.id)), 0) + 1);
  records.comments.push({
    id,
    commentType,
    objId,
    pid: answered?.pid ?? id,
    toCommentId: answered?.id ?? '',
    userId,
    content,
    createTime: timeText(now),
    isTop: '0',
    isChoiceness: '0',
    liked: [],
    others: 0,
  });
  // On a course it is also a task.
  return commentType === '1' ? reward(call, user(), '18') : honour(call, user(), COMMENTING);
}

export const comment: Handlers = {
  // The pinned ones, then the newest; replies in the order in which they were written.
  'GET /comment/listPageComment': (call) => {
    const all = about(call);
    const heads = all
      .filter(({ id, pid }) => id === pid)
      .sort((a, b) => b.isTop.localeCompare(a.isTop) || inOrder(b, a));
    const { rows, total } = call.page(heads);
    const threads = rows.map((head): Thread => ({
      ...shown(call, head),
      childList: all
        .filter(({ id, pid }) => pid === head.id && id !== pid)
        .sort(inOrder)
        .map((one) => shown(call, one)),
    }));
    return { rows: threads, total };
  },

  'POST /comment/list': (call) => ({ count: about(call).length }),

  // What begins a thread answers nothing.
  'POST /comment/addComment': (call) => {
    const answered = call.text('toCommentId');
    return add(call, answered ? commentOf(call, answered) : undefined);
  },
  'POST /comment/toComment': (call) => {
    add(call, commentOf(call, call.text('commentId')));
  },

  'POST /comment/likeComment': (call) => {
    const { userId } = call.user();
    const one = commentOf(call, call.text('commentId'));
    one.liked = one.liked.filter((id) => id !== userId);
    if (call.text('status') === '1') one.liked.push(userId);
  },

  'POST /comment/del': (call) => {
    const { userId } = call.user();
    const gone = commentOf(call, call.text('id'));
    if (gone.userId !== userId) refuse('只能删除自己的评论');
    // Without its head a thread is gone as a whole.
    call.records.comments = call.records.comments.filter(({ id, pid }) => id !== gone.id && pid !== gone.id);
  },

  'POST /basics/report': ({ records, text, user, now }) => {
    records.complaints.push({
      userId: user().userId,
      objType: text('objType'),
      objId: text('objId'),
      reportType: text('reportType') || refuse('请选择投诉原因'),
      reportRemarks: text('reportRemarks'),
      createTime: timeText(now),
    });
  },
};

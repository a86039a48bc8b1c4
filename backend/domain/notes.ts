/*
 * Keeps users' private notes on courses and turns them into posts that go through review. A note
 * and its post are separate records, tied by the note's `informationId`, which is set on first
 * publishing. Texts enter through `readText` and reach a post through `postText`; `publishNote`
 * and `correctPost` then pass the post to `submitWork`. Deleting a note leaves its post alone,
 * which is why `updateNote` has to cope with a post that has no note.
 */
import type { NoteArticleRecord, NoteDetail, NotePostRecord, NoteRecord } from '@/services/goodsNote';
import { type Context, refuse, type Sent, textOf } from '../core/call';
import { qrCodeUrl } from '../core/qrCode';
import { formatTime } from '../core/time';
import type { Records } from '../records';
import { POST_TYPE } from '../records/information';
import { AUDIT } from '../records/submission';
import { TASK } from '../records/tasks';
import type { User } from '../records/users';
import type { Note } from '../records/writing';
import { newPost, requireCategory } from './articles';
import { visibleArticles } from './catalogue';
import { findCourse, requireCourse, shareLinkOf } from './items';
import { readRelated, splitLabels } from './publications';
import { allWork, auditStatusOf, requireChangeable, requireCreator, submitWork } from './review';
import { completeTask } from './tasks';
import { requirePhone } from './users';

const DEFAULT_CATEGORY = '11';

export function notesOf({ notes }: Records, user: User) {
  // `requireNote` searches through this function, so editing, publishing and deleting need a phone
  // number as well.
  requirePhone(user);
  return notes.filter(({ userId }) => userId === user.userId);
}

export const requireNote = (records: Records, user: User, id: string) =>
  notesOf(records, user).find((note) => note.id === id) ?? refuse('该笔记不存在或已删除');

/**
 * The course may no longer be found: the goods fields are then empty strings, and the QR code
 * leads to the site's root instead of the course.
 */
export function noteDetail(context: Context, note: Note): NoteDetail {
  const { id, noteTitle, noteContent } = note;
  const course = findCourse(context.records, note.courseId);
  return {
    id,
    noteTitle,
    noteContent,
    goodsId: course?.courseId ?? '',
    goodsName: course?.courseName ?? '',
    goodsPicUrl: course?.picUrlList[0] ?? '',
    qrcode: qrCodeUrl(course ? shareLinkOf(context, course) : `${context.origin}/`),
  };
}

function readText(sent: Sent<NoteRecord>) {
  const noteTitle = textOf(sent.noteTitle);
  const noteContent = textOf(sent.noteContent);
  // One of the two is enough for a private note; `publishNote` is stricter and wants both.
  if (!noteTitle && !noteContent) refuse('标题和内容不能为空');
  if (noteTitle.length > 20 || noteContent.length > 200) refuse('标题不能超过20个字，内容不能超过200个字');
  return { noteTitle, noteContent };
}

export function addNote(context: Context, user: User, sent: Sent<NoteRecord>) {
  const { records, now, newId } = context;
  requirePhone(user);
  const courseId = textOf(sent.goodsId);
  // A note without a course is allowed, but a course that is named must exist.
  if (courseId) requireCourse(records, courseId);
  const note: Note = {
    ...readText(sent),
    id: newId(),
    userId: user.userId,
    courseId,
    createTime: formatTime(now),
  };
  // Added at the front, and `notesOf` keeps this order, so a user's latest note comes first.
  records.notes.unshift(note);
  completeTask(context, user, TASK.writeNote);
  return note;
}

/**
 * Matches on type and author too, so the id of another user's post, or of a post that isn't a
 * note, finds nothing. A note that was never published has no `informationId` and finds nothing
 * either.
 */
const findPost = (records: Records, { userId }: User, id?: string) =>
  allWork(records, 'information').find(
    (post) =>
      post.informationId === id && post.informationType === POST_TYPE.note && post.offerUserId === userId,
  );

/** A post's id refers to its note, which is recreated if it has been deleted. */
export function updateNote(context: Context, user: User, id: string, sent: Sent<NoteRecord>) {
  const { records } = context;
  const note = findPost(records, user, id)
    ? (notesOf(records, user).find(({ informationId }) => informationId === id) ??
      Object.assign(addNote(context, user, sent), { informationId: id }))
    : requireNote(records, user, id);
  // `readText` refuses before anything is assigned, so an invalid edit leaves the note as it was.
  Object.assign(note, readText(sent));
  // The editor opens a rejected post with the post's own text.
  const post = findPost(records, user, note.informationId);
  // Only a rejected post follows the edit. In any other state its text stays as submitted until
  // the note is published again.
  if (post && auditStatusOf(post) === AUDIT.rejected) Object.assign(post, postText(note));
  return note;
}

export function deleteNotes(records: Records, user: User, ids: string[]) {
  // Every id is resolved before the list changes, so one unknown id refuses the whole request and
  // deletes nothing.
  const deleted = ids.map((id) => requireNote(records, user, id));
  records.notes = records.notes.filter((note) => !deleted.includes(note));
}

/** Escaped, because the post's body is shown as HTML. */
const paragraphOf = (text: string) =>
  `<p style="white-space:pre-wrap">${text.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`)}</p>`;

/**
 * Maps a note's fields to the post's. The title is copied as plain text, while in the content `a &
 * b` becomes `a &#38; b` inside a paragraph that keeps line breaks.
 */
const postText = ({ noteTitle, noteContent }: Note) => ({
  informationName: noteTitle,
  content: paragraphOf(noteContent),
});

function articleFields(records: Records, sent: Sent<NoteArticleRecord>) {
  const course = findCourse(records, String(sent.courseId)) ?? refuse('请先关联课程');
  // The form has no category, so the post joins the articles about the course's subject.
  const similar = visibleArticles(records).find(({ labels }) =>
    labels.some((one) => course.labels.includes(one)),
  );
  // Without an article that shares a label with the course, the post falls back to
  // `DEFAULT_CATEGORY`.
  return {
    categoryId: similar?.categoryId ?? DEFAULT_CATEGORY,
    labels: splitLabels(sent.labelName),
    linkedCourseId: course.courseId,
  };
}

/** Publishing a note again replaces its earlier post. */
export function publishNote(context: Context, user: User, sent: Sent<NotePostRecord | NoteArticleRecord>) {
  const { records } = context;
  const note = requireNote(records, requireCreator(user), String(sent.id));
  if (!note.noteTitle || !note.noteContent) refuse('标题和内容不能为空');
  // The two forms are told apart by the presence of `categoryId`: one names a category itself, the
  // other names a course from which the category is derived.
  const fields =
    'categoryId' in sent
      ? { categoryId: requireCategory(records, textOf(sent.categoryId)) }
      : articleFields(records, sent);
  const related = readRelated('courseId' in sent ? sent : {});
  const post = findPost(records, user, note.informationId) ?? newPost(context, user, POST_TYPE.note);
  Object.assign(post, fields, postText(note));
  // This link lets the next `publishNote` find the same post and overwrite it rather than create
  // another.
  note.informationId = post.informationId;
  submitWork(context, post, AUDIT.inReview, { related });
}

/**
 * Edits the post directly and sends it back to review; the note it came from keeps its old text.
 */
export function correctPost(
  context: Context,
  user: User,
  id: string,
  sent: Record<'informationName' | 'content' | 'categoryId', string>,
) {
  const post = requireChangeable(context.records, user, 'information', id);
  if (post.informationType !== POST_TYPE.note) refuse('只能修改笔记');
  if (!sent.informationName || !sent.content) refuse('标题和内容不能为空');
  requireCategory(context.records, sent.categoryId);
  submitWork(context, Object.assign(post, sent), AUDIT.inReview);
}

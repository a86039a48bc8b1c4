/*
 * Checks that the seed data is consistent and tests activities, comments, viewing progress and
 * closed courses. The data test walks the records of a new backend directly, while the later ones
 * mostly send requests through `testBackend` as different users. Steps within those tests build on
 * each other, so their order matters.
 */
import { existsSync } from 'node:fs';
import { testBackend } from '@test/backend';
import { createBackend } from '..';
import { timesOf } from '../domain/activities';

type Categories = ReturnType<typeof createBackend>['records']['courseCategories'];

/**
 * A category with children is only a group, so its own id isn't returned; items have to sit in the
 * lowest level.
 */
const leaves = (tree: Categories): string[] =>
  tree.flatMap(({ categoryId, children }) => (children ? leaves(children) : String(categoryId)));

test('every id and file that the seed data refers to exists', () => {
  const { records } = createBackend();
  const { courses, packages, information, activities, comments, adverts, users } = records;
  const known = {
    user: users.map(({ userId }) => userId),
    course: courses.map(({ courseId }) => courseId),
    package: packages.map(({ comboId }) => comboId),
    information: information.map(({ informationId }) => informationId),
    activity: activities.map(({ id }) => id),
    comment: comments.map(({ id }) => id),
  };
  // The empty lists are filled by the loops below, because the kind of those references depends on
  // a type field. A blank `toCommentId` is replaced by `pid`, so that it isn't reported as a
  // missing comment.
  const referenced: Record<keyof typeof known, string[]> = {
    user: [...courses, ...packages, ...information]
      .map(({ offerUserId }) => offerUserId)
      .concat(comments.map(({ userId }) => userId)),
    course: packages.flatMap(({ requiredIds, electiveIds }) => [...requiredIds, ...electiveIds]),
    package: [],
    information: [],
    activity: [],
    comment: comments.flatMap(({ pid, toCommentId }) => [pid, toCommentId || pid]),
  };
  for (const { commentType, objId } of comments)
    referenced[commentType === '1' ? 'course' : 'information'].push(objId);
  for (const { advertType, objId } of adverts) {
    // Types count from 1, so '1' gives index 0, a course. A type outside 1 to 4 gives undefined
    // and is skipped, as its `objId` refers to none of these kinds.
    const kind = (['course', 'package', 'information', 'activity'] as const)[Number(advertType) - 1];
    if (kind) referenced[kind].push(objId);
  }
  for (const [kind, ids] of Object.entries(known)) {
    // `indexOf` finds the first occurrence, so only repeats are left: ['a', 'b', 'a'] gives ['a'].
    // Comparing with an empty list makes a failure show the ids at fault.
    expect(ids.filter((id, index) => ids.indexOf(id) !== index)).toEqual([]);
    expect(referenced[kind as keyof typeof known].filter((id) => !ids.includes(id))).toEqual([]);
  }

  const miscategorised = <Item extends { categoryId: string }>(items: Item[], tree: Categories) =>
    items.filter(({ categoryId }) => !leaves(tree).includes(categoryId));
  expect(miscategorised(courses, records.courseCategories)).toEqual([]);
  expect(miscategorised(information, records.informationCategories)).toEqual([]);

  // Searching the serialised records finds paths in any field, including ones added later. The
  // lookbehind requires a quote before the path but leaves it out of the match.
  const files = JSON.stringify(records).match(/(?<=")\/(media|pages)\/[\w/.-]+/g)!;
  // Paths are resolved from the folder above this one, so `/media/x.png` is expected in
  // `backend/media`.
  expect([...new Set(files)].filter((file) => !existsSync(`${__dirname}/..${file}`))).toEqual([]);
});

test.each([
  ['before a round', 80, 90, 150],
  ['in it', 100, 90, 150],
  ['in its last second', 150, 90, 150],
  ['after it', 151, 270, 330],
])('a repeating activity, %s', (_, now, start, end) => {
  // Rounds start at 90, 270 and so on, and last 60. The last second, 150, still belongs to the
  // first round; at 151 the next one is given, 270 to 330.
  expect(timesOf({ from: 90, lasts: 60, every: 180 }, now)).toEqual({ start, end });
});

test('replies join their thread, and only the author can delete a comment', async () => {
  const { anyone, signIn } = testBackend();
  const [lin, zhou] = [await signIn('13800000001'), await signIn('13800000002')];
  const target = { commentType: 1, objId: '2102' };
  // Without `to`, the comment starts a thread; with it, the reply carries the ids of the comment
  // it answers.
  const say = (author: typeof lin, content: string, to?: { id: string; pid: string }) =>
    author('/comment/addComment', { ...target, content, pid: to?.pid ?? 0, toCommentId: to?.id ?? '' });
  const threads = async () =>
    (await anyone('/comment/listPageComment?limit=10&page=1&objId=2102&commentType=1')).data.rows;

  expect(await say(anyone, '好')).toMatchObject({ returnCode: '1016' });
  // 101 Chinese characters already exceed the stated limit of 200, so the limit isn't one per
  // character.
  expect(await say(lin, '安'.repeat(101))).toMatchObject({ message: '最多只能输入200个字符' });
  await say(lin, '一');
  // The threads are read again after each comment, because the next reply needs ids that the
  // server has just given out.
  let [thread] = await threads();
  await say(zhou, '二', thread);
  [thread] = await threads();
  // This answers the reply, not the thread's start, yet it must land beside it in the same
  // `childList`.
  await say(lin, '三', thread.childList[0]);
  [thread] = await threads();
  expect(thread).toMatchObject({
    content: '一',
    childList: [
      { content: '二', pid: thread.id, toCommentId: thread.id },
      { content: '三', pid: thread.id, toUserName: '周教官讲安全' },
    ],
  });
  expect((await anyone('/comment/list', target)).data).toEqual({ count: 3 });

  expect(await zhou('/comment/del', { id: thread.id })).toMatchObject({ message: '只能删除自己的评论' });
  // Deleting the first comment takes its replies along, so no thread is left.
  await lin('/comment/del', { id: thread.id });
  expect(await threads()).toEqual([]);
});

test('a course keeps the furthest point reached, and is finished only at its end', async () => {
  const { records, signIn } = testBackend();
  const learner = await signIn('13800000001');
  const report = (path: string, lookTime: number, sumTime: number, type = 1) =>
    learner(`/api/goods/look/${path}`, { lookId: '2503', lookTime, sumTime, lookType: 1, type });
  await report('addUserLookRecord', 20, 20);
  // Going back to 2 must not lower the stored 20. The audio report, 3000 of 10000, is only 30% of
  // the way, so it mustn't replace the video's position either.
  await report('addUserLookRecord', 2, 20);
  // The audio is longer, and counted in hundredths.
  await report('addUserLookRecord', 3000, 10_000, 2);
  // Finishing is judged by the position sent now: 2 of 20 is refused although 20 was reached
  // before, and `lookCount` stays 0.
  expect((await report('lookOver', 2, 20)).returnCode).not.toBe('0000');
  expect(records.viewings.find(({ courseId }) => courseId === '2503')).toMatchObject({
    position: 20,
    duration: 20,
    lookCount: 0,
  });
});

test('the media addresses of a closed course stay on the server', async () => {
  const { anyone } = testBackend();
  // A visitor still gets the course's details, with the media fields present but blank.
  expect((await anyone('/course/detailsNew?courseId=2403')).data).toMatchObject({
    videoUrl: '',
    audioUrl: null,
  });
});

/*
 * Lists, hides, deletes and saves a creator's own work: articles, other posts, courses and
 * packages. One factory makes the four list handlers, which differ in their table and, for posts,
 * in the type they show. The changing routes first obtain the work through a check that it is the
 * caller's and may be changed, or leave that to the domain function, and then act on it.
 */
import type * as combo from '@/services/combo';
import type * as course from '@/services/course';
import type * as information from '@/services/information';
import { type Call, type Handlers, refuse } from '../core/call';
import { deleteCourse, saveCourse, saveQuiz } from '../domain/courseAuthoring';
import { countDrafts, listWork, publicationRow, searchRelated } from '../domain/publications';
import {
  auditStatusOf,
  removeWork,
  requireChangeable,
  requireOwn,
  setHidden,
  type Table,
} from '../domain/review';

// A creator's own work. The four kinds share their rules, so these paths of three families stay together.

const list =
  (table: Table, informationType?: string) => (call: Call<'userId' | 'isDrafts' | 'auditStatus'>) => {
    const { text, now, origin } = call;
    // The phone number matters only when no `userId` is given, that is, when callers ask for their
    // own work. The code 1018 sets this refusal apart from others.
    if (!text('userId') && !call.user().phoneNo) refuse('请先绑定手机号', '1018');
    const userId = text('userId') || call.user().userId;
    const found = listWork(call, table, {
      userId,
      isDrafts: text('isDrafts'),
      auditStatus: text('auditStatus'),
    });
    // Courses and packages have no `informationType` and pass untouched, while posts must match
    // the type given to `list`. This happens before paging, so the totals count one type alone.
    return call.page(
      found
        .filter((work) => !('informationType' in work) || work.informationType === informationType)
        .map((work) => publicationRow(work, now, origin)),
    );
  };

export const publications: Handlers<typeof combo & typeof course & typeof information> = {
  'GET /information/myArticleListPage': list('information', '1'),
  'GET /information/myListPage': list('information', '3'),
  'GET /course/myListPage': list('courses'),
  'GET /combo/myListPage': list('packages'),
  'GET /information/getTotalDrafts': ({ records, user }) => countDrafts(records, user()),

  'GET /information/updateHideStatus': ({ records, user, text }) => {
    // Ownership is checked before the state, so a stranger isn't told what state the post is in.
    const post = requireOwn(records, user(), 'information', text('id'));
    if (auditStatusOf(post) !== '2') refuse('只有已通过的内容可以隐藏或显示');
    // '1' hides the post and any other value shows it.
    setHidden(records, post, text('isHide') === '1');
  },

  'GET /information/deleteArticle': ({ records, user, text }) =>
    removeWork(records, requireChangeable(records, user(), 'information', text('id'))),
  'GET /course/delCourse': ({ records, user, text }) => deleteCourse(records, user(), text('courseId')),
  'GET /combo/del': ({ records, user, text }) =>
    removeWork(records, requireChangeable(records, user(), 'packages', text('comboId'))),

  'GET /information/relatedInfor': ({ records, text, page }) =>
    page(searchRelated(records, text('type'), text('searchName'))),
  'GET /inforCategory/dropDownBox': ({ records }) => records.informationCategories,

  'POST /course/addCourse': (call) => saveCourse(call, call.user(), call.body),
  'POST /course/updateCourse': (call) => saveCourse(call, call.user(), call.body, call.text('courseId')),
  'POST /course/addQuiz': (call) => saveQuiz(call, call.user(), call.body),
};

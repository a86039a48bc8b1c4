/*
 * Takes articles from submission to storage, builds the details of a post and deletes drafts. A
 * submitted article passes through `readArticle`, then `spendQuotas`, then `store`; the first
 * changes nothing and the second refuses before it counts, so a refusal in either leaves posts and
 * quotas as they were. New articles and edited drafts share this path, differing only in where the
 * post comes from.
 */
import type { ArticleRecord, RecommendedArticle } from '@/services/articles';
import type { InformationDetails } from '@/services/information';
import { type Context, listOf, refuse, type Sent, textOf } from '../core/call';
import type { Records } from '../records';
import { type Information, POST_TYPE, type PostType } from '../records/information';
import { ITEM_TYPE } from '../records/items';
import { AUDIT } from '../records/submission';
import { POPUP } from '../records/tasks';
import type { User } from '../records/users';
import { categoryNameOf } from './catalogue';
import { commentsOn } from './comments';
import { isCollected } from './engagement';
import { itemTypeOf, shareLinkOf } from './items';
import { bindingsOf } from './outsideAccounts';
import { readRelated, splitLabels } from './publications';
import {
  auditStatusOf,
  isGenerating,
  parseAuditStatus,
  removeWork,
  requireChangeable,
  requireCreator,
  submitWork,
} from './review';
import { informationRow } from './rows';
import { rewrite, writeQuiz } from './writingAssistant';

const REWRITE_TIME = 20_000;
const OFFICIAL_ACCOUNT = '11';

/**
 * An unknown id has an empty category name, which is what triggers the refusal.
 */
export const requireCategory = (records: Records, id: string) =>
  categoryNameOf(records.informationCategories, id) ? id : refuse('请选择分类');

/** Every rewarded task adds one use. */
export function quotaOf({ completions }: Records, { userId, hidden }: User, kind: 'published' | 'rewritten') {
  // The bonus is worked out on each call and never written back. It raises both kinds alike: with
  // two rewarded tasks, a stored total of 5 becomes 7 for publishing, and rewriting gains 2 as
  // well.
  const earned = completions.filter(
    (one) => one.userId === userId && one.popupType === POPUP.rewarded,
  ).length;
  return { used: hidden[kind].used, total: hidden[kind].total + earned };
}

export const requireRecommended = ({ recommendedArticles }: Records, id: string) =>
  recommendedArticles.find((one) => one.id === id) ?? refuse('该推荐文章不存在或已下架');

export const recommendedRow = (
  records: Records,
  { labels, ...article }: Records['recommendedArticles'][number],
): RecommendedArticle => ({
  ...article,
  labelName: labels.join(','),
  categoryName: categoryNameOf(records.informationCategories, article.categoryId),
});

/**
 * The content is blank while `isGenerating` holds for the post, although the stored text may
 * already be there. Video fields are added only for the video item type.
 */
export function postDetails(context: Context, post: Information): InformationDetails {
  const { records, now } = context;
  const { informationId, informationType, createTime, offerUserId, categoryId } = post;
  const type = itemTypeOf(post);
  return {
    ...informationRow(records, post),
    informationType,
    createTime,
    offerUserId,
    categoryId,
    categoryName: categoryNameOf(records.informationCategories, categoryId),
    content: isGenerating(post, now) ? '' : post.content,
    isCollect: isCollected(context, type, informationId) ? 1 : 0,
    shareLink: shareLinkOf(context, post),
    ...(type === ITEM_TYPE.video && {
      videoUrl: post.videoUrl,
      commentCount: commentsOn(records, { commentType: type, objId: informationId }).length,
    }),
  };
}

/** A post that `submitWork` has yet to store. */
export const newPost = ({ newId }: Context, { userId }: User, informationType: PostType): Information => ({
  informationId: newId(),
  informationType,
  offerUserId: userId,
  createTime: '',
  watchCount: 0,
  informationName: '',
  content: '',
  picUrlList: null,
  categoryId: '',
  labels: [],
});

const isOn = (flag: unknown) => String(flag) === '1';

/** Checks a record without changing anything, so that a batch is stored whole or not at all. */
function readArticle(records: Records, user: User, sent: Sent<ArticleRecord>) {
  const title = textOf(sent.title);
  const content = textOf(sent.content);
  const covers = listOf(sent.platformPicUrlList).map(textOf);
  const auditStatus = parseAuditStatus(sent.auditStatus);
  // Drafts face fewer checks: the category is verified only when publishing, and the flags for
  // syncing and for a quiz are ignored otherwise.
  const isPublishing = auditStatus === AUDIT.inReview;
  const categoryId = textOf(sent.categoryId);
  const isSynced = isPublishing && isOn(sent.wxPublicChoose);
  const isBound = bindingsOf(records, user).some((one) => one.thirdType === OFFICIAL_ACCOUNT && one.status);

  // Trimming serves only this test. The title is stored as sent, and its surrounding spaces count
  // towards the limit of 50.
  if (!title.trim() || !content.trim()) refuse('请添加标题和正文');
  if (title.length > 50) refuse('标题不能超过50个字');
  // Two covers are refused, as are more than three. None is fine unless the article is synced,
  // which needs at least one.
  if (![0, 1, 3].includes(covers.length)) refuse('封面只能是一张或三张');
  if (isPublishing) requireCategory(records, categoryId);
  if (isSynced && !isBound) refuse('请先绑定公众号');
  if (isSynced && !covers.length) refuse('该平台发表需要添加文章封面');
  return {
    auditStatus,
    isRewrite: isOn(sent.isAiUpdate),
    wantsQuiz: isPublishing && isOn(sent.isAiCreateQuestionTitles),
    submission: { related: readRelated(sent), wxPublicStatus: isSynced ? ('1' as const) : undefined },
    fields: {
      informationName: title,
      content,
      categoryId,
      picUrlList: covers.length ? covers : null,
      labels: splitLabels(sent.labelName, isPublishing),
      isOriginal: isOn(sent.isOriginal) ? '1' : '0',
    } satisfies Partial<Information>,
  };
}

type Checked = ReturnType<typeof readArticle>;

/**
 * Both limits are checked before either counter moves, so a refusal costs nothing. The batch
 * counts as a whole: with a total of 5 and 4 used, two articles to publish are refused together.
 * An article that is both published and rewritten uses one of each.
 */
function spendQuotas(records: Records, user: User, articles: Checked[]) {
  const published = articles.filter(({ auditStatus }) => auditStatus === AUDIT.inReview).length;
  const rewritten = articles.filter(({ isRewrite }) => isRewrite).length;
  const left = (kind: 'published' | 'rewritten') =>
    quotaOf(records, user, kind).total - user.hidden[kind].used;
  if (published > left('published')) refuse('一键发布剩余次数不足！');
  if (rewritten > left('rewritten')) refuse('AI改写剩余次数不足！');
  user.hidden.published.used += published;
  user.hidden.rewritten.used += rewritten;
}

function store(context: Context, post: Information, article: Checked) {
  const { records, now, newId } = context;
  // The rewritten fields come last so that they replace the submitted ones; without a rewrite the
  // last argument is `false`, which `Object.assign` ignores. The post must be filled before
  // `submitWork` and `writeQuiz` receive it.
  Object.assign(post, article.fields, article.isRewrite && rewrite(article.fields));
  const generatedAt = article.isRewrite ? now + REWRITE_TIME : undefined;
  submitWork(context, post, article.auditStatus, { ...article.submission, generatedAt });
  if (article.wantsQuiz) records.questionSets.push(writeQuiz(records, post, newId()));
}

/** A repost names a recommended article and takes its text, labels and category from there. */
function withRecommendedText(records: Records, sent: Sent<ArticleRecord>): Sent<ArticleRecord> {
  if (!sent.informationId) return sent;
  const source = recommendedRow(records, requireRecommended(records, textOf(sent.informationId)));
  // The order of the spreads matters: values from the recommended article override those sent by
  // the client, and `isOriginal` is forced to 0 last. The labels arrive joined by commas and are
  // split again in `readArticle`.
  return { ...sent, ...source, isOriginal: 0 };
}

export function addArticles(context: Context, user: User, list?: Sent<ArticleRecord[]>) {
  const { records } = context;
  requireCreator(user);
  // The whole list is checked before the first article is stored, so one invalid article rejects
  // the batch.
  const articles = listOf(list).map((sent) => readArticle(records, user, withRecommendedText(records, sent)));
  if (!articles.length) refuse('请先选择要发布的文章');
  spendQuotas(records, user, articles);
  for (const article of articles) store(context, newPost(context, user, POST_TYPE.article), article);
}

export function updateDraft(context: Context, user: User, sent: Sent<ArticleRecord>) {
  const { records } = context;
  // Here `informationId` names the user's own draft rather than a recommended article, which is
  // why the text is read exactly as sent.
  const draft = requireChangeable(records, user, 'information', String(sent.informationId));
  if (auditStatusOf(draft) !== AUDIT.draft) refuse('该文章已经发布过了');
  const article = readArticle(records, user, sent);
  // Saving again as a draft uses no publishing quota, but a requested rewrite is still counted.
  spendQuotas(records, user, [article]);
  store(context, draft, article);
}

/** By `typeId`. */
const DRAFT_TABLES = { 1: 'information', 2: 'courses', 3: 'packages' } as const;

export function deleteDrafts(records: Records, user: User, typeId: string, ids: string[]) {
  // The cast only satisfies the compiler: a `typeId` such as '4' gives undefined and is refused
  // below.
  const table = DRAFT_TABLES[Number(typeId) as 1 | 2 | 3];
  if (!table || !ids.length) refuse('请选择');
  // All ids are resolved and checked before the first removal, so one wrong id or published work
  // leaves every draft in place.
  const drafts = ids.map((id) => requireChangeable(records, user, table, id));
  if (drafts.some((work) => auditStatusOf(work) !== AUDIT.draft)) refuse('只能删除草稿');
  for (const draft of drafts) removeWork(records, draft);
}

import type { ArticleRecord, RecommendedArticle } from '@/services/articles';
import type { Category } from '@/services/homePage';
import { type Context, refuse } from '../core/call';
import type { Records } from '../records';
import type { Information } from '../records/information';
import type { User } from '../records/users';
import { bindingsOf } from './outsideAccounts';
import { readRelated } from './publications';
import { auditStatusOf, removeWork, requireChangeable, requireCreator, submitWork } from './review';
import { rewrite, writeQuiz } from './writingAssistant';

const REWRITE_TIME = 20_000;
const OFFICIAL_ACCOUNT = '11';

const flatten = (tree?: Category[] | null): Category[] =>
  tree?.flatMap((one) => [one, ...flatten(one.children)]) ?? [];

/** Empty for an unknown id. */
export const categoryNameOf = (records: Records, id: string) =>
  flatten(records.informationCategories).find(({ categoryId }) => categoryId === id)?.categoryName ?? '';

export const requireCategory = (records: Records, id: string) =>
  categoryNameOf(records, id) ? id : refuse('请选择分类');

/** Every rewarded task adds one use. */
export function quotaOf({ completions }: Records, { userId, hidden }: User, kind: 'published' | 'rewritten') {
  const earned = completions.filter((one) => one.userId === userId && one.popupType === 1).length;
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
  categoryName: categoryNameOf(records, article.categoryId),
});

/** A post that `submitWork` has yet to store. */
export const newPost = ({ newId }: Context, { userId }: User, informationType: '1' | '3'): Information => ({
  ...{ informationId: newId(), informationType, offerUserId: userId, createTime: '', watchCount: 0 },
  ...{ informationName: '', content: '', picUrlList: null, categoryId: '', labels: [] },
});

/** The labels in a list joined by ",". Publishing needs three. */
export function splitLabels(labelName = '', isPublishing = true) {
  const labels = [...new Set(labelName.split(',').filter(Boolean))];
  if (labels.length > 6) refuse('最多添加6个标签');
  return isPublishing && labels.length < 3 ? refuse('最少选择三个标签') : labels;
}

const isOn = (flag?: number) => String(flag) === '1';

/** Checks a record without changing anything, so that a batch is stored whole or not at all. */
function readArticle(records: Records, user: User, sent: ArticleRecord) {
  const { title = '', content = '', platformPicUrlList: covers = [] } = sent;
  const auditStatus = String(sent.auditStatus);
  const isPublishing = auditStatus === '1';
  const categoryId = String(sent.categoryId ?? '');
  const isSynced = isPublishing && isOn(sent.wxPublicChoose);
  const isBound = bindingsOf(records, user).some((one) => one.thirdType === OFFICIAL_ACCOUNT && one.status);

  if (!isPublishing && auditStatus !== '0') refuse('发布状态不正确');
  if (!title.trim() || !content.trim()) refuse('请添加标题和正文');
  if (title.length > 50) refuse('标题不能超过50个字');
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
      ...{ informationName: title, content, categoryId },
      picUrlList: covers.length ? covers : null,
      labels: splitLabels(sent.labelName, isPublishing),
      isOriginal: isOn(sent.isOriginal) ? '1' : '0',
    } satisfies Partial<Information>,
  };
}

type Checked = ReturnType<typeof readArticle>;

function spendQuotas(records: Records, user: User, articles: Checked[]) {
  const published = articles.filter(({ auditStatus }) => auditStatus === '1').length;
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
  Object.assign(post, article.fields, article.isRewrite && rewrite(article.fields));
  const generatedAt = article.isRewrite ? now + REWRITE_TIME : undefined;
  submitWork(context, post, article.auditStatus, { ...article.submission, generatedAt });
  if (article.wantsQuiz) records.questionSets.push(writeQuiz(records, post, newId()));
}

/** A repost names a recommended article and takes its text, labels and category from there. */
function withRecommendedText(records: Records, sent: ArticleRecord): ArticleRecord {
  if (!sent.informationId) return sent;
  const source = recommendedRow(records, requireRecommended(records, String(sent.informationId)));
  return { ...sent, ...source, isOriginal: 0 };
}

export function addArticles(context: Context, user: User, list: ArticleRecord[] = []) {
  const { records } = context;
  requireCreator(user);
  if (!list.length) refuse('请先选择要发布的文章');
  const articles = list.map((sent) => readArticle(records, user, withRecommendedText(records, sent)));
  spendQuotas(records, user, articles);
  for (const article of articles) store(context, newPost(context, user, '1'), article);
}

export function updateDraft(context: Context, user: User, sent: ArticleRecord) {
  const { records } = context;
  const draft = requireChangeable(records, user, 'information', String(sent.informationId));
  if (auditStatusOf(draft) !== '0') refuse('该文章已经发布过了');
  const article = readArticle(records, user, sent);
  spendQuotas(records, user, [article]);
  store(context, draft, article);
}

/** By `typeId`. */
const DRAFT_TABLES = { 1: 'information', 2: 'courses', 3: 'packages' } as const;

export function deleteDrafts(records: Records, user: User, typeId: string, ids: string[]) {
  const table = DRAFT_TABLES[Number(typeId) as 1 | 2 | 3];
  if (!table || !ids.length) refuse('请选择');
  const drafts = ids.map((id) => requireChangeable(records, user, table, id));
  if (drafts.some((work) => auditStatusOf(work) !== '0')) refuse('只能删除草稿');
  for (const draft of drafts) removeWork(records, draft);
}

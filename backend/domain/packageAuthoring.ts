/*
 * Lets creators compose course packages from templates and submit them. There are two ways in: the
 * wizard starts with `startDraft`, changes courses one by one and ends with `saveDraft`, while
 * `saveWholePackage` receives everything at once. Both go through `store`, which checks the result
 * against the template before touching the package. A wizard package lives in `unsavedPackages`
 * until `submitPackage` moves it on, either at its first course or at the final save.
 */
import type {
  ComboDraft,
  ComboEditRecord,
  ComboLaunchRecord,
  ComboPublishRecord,
  ComboTemplate,
  WholeCombo,
} from '@/services/comboDraft';
import { type Context, listOf, refuse, type Sent, textOf } from '../core/call';
import type { Records } from '../records';
import type { Course } from '../records/courses';
import { ITEM_TYPE } from '../records/items';
import type { Package } from '../records/packages';
import type { PackageTemplate } from '../records/packageTemplates';
import { AUDIT, type AuditStatus, type Submission } from '../records/submission';
import type { User } from '../records/users';
import { mostWatchedFirst, newestFirst } from './catalogue';
import { isCollected } from './engagement';
import { requireCourse } from './items';
import { parseAmount } from './ledger';
import { ownedCourseIds } from './ownership';
import { readLabels, readRelated, storedChoices } from './publications';
import { auditStatusOf, parseAuditStatus, requireChangeable, requireCreator, submitWork } from './review';
import { courseRow } from './rows';

export const COURSE_SOURCE = { recommended: '1', bought: '2', collected: '3', own: '4' };

/**
 * `list` is the field that holds courses of this type, and `other` is the one that must not
 * contain the same course.
 */
const COURSE_TYPES = {
  1: { word: '必修', list: 'requiredIds', other: 'electiveIds' },
  2: { word: '选修', list: 'electiveIds', other: 'requiredIds' },
} as const;

export const requireCourseType = (code: string) =>
  code === '1' || code === '2' ? COURSE_TYPES[code] : refuse('课程类型不正确');

const requireTemplate = ({ packageTemplates }: Records, templateId?: string) =>
  packageTemplates.find(({ id }) => id === templateId) ?? refuse('该套餐模板不存在');

/**
 * `electives` is a pair: the first number is the minimum to choose, the second the maximum on
 * offer.
 */
export const templateRow = ({ id, name, price, required, electives }: PackageTemplate): ComboTemplate => ({
  comboTemplateId: id,
  comboTemplateName: name,
  comboTemplatePrice: price / 100,
  requiredCount: required,
  electiveCount: electives[0],
  optionalElectiveCount: electives[1],
});

/**
 * Keeps the order of the ids and refuses if one of the courses can't be found.
 */
export const courseRows = (records: Records, ids: string[]) =>
  ids.map((id) => courseRow(records, requireCourse(records, id)));

/** The public courses that one of the `COURSE_SOURCE`s offers to a creator. */
export function coursesFrom(context: Context, { userId }: User, source: string) {
  const { courses } = context.records;
  if (source === COURSE_SOURCE.own) return newestFirst(courses.filter((one) => one.offerUserId === userId));
  if (source === COURSE_SOURCE.collected)
    return courses.filter((one) => isCollected(context, ITEM_TYPE.course, one.courseId));
  // Recommended courses are also the fallback for an unknown source code.
  if (source !== COURSE_SOURCE.bought) return mostWatchedFirst(courses);
  const owned = ownedCourseIds(context, userId);
  // Starts from the public courses, so an owned course that isn't among them is left out.
  return courses.filter(({ courseId }) => owned.includes(courseId));
}

/**
 * Matches part of the name or of a label, with case respected. Blank words match every course that
 * has been passed in.
 */
export const searchCourses = (courses: Course[], words: string) =>
  courses.filter(({ courseName, labels }) =>
    [courseName, ...labels].some((text) => text.includes(words.trim())),
  );

/** The user's own unsaved, saved or rejected package. One in review can't change, or it would pass unchecked. */
export function requireDraft(records: Records, user: User, comboId: string) {
  const { userId } = requireCreator(user);
  const unsaved = records.unsavedPackages.find(
    (one) => one.comboId === comboId && one.offerUserId === userId,
  );
  // Returned without a look at its audit status, so a package has to leave this list once it is
  // submitted.
  if (unsaved) return unsaved;
  const combo = requireChangeable(records, user, 'packages', comboId);
  const status = auditStatusOf(combo);
  return status === AUDIT.draft || status === AUDIT.rejected ? combo : refuse('已提交审核的套餐不能修改');
}

/**
 * Builds the package without storing it; the caller decides where it goes. The price starts at the
 * template's, which is also the lowest that `check` accepts.
 */
function emptyPackage({ records, newId }: Context, user: User, templateId: string): Package {
  const { userId } = requireCreator(user);
  const { price, electives } = requireTemplate(records, templateId);
  return {
    comboId: newId(),
    templateId,
    comboName: '',
    describes: '',
    labels: [],
    offerUserId: userId,
    picUrlList: [],
    createTime: '',
    isHandpick: '0',
    comboTemplatePrice: price,
    originalPrice: price,
    requiredIds: [],
    electiveIds: [],
    electiveCount: electives[0],
  };
}

const draftRow = (records: Records, combo: Package): ComboDraft & ComboTemplate => ({
  ...templateRow(requireTemplate(records, combo.templateId)),
  comboId: combo.comboId,
  selectedRequiredCount: combo.requiredIds.length,
  selectedElectiveCount: combo.electiveIds.length,
});

export function startDraft(context: Context, user: User, templateId: string) {
  const combo = emptyPackage(context, user, templateId);
  context.records.unsavedPackages.push(combo);
  return draftRow(context.records, combo);
}

/**
 * What the editor needs to reopen a package. The price shown is `comboTemplatePrice`, which
 * `readTexts` sets together with `originalPrice`.
 */
export const editRecord = (records: Records, combo: Package): ComboEditRecord => ({
  ...draftRow(records, combo),
  ...storedChoices(records, combo),
  comboName: combo.comboName,
  describes: combo.describes,
  picUrl: combo.picUrlList[0] ?? null,
  originalPrice: combo.comboTemplatePrice / 100,
});

export function wholePackage(records: Records, combo: Package): WholeCombo {
  const { comboName, describes, picUrlList, requiredIds, electiveIds } = combo;
  return {
    ...templateRow(requireTemplate(records, combo.templateId)),
    comboName,
    describes,
    picUrlList,
    courseList: courseRows(records, [...requiredIds, ...electiveIds]).map((row) => {
      // Required and elective courses are joined in one list, so each row has to say which kind it
      // is.
      const type = requiredIds.includes(row.courseId);
      return { ...row, type, courseType: type ? 1 : 2, isTryAndSee: 0 };
    }),
  };
}

/**
 * Works on a stored package as well as on one that is still being composed, and changes it in
 * place.
 */
export function addCourse(context: Context, combo: Package, courseType: string, courseId: string) {
  const { records } = context;
  const { word, list, other } = requireCourseType(courseType);
  const { required, electives } = requireTemplate(records, combo.templateId);
  // Required courses have a single number, electives are capped at the pair's maximum: with `[2,
  // 4]`, a fifth is refused.
  const limit = list === 'requiredIds' ? required : electives[1];
  requireCourse(records, courseId);
  // Comes before the limit, so adding a course again is harmless even when the list is full.
  if (combo[list].includes(courseId)) return;
  if (combo[other].includes(courseId)) refuse('同一课程不能既是必修又是选修');
  if (combo[list].length >= limit) refuse(`您已选满${limit}节${word}`);
  combo[list].push(courseId);
  // From its first course on, a package that is left in the wizard waits among the drafts.
  if (records.unsavedPackages.includes(combo)) submitPackage(context, combo, AUDIT.draft);
}

/** An empty `courseId` removes every course of the type. */
export function removeCourse(combo: Package, courseType: string, courseId: string) {
  const { list } = requireCourseType(courseType);
  // Puts a new array on the package and leaves its audit status alone.
  combo[list] = courseId ? combo[list].filter((id) => id !== courseId) : [];
}

function submitPackage(
  context: Context,
  combo: Package,
  auditStatus: AuditStatus,
  more?: Partial<Submission>,
) {
  const { records } = context;
  // Otherwise `requireDraft` would still find the package here and allow changes during review.
  // For a package that isn't in the list this does nothing.
  records.unsavedPackages = records.unsavedPackages.filter((one) => one !== combo);
  submitWork(context, combo, auditStatus, more);
}

/** Checks an edited copy against its template; only a draft may lack courses. */
function check(records: Records, combo: Package, auditStatus: AuditStatus) {
  const { price, required, electives } = requireTemplate(records, combo.templateId);

  if (!combo.comboName) refuse('请填写套餐名称');
  if (combo.comboName.length > 15) refuse('套餐名称不能超过15个字');
  if (combo.describes.length > 150) refuse('套餐介绍不能超过150个字');
  if (!combo.picUrlList[0]) refuse('请上传套餐封面');
  if (combo.comboTemplatePrice < price) refuse('售价不得低于模版定价');
  // A draft still needs a name, a cover and a valid price; only the course counts are waived.
  if (auditStatus === AUDIT.draft) return;
  // Required courses must match the template's number exactly. For electives only the minimum is
  // tested here, because `addCourse` has already enforced the maximum.
  if (combo.requiredIds.length !== required) refuse(`请您选择${required}节必修`);
  if (combo.electiveIds.length < electives[0]) refuse(`请选择${electives.join('~')}节选修课程`);
}

function store(
  context: Context,
  combo: Package,
  changes: Partial<Package>,
  auditStatus: AuditStatus,
  more?: Partial<Submission>,
) {
  // Checks a merged copy, so a refusal leaves the real package unchanged.
  check(context.records, { ...combo, ...changes }, auditStatus);
  // Assigns into the same object instead of replacing it, because `submitPackage` finds the
  // unsaved entry by identity.
  submitPackage(context, Object.assign(combo, changes), auditStatus, more);
}

/** People and enterprises pay the same for a creator's package. */
function readTexts(sent: Sent<ComboPublishRecord | ComboLaunchRecord>) {
  const price = parseAmount(String(sent.originalPrice));
  return {
    comboName: textOf(sent.comboName),
    describes: textOf(sent.describes),
    comboTemplatePrice: price,
    originalPrice: price,
  };
}

/** The wizard's last step: the courses are already on the draft. */
export function saveDraft(context: Context, user: User, sent: Sent<ComboPublishRecord>) {
  const combo = requireDraft(context.records, user, String(sent.comboId));
  const auditStatus = parseAuditStatus(sent.auditStatus);
  const labels = readLabels(sent.labelList, auditStatus === AUDIT.inReview);
  // The wizard can't switch templates, since the courses were added under the limits of the first
  // one.
  if (String(sent.comboTemplateId) !== combo.templateId) refuse('套餐模板不正确');

  const changes = { ...readTexts(sent), labels, picUrlList: [textOf(sent.picUrl)] };
  store(context, combo, changes, auditStatus, { related: readRelated(sent) });
}

/** Stores a package that comes with its courses: a new one, or the one with `comboId`. */
export function saveWholePackage(
  context: Context,
  user: User,
  sent: Sent<ComboLaunchRecord>,
  comboId?: string,
) {
  const { records } = context;
  const stored = comboId === undefined ? undefined : requireDraft(records, user, comboId);
  // A scratch package, even when an existing one is edited. Running the sent courses through
  // `addCourse` applies the limits and the ban on double use before the stored package is touched.
  const composed = emptyPackage(context, user, String(sent.comboTemplateId));
  for (const { courseType, courseId } of listOf(sent.courseList))
    addCourse(context, composed, String(courseType), String(courseId));
  const { templateId, requiredIds, electiveIds, electiveCount } = composed;
  const changes = {
    ...readTexts(sent),
    templateId,
    requiredIds,
    electiveIds,
    electiveCount,
    picUrlList: listOf(sent.picUrlList).map(textOf),
  };
  // An existing package receives the changes and keeps its own id, and the scratch one is dropped.
  // A new package is the scratch one itself.
  store(context, stored ?? composed, changes, parseAuditStatus(sent.auditStatus));
}

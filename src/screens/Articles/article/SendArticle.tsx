/*
 * Collects cover, category, labels and switches for a finished text, then publishes it or stores
 * it as a draft. On each render the current choices are put together into `draft`; `publish` adds
 * the review fields to it after `isReady` has passed, while `save` sends it as it is. When the
 * quota is spent, the quota's dialog leads to the question about saving a draft, and a successful
 * save leads on to the tasks.
 */
import { useRef, useState } from 'react';
import type { Code } from '@/base/codes';
import { ExpiredPage } from '@/components/ExpiredPage';
import { SwitchRow } from '@/components/forms/Switch';
import { AuditStatus } from '@/components/publications/audit';
import { submittedWork } from '@/components/publications/kinds';
import { CreatorsOnly } from '@/components/publishing/CreatorsOnly';
import { FormSection } from '@/components/publishing/fields';
import { Screen } from '@/components/Screen';
import { postUpdateArticle } from '@/services/information';
import { toast } from '@/shell/feedback';
import { go, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { sendOnce } from '@/shell/sendOnce';
import { useSubmit } from '@/shell/useSubmit';
import { Form } from '../editor/Form';
import { addArticles } from '../publishing/addArticles';
import { articleRecord } from '../publishing/articleRecord';
import { CoverField, useCoverUpload } from '../publishing/CoverField';
import { coverList, coversOf } from '../publishing/covers';
import { CoverNeededModal, SaveDraftModal } from '../publishing/dialogs';
import { forReview, RELOAD_LISTS } from '../publishing/forReview';
import { OfficialAccountField, useOfficialAccount } from '../publishing/officialAccount';
import { PublishBar } from '../publishing/PublishBar';
import { openTasks, TasksLink } from '../publishing/TasksLink';
import { useArticleChoices } from '../publishing/useArticleChoices';
import { usePublishQuota } from '../publishing/usePublishQuota';

function Settings() {
  const { title, content, img, source, id = '' } = useParams<'SendArticle'>();
  // The first picture of the text, if there is one, is already filled in as the cover.
  const [covers, setCovers] = useState(coversOf(img ? [img] : []));
  const [category, setCategory] = useState({ categoryId: '' as Code, categoryName: '' });
  const [wantsQuiz, setWantsQuiz] = useState(false);
  const choices = useArticleChoices(title, content);
  const upload = useCoverUpload();
  const officialAccount = useOfficialAccount();
  const saveQuestion = useRef<Dialog>(null);
  const coverNeeded = useRef<Dialog>(null);
  // Runs when the user wants to earn more quota. The question comes first because going to the
  // tasks leaves this article behind.
  const quota = usePublishQuota(() => saveQuestion.current?.show());
  const submit = useSubmit();

  // There are three cases: nothing while a slot of the chosen layout is empty, an empty list for
  // an article without cover, or the addresses. `isReady` tells the first two apart, whereas a
  // draft stores an empty list for both.
  const coverUrls = coverList(covers);
  const draft = articleRecord({
    title,
    content,
    ...choices.sent,
    ...category,
    platformPicUrlList: coverUrls ?? [],
    userIP: '',
  });

  /** Reports the first thing that is missing. */
  const isReady = ({ needsCover = false } = {}) => {
    // No toast is needed, as a spent quota brings up its own dialog. This comes first, so nobody
    // fills in the rest only to be turned away at the end.
    if (!quota.allows(1)) return false;
    if (choices.problem) toast(choices.problem);
    else if (!coverUrls) toast('请添加封面');
    else if (needsCover && !coverUrls.length) coverNeeded.current?.show();
    else if (!category.categoryId) toast('请选择分类');
    else return true;
    return false;
  };

  const publish = () => {
    // An article may go without a cover unless it is also sent to the official account. The
    // preview uses the same checks without that demand.
    if (!isReady({ needsCover: officialAccount.isOn })) return;
    // `Number` turns the switches into 1 or 0. Spreading `draft` first lets the review status
    // replace the one it may carry.
    const record = {
      ...draft,
      auditStatus: AuditStatus.inReview,
      wxPublicChoose: Number(officialAccount.isOn),
      isAiCreateQuestionTitles: Number(wantsQuiz),
    };
    // Only a draft is replaced: the editor also opens other people's articles.
    const send = () =>
      source === '草稿箱'
        ? sendOnce(postUpdateArticle, { ...record, informationId: id }, submittedWork('article', id))
        : addArticles(title, record);
    // Names the two pages to close after publishing, so the user returns to whatever was open
    // before the editor, for instance the drafts box.
    void submit(send, forReview('SendArticle', 'EditArticle'));
  };

  // Skips `isReady` on purpose: a draft may lack labels, cover and category, and must be storable
  // when the quota is spent.
  const save = () =>
    void submit(() => addArticles(title, draft), {
      spinner: true,
      done: '保存成功',
      ...RELOAD_LISTS,
      onSuccessIfMounted: () => {
        // The question is dismissed before the tasks open, so it doesn't stay in front of them.
        // After a refusal it remains, and saving can be tried again.
        saveQuestion.current?.dismiss();
        openTasks();
      },
    });

  return (
    <Screen>
      <Form>
        <CoverField value={covers} onChange={setCovers} upload={upload} />
        <FormSection
          required
          heading="类别"
          hint="请选择合适的类别"
          action={category.categoryName || '选择分类'}
          onAction={() => go.open('ArticleCategary', { callBack: setCategory })}
        />
        {choices.fields}
        <SwitchRow label="智能生成相关互动题目" isOn={wantsQuiz} onChange={setWantsQuiz} />
        <OfficialAccountField {...officialAccount} />
      </Form>
      <PublishBar
        label={quota.label}
        onPublish={publish}
        onPreview={() => isReady() && go.open('Preview', { title, content })}
      >
        <TasksLink />
      </PublishBar>
      {choices.sheets}
      {upload.dialogs}
      {quota.dialog}
      <SaveDraftModal ref={saveQuestion} onSave={save} />
      <CoverNeededModal ref={coverNeeded} />
    </Screen>
  );
}

/** The publishing settings of an article that the editor hands over. */
export default function SendArticle() {
  // `Settings` is mounted only with both texts present, so its hooks can rely on them.
  const { title, content } = useParams<'SendArticle'>();
  return <CreatorsOnly title="">{title && content ? <Settings /> : <ExpiredPage />}</CreatorsOnly>;
}

/*
 * Edits the title and body of an article and either saves them as a draft or hands them to
 * SendArticle. The route decides where the text starts: empty, or loaded by id and mounted only
 * once it has arrived. From then on `writing` holds the current text; leaving, saving and going on
 * all consult it. Pictures are uploaded first and then inserted by address.
 */
import { useRef } from 'react';
import { Keyboard } from 'react-native';
import type { Code } from '@/base/codes';
import { BarLink } from '@/components/BarLink';
import { type Editor, RichEditor, type Tool } from '@/components/editor/RichEditor';
import { STILL_UPLOADING, usePictureUpload } from '@/components/pictures/usePictureUpload';
import { CreatorsOnly } from '@/components/publishing/CreatorsOnly';
import { useSaveQuestion } from '@/components/publishing/useSaveQuestion';
import { Screen } from '@/components/Screen';
import { getInformationDetails, getRecommendPublishDetail } from '@/services/information';
import type { Answer } from '@/services/request';
import { toast } from '@/shell/feedback';
import { go, useParams } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';
import { decodeEntities, firstPicture, isBlankHtml } from '../editor/html';
import { TitleInput } from '../editor/LimitedInput';
import { NO_WRITING, useWriting, type Writing } from '../editor/useWriting';
import { WhenLoaded } from '../editor/WhenLoaded';
import { addArticles } from '../publishing/addArticles';
import { articleRecord } from '../publishing/articleRecord';
import { PICTURE_PURPOSE } from '../publishing/CoverField';
import { DRAFT_QUESTION } from '../publishing/dialogs';
import { RELOAD_LISTS } from '../publishing/forReview';

const TOOLS: Tool[] = [
  'picture',
  'bold',
  'italic',
  'underline',
  'justifyLeft',
  'justifyCenter',
  'justifyRight',
  'keyboard',
];
const INCOMPLETE = '请添加标题和正文';
const PICTURE = { style: 'background: white;margin-bottom: 10px;', after: '<br/>&nbsp;' };

function ArticleEditor({ initial }: { initial: Writing }) {
  const { id, source } = useParams<'EditArticle'>();
  const editor = useRef<Editor>(null);
  // A body like `<div><br></div>` has markup but nothing to read. `isBlankHtml` makes it count as
  // empty, so `isComplete` stays false.
  const writing = useWriting(initial, isBlankHtml);
  const pictures = usePictureUpload({ purpose: PICTURE_PURPOSE, quality: 0.6 });
  const submit = useSubmit();

  // `Keyboard.dismiss` doesn't reach into the editor's page.
  const stopTyping = () => {
    editor.current?.blur();
    Keyboard.dismiss();
  };
  // `saveDraft` needs the `leave` returned here, and this call needs `saveDraft`. That works
  // because a function declaration is hoisted, and `leave` is read only after a save has
  // succeeded.
  const { leave, question } = useSaveQuestion(writing.isStarted, {
    ...DRAFT_QUESTION,
    onAsk: stopTyping,
    onSave: (dismiss) => saveDraft(dismiss),
  });
  // The question is closed only if something is missing, so that the user can complete the text.
  // Otherwise it stays open during the request, and after a refusal 保存 can be pressed again.
  function saveDraft(keepWriting: () => void) {
    if (!writing.isComplete) {
      keepWriting();
      return toast(INCOMPLETE);
    }
    // The route's id isn't part of the record, so a draft saved from a recommended article is
    // stored as a new one.
    const text = writing.read();
    const draft = articleRecord({
      ...text,
      labelName: '',
      templateType: 0,
      platformPicUrlList: [],
      userIP: '',
    });
    void submit(() => addArticles(text.title, draft), {
      spinner: true,
      done: '保存成功',
      ...RELOAD_LISTS,
      onSuccessIfMounted: () => leave(),
    });
  }

  // Moves on only with a complete text and no picture still uploading, since an unfinished picture
  // wouldn't be in `content` yet. The first picture becomes the suggested cover, while `source`
  // and `id` pass through for SendArticle to choose between replacing and adding.
  const next = () => {
    const { title, content } = writing.read();
    stopTyping();
    if (!writing.isComplete) toast(INCOMPLETE);
    else if (pictures.uploading) toast(STILL_UPLOADING);
    else go.open('SendArticle', { title, content, img: firstPicture(content), source, id });
  };
  const insertPicture = () => {
    stopTyping();
    // The address arrives after the upload, when the editor may already be gone, hence the
    // optional call.
    pictures.pick((address) => editor.current?.insertPicture({ ...PICTURE, address }));
  };

  return (
    <Screen rightElement={<BarLink title="下一步" onPress={next} />}>
      <TitleInput initial={initial.title} limit={50} onChange={(title) => writing.change({ title })} />
      <RichEditor
        ref={editor}
        initialHtml={initial.content}
        placeholder="请输入正文，不超过3000个文字！"
        tools={TOOLS}
        onPicture={insertPicture}
        onChange={(content) => writing.change({ content })}
      />
      {question}
      {pictures.dialogs}
    </Screen>
  );
}

type Stored = Partial<Record<'informationName' | 'title' | 'content', string | null>>;

function StoredArticle({ id, isRecommended }: { id: Code; isRecommended: boolean }) {
  // The two services name the title differently, so `informationName` is tried before `title`,
  // both in the check and in the text. The title goes into a plain input and has its entities
  // decoded, turning `&amp;` into `&`; the body stays HTML for the editor.
  const load = (): Promise<Answer<Stored>> =>
    isRecommended ? getRecommendPublishDetail(id) : getInformationDetails(id);
  return (
    <WhenLoaded
      answer={useAnswer(load, { key: id, requires: (stored) => stored.informationName ?? stored.title })}
    >
      {({ informationName, title, content }) => (
        <ArticleEditor
          initial={{ title: decodeEntities(informationName ?? title ?? ''), content: content ?? '' }}
        />
      )}
    </WhenLoaded>
  );
}

/** Writes a new article, or starts from a draft, a published article or a recommended one. */
export default function EditArticle() {
  // An id without a type loads a recommended article: only '普通' selects the user-facing details
  // service. Without an id the editor starts empty.
  const { id, type } = useParams<'EditArticle'>();
  return (
    <CreatorsOnly title="">
      {id ? (
        <StoredArticle id={id} isRecommended={type !== '普通'} />
      ) : (
        <ArticleEditor initial={NO_WRITING} />
      )}
    </CreatorsOnly>
  );
}

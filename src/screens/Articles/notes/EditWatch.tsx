/*
 * Lets a creator change the text and category of an existing post and send it for review again.
 * The post is loaded as plain text, edited in `PostEditor`, and turned back into html on
 * publishing. Paragraphs become line breaks on the way: `<p>一</p><p>二</p>` is edited as two lines
 * and sent as `<p>一<br>二</p>`.
 */
import { useState } from 'react';
import { emit } from '@/base/events';
import { colors } from '@/base/theme';
import { ValueRow } from '@/components/forms/rows';
import { AuditStatus } from '@/components/publications/audit';
import { CreatorsOnly } from '@/components/publishing/CreatorsOnly';
import { Screen } from '@/components/Screen';
import type { WatchCategory } from '@/services/articles';
import { type InformationDetails, postInformationUpdate } from '@/services/information';
import { toast } from '@/shell/feedback';
import { go, useClose, useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useSubmit } from '@/shell/useSubmit';
import { textToHtml } from '../editor/html';
import { useWriting, type Writing } from '../editor/useWriting';
import { PublishBar } from '../publishing/PublishBar';
import { LoadedPost } from './LoadedPost';
import { NoteFields } from './NoteFields';

const TITLE = '我的笔记';

/**
 * Text and category are copied into state on mounting, so this may only be rendered with a loaded
 * post.
 */
function PostEditor({ text, post }: { text: Writing; post: InformationDetails }) {
  const writing = useWriting(text);
  const [category, setCategory] = useState<WatchCategory>({
    id: post.categoryId ?? '',
    categoryName: post.categoryName ?? '',
  });
  const submit = useSubmit();
  const close = useClose();

  const publish = () => {
    const { title, content } = writing.read();
    // Blanks alone count as empty, but the text itself is sent untrimmed. The first problem found
    // is the one shown.
    if (!title.trim()) return toast('请输入标题');
    if (!content.trim()) return toast('请输入内容');
    const body = {
      auditStatus: AuditStatus.inReview,
      categoryId: category.id,
      categoryName: category.categoryName,
      content: textToHtml(content),
      informationId: post.informationId,
      informationName: title,
    };
    void submit(() => postInformationUpdate(body), {
      spinner: true,
      done: '发布成功，请等待审核',
      // Tells the listeners that the post has changed, even if this screen is gone by then.
      onSuccess: () => emit('ChangeRefresh'),
      // The update may have arrived although its answer didn't, so the lists have to refresh here
      // too.
      onUnknownOutcome: () => emit('ChangeRefresh'),
      onSuccessIfMounted: close,
    });
  };
  // The empty id makes the category screen hand its choice back instead of publishing. The check
  // on `chosen` keeps the present category if the callback runs without one.
  const chooseCategory = () =>
    go.open('FocusCategory', { id: '', callBack: (chosen) => chosen && setCategory(chosen) });

  return (
    <Screen title={TITLE}>
      <NoteFields writing={writing}>
        <ValueRow label="看点分类" onPress={chooseCategory}>
          <Text style={{ color: colors.blue }}>{category.categoryName}</Text>
        </ValueRow>
      </NoteFields>
      <PublishBar label="发布" onPublish={publish} />
    </Screen>
  );
}

/** Corrects a rejected Watch post and submits it again. */
export default function EditWatch() {
  const { id } = useParams<'EditWatch'>();
  return (
    <CreatorsOnly title={TITLE}>
      <LoadedPost id={id} title={TITLE}>
        {(text, post) => <PostEditor text={text} post={post} />}
      </LoadedPost>
    </CreatorsOnly>
  );
}

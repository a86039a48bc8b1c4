/*
 * Collects what an article needs beyond the note's text, then previews it or posts it for review.
 * Title, content and id arrive as route params and aren't edited here. The course comes from the
 * note or from the picker sheet, and `useArticleChoices` supplies the other fields, their sheets,
 * the first problem to report and the values to send.
 */
import { useRef, useState } from 'react';
import { ExpiredPage } from '@/components/ExpiredPage';
import { postedNote } from '@/components/publications/kinds';
import { CreatorsOnly } from '@/components/publishing/CreatorsOnly';
import { ChosenItem, FormSection } from '@/components/publishing/fields';
import { PICKER_OPTIONS } from '@/components/publishing/sheets';
import { Screen } from '@/components/Screen';
import { postNoteToInfor } from '@/services/goodsNote';
import type { RelatedItem } from '@/services/publication';
import { toast } from '@/shell/feedback';
import { go, useParams } from '@/shell/go';
import { type Dialog, dialog } from '@/shell/Overlay';
import { sendOnce } from '@/shell/sendOnce';
import { useSubmit } from '@/shell/useSubmit';
import { Form } from '../editor/Form';
import { textToHtml } from '../editor/html';
import { forReview } from '../publishing/forReview';
import { PublishBar } from '../publishing/PublishBar';
import { useArticleChoices } from '../publishing/useArticleChoices';
import type { CourseSheetProps } from './CourseSheet';

const CoursePickerModal = dialog<CourseSheetProps>(() => import('./CourseSheet'), PICKER_OPTIONS);

function Settings() {
  const { title, content, id, goodsId, goodsName = '' } = useParams<'MineRelatedCourses'>();
  // Used only when the note has no course of its own; an empty `goodsId` counts as none.
  const [picked, setPicked] = useState<RelatedItem>();
  const choices = useArticleChoices(title, content);
  const courseSheet = useRef<Dialog>(null);
  const submit = useSubmit();
  // The course that a note belongs to can't be changed.
  const course = goodsId ? { id: goodsId, name: goodsName } : picked;

  // Guards both buttons. A lacking course is reported before a problem in the other fields, and
  // `action` receives a course that is surely defined.
  const whenReady = (action: (linked: RelatedItem) => void) => {
    if (!course) toast('请先关联课程');
    else if (choices.problem) toast(choices.problem);
    else action(course);
  };
  // The preview gets html, made by the same function that the Watch editor uses for publishing.
  const preview = () => go.open('Preview', { title, content: textToHtml(content) });
  const publish = (linked: RelatedItem) => {
    // Later entries win: a `courseId` or `id` within `choices.sent` would replace the ones before
    // it, while `isOriginal` is 1 in any case.
    const body = { courseId: linked.id, id, ...choices.sent, isOriginal: 1 };
    void submit(
      () => sendOnce(postNoteToInfor, body, postedNote),
      forReview('MineRelatedCourses', 'SendEditNote', 'EditNote'),
    );
  };

  return (
    <Screen>
      <Form>
        <FormSection
          required
          heading="关联课程"
          action={goodsId ? '' : '+添加课程'}
          onAction={() => courseSheet.current?.show()}
        >
          {course && <ChosenItem item={course} onRemove={goodsId ? undefined : () => setPicked(undefined)} />}
        </FormSection>
        {choices.fields}
      </Form>
      <PublishBar label="发布" onPreview={() => whenReady(preview)} onPublish={() => whenReady(publish)} />
      {choices.sheets}
      <CoursePickerModal ref={courseSheet} value={picked} onChange={setPicked} />
    </Screen>
  );
}

/** Publishes a saved note as an article about a course. */
export default function MineRelatedCourses() {
  // The editor passes its text on as it stands, so a note with a title but no content ends at the
  // expired page.
  const { id, title, content } = useParams<'MineRelatedCourses'>();
  return <CreatorsOnly title="">{id && title && content ? <Settings /> : <ExpiredPage />}</CreatorsOnly>;
}

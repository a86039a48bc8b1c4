/*
 * Draws the course form shared by the two older release screens, which set its limits, hints and
 * tile size through props. The fields live in `useCourseForm`, and the uploads, the category
 * drop-down and the inputs all write to them through `change`. Categories are chosen in a panel on
 * this same screen instead of on a route of their own, so the form measures the category row and
 * places the panel itself. After publishing, it always goes on to the quiz editor.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { CategoryColumns } from '@/components/categories/CategoryColumns';
import { BottomBar } from '@/components/forms/BottomBar';
import { ValueRow } from '@/components/forms/rows';
import { PictureTile } from '@/components/pictures/PictureTile';
import { COVER_SIZE, usePictureUpload } from '@/components/pictures/usePictureUpload';
import { FormSection } from '@/components/publishing/fields';
import { useSaveQuestion } from '@/components/publishing/useSaveQuestion';
import type { CourseDetail } from '@/services/course';
import { getApiThreeSubsetList } from '@/services/homePage';
import { Answered } from '@/shell/Answered';
import { useAnswer } from '@/shell/useAnswer';
import { IntroField, NameField, PublishFoot, TypeChoices } from './parts';
import { toQuizEditor, useCourseForm } from './useCourseForm';
import { useVideoUpload } from './useVideoUpload';

interface Props {
  stored?: CourseDetail;
  /**
   * Left out, the name field gets no limit.
   */
  nameLimit?: number;
  /**
   * Unlike the name's limit, this one has to be given.
   */
  introLimit: number;
  coverHint: string;
  videoHint: string;
  /** Its picture boxes are as wide as the form. */
  wide?: boolean;
  /** Offers to save a draft on leaving, and tells the lists about what it sends. */
  hasDrafts?: boolean;
  /** Ends the row "课程类型". */
  originLink?: ReactNode;
}

/** The course form without labels and related items. */
export function OlderCourseForm({ stored, hasDrafts = false, ...props }: Props) {
  // With `Number`, the codes of the type choices are stored as numbers, where the newer form
  // stores strings.
  const form = useCourseForm({ stored, toCode: Number, reloadsLists: hasDrafts });
  const { fields, change } = form;
  // Requested as soon as the form mounts, not when the drop-down first opens.
  const categories = useAnswer(() => getApiThreeSubsetList(''));
  // Wraps the row to be measured. The wrapper sets `collapsable` to false because Android may
  // otherwise flatten a view that only groups its children, which leaves nothing to measure.
  const categoryRow = useRef<View>(null);
  // Also turns scrolling off while the panel is open, so that the row can't move away from the
  // position measured for it.
  const [isChoosing, setChoosing] = useState(false);
  const [dropDownTop, setDropDownTop] = useState(0);
  const upload = useVideoUpload({ blocking: true, onUploaded: change });
  const cover = usePictureUpload({ crop: COVER_SIZE });
  // An upload at 0 percent counts as running too, hence the comparison with undefined.
  const isUploading = upload.percent !== undefined || cover.uploading > 0;
  // Without drafts the condition is false whatever has been typed or is uploading. With them,
  // either content or a running upload is enough.
  const { leave, question } = useSaveQuestion(hasDrafts && (form.hasContent || isUploading), {
    // The spinner of a running upload would cover the question.
    onAsk: upload.unblock,
    onSave: (_, close) => form.send('保存', close),
  });

  // Measures on every toggle, because the row may have been scrolled since the last one. The
  // result arrives in a callback: a row at y 200 with a height of 50 sets the top to 250.
  const toggleDropDown = () => {
    Keyboard.dismiss();
    categoryRow.current?.measureInWindow((_x, y, _width, height) => setDropDownTop(y + height));
    setChoosing(!isChoosing);
  };
  const tile = props.wide ? styles.wideTile : styles.tile;

  // Publishing asks for an introduction on top of `isComplete`, a condition the newer form doesn't
  // add. The drop-down comes after the scroll view and the bottom bar, so it is drawn over them.
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" scrollEnabled={!isChoosing}>
        <NameField form={form} placeholder="请输入课程名称" limit={props.nameLimit} />
        <View ref={categoryRow} collapsable={false}>
          <ValueRow label="课程分类" value={fields.categoryName} onPress={toggleDropDown} />
        </View>
        <FormSection heading="上传封面">
          <PictureTile
            label="课程封面"
            hint={props.coverHint}
            url={fields.picUrlList[0]}
            busy={cover.uploading > 0}
            style={tile}
            onPress={() => cover.pick((url) => change({ picUrlList: [url] }), 'cover')}
          />
        </FormSection>
        <FormSection heading="上传课程">
          <PictureTile
            label="课程视频"
            hint={props.videoHint}
            url={fields.videoPicUrl}
            busy={upload.percent !== undefined}
            style={tile}
            onPress={upload.pick}
          />
        </FormSection>
        <IntroField form={form} limit={props.introLimit} />
        <TypeChoices form={form}>{props.originLink}</TypeChoices>
      </ScrollView>
      <BottomBar>
        <PublishFoot
          form={form}
          title="确认发布"
          enabled={form.isComplete && !!fields.describes}
          onPress={() => form.send('发布', (courseId) => leave(toQuizEditor(courseId)))}
        />
      </BottomBar>
      {/* Hidden instead of unmounted, so that it reopens as it was left. */}
      <View style={[styles.dropDown, { top: dropDownTop }, !isChoosing && styles.hidden]}>
        <View style={styles.panel}>
          <Answered answer={categories}>
            {(tree) => (
              <CategoryColumns
                marksLast
                tree={tree}
                onChoose={(category) => {
                  // The category's own keys are merged into the fields, which updates the name
                  // shown in the row.
                  change(category);
                  // Only hides the panel; the columns stay mounted and keep their state.
                  setChoosing(false);
                }}
              />
            )}
          </Answered>
        </View>
      </View>
      {cover.dialogs}
      {question}
    </>
  );
}

const styles = StyleSheet.create({
  tile: { width: px2dp(160), height: px2dp(90), marginBottom: 15 },
  wideTile: { aspectRatio: 16 / 9, marginBottom: 15 },
  dropDown: { ...layout.cover, backgroundColor: Theme.black30 },
  panel: { height: Theme.screenHeight / 2, maxHeight: '100%', backgroundColor: colors.white },
  hidden: { display: 'none' },
});

/*
 * Lets a creator publish a course, or continue a stored one, with video, cover, labels, related
 * items and an optional quiz. `CourseLoader` supplies the stored course, and `Form` combines
 * several hooks around the fields of `useCourseForm`: uploads and the category screen write into
 * them through `change`. Saving and publishing both pass through the local `send`, which checks
 * the labels and adds what the form's own fields don't hold. The hooks also return elements, such
 * as sheets, dialogs and the save question, which have to be rendered for them to appear.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { layout, px2dp, Theme } from '@/base/theme';
import { SwitchRow } from '@/components/forms/Switch';
import { PictureTile } from '@/components/pictures/PictureTile';
import { COVER_SIZE, usePictureUpload } from '@/components/pictures/usePictureUpload';
import { FormSection } from '@/components/publishing/fields';
import { labelProblem, selectedLabels } from '@/components/publishing/labels';
import { relatedIds } from '@/components/publishing/related';
import { useChoices } from '@/components/publishing/useChoices';
import { useSaveQuestion } from '@/components/publishing/useSaveQuestion';
import type { Video } from '@/platform/mediaPicker';
import type { CourseDetail } from '@/services/course';
import { toast } from '@/shell/feedback';
import { go, useParams } from '@/shell/go';
import { CourseLoader, IntroField, NameField, PublishFoot, TypeChoices } from './parts';
import { ProgressRing } from './ProgressRing';
import { toQuizEditor, useCourseForm } from './useCourseForm';
import { useVideoUpload } from './useVideoUpload';

function Form({ stored, video }: { stored?: CourseDetail; video?: Video }) {
  // The type choices pass their codes through `toCode`, so this form stores the charge type 2 as
  // "2", where the older form stores a number.
  const form = useCourseForm({ stored, toCode: String });
  const { fields, change } = form;
  // Labels and related items live here and not in `fields`, which is why `send` has to add them.
  // The title and text are passed in afresh on each render.
  const choices = useChoices({
    stored,
    heading: '课程标签',
    title: fields.courseName,
    text: fields.describes,
  });
  // Decides both the publish button's title and where publishing leads. It is not part of what is
  // sent.
  const [withQuiz, setWithQuiz] = useState(true);
  // Starts with the video that the route brought along, if there is one, and writes the result
  // into the form's fields.
  const upload = useVideoUpload({ first: video, onUploaded: change });
  const cover = usePictureUpload({ purpose: '用于更换您的视频封面', crop: COVER_SIZE });

  // Has the same signature as `form.send` and stands in for it. A label problem ends it with a
  // toast before anything is sent, for saving as well as for publishing.
  const send: typeof form.send = (verb, onSent) => {
    const problem = labelProblem(choices.labels);
    if (problem) return toast(problem);
    return form.send(verb, onSent, {
      labelList: selectedLabels(choices.labels),
      ...relatedIds(choices.related, { dropUnderDefault: true }),
    });
  };
  // `percent` is undefined when no video upload runs, and 0 is an upload that has just begun, so a
  // truthiness test would miss the start.
  const isUploading = upload.percent !== undefined || cover.uploading > 0;
  // A running upload counts as something to lose even while the fields are still empty.
  const { leave, question } = useSaveQuestion(form.hasContent || isUploading, {
    onSave: (_, close) => send('保存', close),
  });
  // Leaves only once the course has been sent, because the quiz editor needs the id that comes
  // back. Without a quiz, `leave` gets no destination.
  const publish = () => send('发布', (courseId) => leave(withQuiz ? toQuizEditor(courseId) : undefined));

  // The video tile follows `percent`: undefined shows no overlay, 0 shows the dark overlay with
  // the tile busy, and from 1 on the ring replaces the busy state. The overlay is translucent once
  // there is a picture beneath it.
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled">
        <View style={styles.tiles}>
          <PictureTile
            label="上传课程视频"
            url={fields.videoPicUrl}
            busy={upload.percent === 0}
            style={styles.tile}
            onPress={upload.pick}
          >
            {upload.percent !== undefined && (
              <View
                style={[
                  layout.cover,
                  layout.centred,
                  { backgroundColor: fields.videoPicUrl ? Theme.black56 : Theme.black },
                ]}
              >
                {upload.percent > 0 && <ProgressRing percent={upload.percent} />}
              </View>
            )}
          </PictureTile>
          <PictureTile
            label="上传课程封面"
            url={fields.picUrlList[0]}
            busy={cover.uploading > 0}
            style={styles.tile}
            onPress={() => cover.pick((url) => change({ picUrlList: [url] }), 'cover')}
          >
            {fields.picUrlList.length > 0 && (
              <Image source={images.creation.cover_badge} style={styles.badge} />
            )}
          </PictureTile>
        </View>
        <NameField form={form} placeholder="课程名称（必填）" limit={50} />
        <IntroField form={form} limit={150} counted />
        <FormSection
          heading="课程分类"
          hint="请选择合适的分类"
          action={fields.categoryName || '选择分类'}
          onAction={() => go.push('CourseCategary', { callBack: change })}
        />
        {choices.fields}
        <TypeChoices form={form} />
        <SwitchRow label="是否创建测试题" isOn={withQuiz} onChange={setWithQuiz} />
        <View style={styles.foot}>
          <PublishFoot
            form={form}
            title={withQuiz ? '下一步' : '确认发布'}
            enabled={form.isComplete && choices.labels.selected.length > 0 && upload.percent === undefined}
            onPress={publish}
          />
        </View>
      </ScrollView>
      {choices.sheets}
      {cover.dialogs}
      {question}
    </>
  );
}

export default function NewReleaseCourse() {
  const { courseId, video } = useParams<'NewReleaseCourse'>();
  // The route's video is passed on only for a new course and only if it has a path; a stored
  // course takes precedence over it.
  return (
    <CourseLoader courseId={courseId}>
      {(stored) => <Form stored={stored} video={stored || !video?.path ? undefined : video} />}
    </CourseLoader>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: 10, paddingHorizontal: px2dp(15), paddingTop: 10 },
  tile: { flex: 1, height: px2dp(93) },
  badge: { position: 'absolute', top: 0, left: 0, width: 24, height: 20 },
  foot: {
    flexDirection: 'row',
    paddingTop: 24,
    paddingHorizontal: px2dp(15),
    paddingBottom: 12 + Theme.bottomBarHeight,
  },
});

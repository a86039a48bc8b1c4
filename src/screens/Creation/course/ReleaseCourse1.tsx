/*
 * Opens the older course form with drafts, wide tiles and a link that explains what counts as
 * original. The explanation is loaded next to the form, and its dialog sits outside
 * `CourseLoader`, so it doesn't depend on the course having loaded. The link is built here and
 * handed down to end the row of the origin choice.
 */
import { useRef } from 'react';
import { Image, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { notice } from '@/components/dialogs/notices/notices';
import { getSysIntro } from '@/services/basics';
import { useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { errorOf, useAnswer } from '@/shell/useAnswer';
import { OlderCourseForm } from './OlderCourseForm';
import { CourseLoader } from './parts';

const ORIGINAL_RULES = 5;

/**
 * An empty text is turned into undefined, so the notice is then given no text at all.
 */
const OriginalModal = notice<{ text?: string }>({ fadeOut: 170 }, ({ text, dismiss }) => ({
  closable: true,
  title: '原创说明',
  text: text || undefined,
  buttons: [{ label: '知道了', press: dismiss }],
}));

export default function ReleaseCourse1() {
  const { courseId } = useParams<'ReleaseCourse1'>();
  // Loaded with the screen and not on the first tap. If there is no content, the dialog shows the
  // request's error in its place.
  const rules = useAnswer(() => getSysIntro(ORIGINAL_RULES));
  // Connects the link inside the form with the dialog rendered beside it.
  const explanation = useRef<Dialog>(null);
  const link = (
    <Touch style={layout.row} onPress={() => explanation.current?.show()}>
      <Image source={images.base.wenhao} style={styles.icon} />
      <Text style={styles.link}>原创说明</Text>
    </Touch>
  );
  return (
    <>
      <CourseLoader courseId={courseId}>
        {(stored) => (
          <OlderCourseForm
            wide
            hasDrafts
            stored={stored}
            nameLimit={50}
            introLimit={100}
            coverHint="支持jpg/gif/png格式， 尺寸为16:9横版图片，不超过2M"
            videoHint="视频大小不超过500M，尺寸为16:9的横版视频，时长不超过10分钟"
            originLink={link}
          />
        )}
      </CourseLoader>
      <OriginalModal ref={explanation} text={rules.value?.content ?? errorOf(rules)} />
    </>
  );
}

const styles = StyleSheet.create({
  icon: { width: 14, height: 14, marginRight: 2 },
  link: { fontSize: 12, color: colors.blue },
});

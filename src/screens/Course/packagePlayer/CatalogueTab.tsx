/*
 * Lists the courses of a package in two sections, with one row per course. The rows keep no state:
 * the current course and the medium come down from the parent, and taps go back up through the
 * callbacks, so a choice shows here only after the parent has changed its own state. An expired
 * course stays in the list, but is dimmed and can't be played or shared.
 */
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import type { Medium } from '@/components/player/useMedia';
import type { CatalogueItem, PackageCatalogue } from '@/services/combo';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { hasExpired } from './playList';

const { icon_play, icon_pause, icon_pause_no, icon_audio_s, icon_audio_n, icon_audio_no, icon_share_video } =
  images.video;

interface RowProps {
  currentId?: Code;
  /**
   * Affects the icons of the current row alone.
   */
  medium: Medium;
  /**
   * The medium is part of the choice: a tap on the name asks for the video, even while audio is
   * the current medium.
   */
  onChoose: (item: CatalogueItem, medium: Medium) => void;
  onShare: (item: CatalogueItem) => void;
  /**
   * Takes no item, because the explanation is the same for whichever row asks for it.
   */
  onExplainTerm: () => void;
}

/**
 * Without onPress it only shows its state, as for a course that has no audio. The fixed width
 * keeps the icons of different rows in line, which is also why an empty view of the same style
 * stands in for a missing share button.
 */
const RowButton = (props: { label: string; icon: ImageSourcePropType; onPress?: () => void }) => (
  <Touch aria-label={props.label} style={styles.button} onPress={props.onPress}>
    <Image source={props.icon} style={styles.icon} />
  </Touch>
);

function Row({
  item,
  currentId,
  medium,
  onChoose,
  onShare,
  onExplainTerm,
}: RowProps & { item: CatalogueItem }) {
  const { courseName, videoUrl, audioUrl, onlineStatus, overdueTime } = item;
  // Rows are compared by course id alone, so a course that is in both lists is marked as current
  // in both sections.
  const isCurrent = sameCode(item.courseId, currentId);
  // An isOverdue of 0 is what counts as expired, so the field can't be tested as a plain truthy
  // flag.
  const isExpired = hasExpired(item);
  // With video as the medium, the current row shows icon_play and icon_audio_n; after a switch to
  // audio it shows icon_pause and icon_audio_s. Other rows keep icon_pause and icon_audio_n, so
  // icon_pause doesn't mean that a course was paused halfway.
  const videoIcon = isCurrent && medium === 'video' ? icon_play : icon_pause;
  const audioIcon = isCurrent && medium === 'audio' ? icon_audio_s : icon_audio_n;
  return (
    <View style={[styles.item, isExpired && styles.expired]}>
      <View style={layout.row}>
        <View style={styles.marker}>
          {isCurrent && <Image aria-label="当前课程" source={images.home.icon_play} style={styles.small} />}
        </View>
        <Touch
          aria-selected={isCurrent}
          style={styles.nameArea}
          onPress={isExpired ? undefined : () => onChoose(item, 'video')}
        >
          <Text numberOfLines={1} style={[styles.name, isCurrent && styles.current]}>
            {courseName}
          </Text>
        </Touch>
        {!isExpired && (
          <>
            <RowButton
              label={`视频：${courseName ?? ''}`}
              icon={videoUrl ? videoIcon : icon_pause_no}
              onPress={() => onChoose(item, 'video')}
            />
            {audioUrl ? (
              <RowButton
                label={`音频：${courseName ?? ''}`}
                icon={audioIcon}
                onPress={() => onChoose(item, 'audio')}
              />
            ) : (
              <RowButton label="暂无音频" icon={icon_audio_no} />
            )}
            {sameCode(onlineStatus, 1) ? (
              <RowButton
                label={`分享：${courseName ?? ''}`}
                icon={icon_share_video}
                onPress={() => onShare(item)}
              />
            ) : (
              <View style={styles.button} />
            )}
          </>
        )}
      </View>
      {sameCode(onlineStatus, 0) && (
        <Touch style={styles.term} onPress={onExplainTerm}>
          <Text style={styles.note}>
            {overdueTime} {isExpired ? '已到期' : '到期'}
          </Text>
          <Image source={images.base.zhuyishixiang} style={styles.small} />
        </Touch>
      )}
    </View>
  );
}

/** The required and the elective courses of the package. */
export function CatalogueTab({ catalogue, ...rowProps }: RowProps & { catalogue: PackageCatalogue }) {
  // A missing list counts as empty, and its heading then still appears with a count of 0. Row keys
  // need to be unique only within a section, so one course may be in both.
  const sections = [
    { title: '必修', items: catalogue.requiredList ?? [] },
    { title: '选修', items: catalogue.electiveList ?? [] },
  ];
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {sections.map(({ title, items }) => (
        <View key={title}>
          <Text role="heading" style={styles.head}>
            {title}
            <Text style={styles.note}>（{items.length}节）</Text>
          </Text>
          {items.map((item) => (
            <Row key={item.courseId} item={item} {...rowProps} />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The negative top margin of term pulls the date up by 12 into the row, which is 52 high, and its
 * left margin of 22 equals the marker's width, so that the date starts under the course name.
 * Change these values together.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 15 + Theme.bottomBarHeight },
  head: { ...Theme.Semibold, margin: 15, marginBottom: 4, fontSize: 16, color: colors.title },
  item: { marginLeft: 15, paddingRight: 6, borderBottomWidth: 1, borderBottomColor: colors.line },
  expired: { opacity: 0.5 },
  marker: { width: 22 },
  nameArea: { flex: 1, justifyContent: 'center', height: 52 },
  name: { fontSize: 15 },
  current: { ...Theme.Medium, color: colors.deepBlue },
  button: { ...layout.centred, width: 38, height: 52 },
  icon: { width: 20, height: 20 },
  small: { width: 14, height: 14 },
  term: { ...layout.row, alignSelf: 'flex-start', gap: 4, marginTop: -12, marginLeft: 22, paddingBottom: 12 },
  note: { ...Theme.Regular, fontSize: 12, color: colors.secondary },
});

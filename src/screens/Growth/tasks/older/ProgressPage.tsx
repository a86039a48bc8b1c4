import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { IconButton } from '@/components/IconButton';
import { Picture } from '@/components/Picture';
import { PicturePage } from '@/components/PicturePage';
import { Button } from '@/shell/Button';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

const HEADER_HEIGHT = 136;
const MARGIN = px2dp(20);
const TRACK_WIDTH = Theme.screenWidth - 2 * MARGIN;
const PERCENT_WIDTH = 56;
/** Where the percentage would reach the edge of the screen. */
const FURTHEST = TRACK_WIDTH + MARGIN - PERCENT_WIDTH / 2;

/** The distance of the card from the top of the screen. */
export const CARD_TOP = Theme.statusBarHeight + 44 + HEADER_HEIGHT;

interface Props {
  /** In percent: the label, and how far the bar is filled. */
  percent: number;
  filled: number;
  summary: string;
  onRules: () => void;
  onAdopt: () => void;
  onRecords: () => void;
  dialogs: ReactNode;
  /** The card's content. */
  children: ReactNode;
}

/** The frame of the two older task screens: overall progress above a card. */
export function ProgressPage({
  percent,
  filled,
  summary,
  onRules,
  onAdopt,
  onRecords,
  dialogs,
  children,
}: Props) {
  const width = (TRACK_WIDTH * Math.min(filled, 100)) / 100;
  return (
    <PicturePage
      title="我的任务"
      picture={images.base.task_bg}
      height={CARD_TOP + 16}
      right={<IconButton icon={images.my.icon_guize} label="任务规则" onPress={onRules} />}
      footer={dialogs}
    >
      <View style={styles.header}>
        <View style={layout.row}>
          <Text style={styles.heading}>任务总进度</Text>
          <Button
            title="领取任务"
            size="small"
            color={colors.white}
            titleStyle={styles.adopt}
            onPress={onAdopt}
          />
          <Touch hitSlop={10} style={styles.records} onPress={onRecords}>
            <Text style={styles.text}>任务记录</Text>
          </Touch>
        </View>
        <Text style={[styles.text, styles.percent, { marginLeft: Math.min(width || 20, FURTHEST) }]}>
          {percent}%
        </Text>
        <View style={styles.track}>
          <Image source={images.my.selete_progress} resizeMode="stretch" style={[styles.fill, { width }]} />
          <Image source={images.my.yellow_radius} style={styles.knob} />
        </View>
        <Text style={styles.text}>{summary}</Text>
      </View>
      <ScrollView style={styles.card} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </PicturePage>
  );
}

export const CardTitle = ({ title, children }: { title?: string; children?: ReactNode }) => (
  <View style={styles.titleLine}>
    <Text numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

interface TaskLineProps {
  task: { picUrl: string; taskName: string };
  /** Above the name. */
  reward?: string;
  /** At the right. */
  children: ReactNode;
}

export const TaskLine = ({ task, reward, children }: TaskLineProps) => (
  <View style={styles.task}>
    <Picture url={task.picUrl} style={styles.icon} />
    <View style={layout.fill}>
      {!!reward && <Text style={styles.reward}>{reward}</Text>}
      <Text style={styles.name}>{task.taskName}</Text>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  header: { height: HEADER_HEIGHT, paddingTop: 8, paddingHorizontal: MARGIN },
  heading: { ...Theme.Semibold, marginRight: 10, fontSize: 18, color: colors.white },
  adopt: { color: colors.deepBlue },
  records: { marginLeft: 'auto' },
  text: { fontSize: 13, lineHeight: 18, color: colors.white },
  percent: {
    ...Theme.Semibold,
    left: -PERCENT_WIDTH / 2,
    width: PERCENT_WIDTH,
    marginTop: 14,
    textAlign: 'center',
  },
  track: {
    ...layout.row,
    height: 7,
    marginTop: 6,
    marginBottom: 14,
    borderRadius: 4,
    backgroundColor: 'rgba(255,255,255,0.45)',
  },
  fill: { height: 7, borderRadius: 4 },
  knob: { width: 16, height: 16, marginHorizontal: -8 },
  card: {
    marginHorizontal: px2dp(10),
    marginBottom: Theme.bottomBarHeight + 10,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  content: { flexGrow: 1, paddingHorizontal: px2dp(10), paddingVertical: 8 },
  titleLine: { ...layout.row, gap: 10, height: px2dp(28), marginBottom: 4 },
  title: { ...Theme.Semibold, flex: 1, fontSize: 16, color: colors.title },
  task: { ...layout.row, gap: 12, minHeight: 68, borderBottomWidth: 1, borderBottomColor: colors.line },
  icon: { width: 42, height: 42, borderRadius: 21 },
  reward: { ...Theme.Semibold, fontSize: 16, color: colors.money },
  name: { fontSize: 14, color: colors.text },
});

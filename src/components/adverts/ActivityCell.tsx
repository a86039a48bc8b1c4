/*
 * Draws one activity as a card with a cover, a title, the number of participants and a live
 * countdown. `Countdown` works out status and remaining time from the item and the current time at
 * each render, so it keeps no counter that could drift. When the status moves forward it calls
 * `reload`, which lets the owner fetch a fresh item. Taps go to `detailBtn`, except on a withdrawn
 * activity, which only shows a toast.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { Picture } from '@/components/Picture';
import { toast } from '@/shell/feedback';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useNow } from '@/shell/useNow';
import { activityState, STATUS, type Status, type TimedActivity, transTime } from './activities';

interface CountdownProps {
  item: TimedActivity;
  /** Called when the activity begins and when it ends. */
  reload?: (item: TimedActivity, status: Status) => void;
}

function Countdown({ item, reload }: CountdownProps) {
  const { status, seconds } = activityState(item, useNow());
  // The last status seen. It starts at the first one, so mounting reports nothing, and the `key`
  // on `Countdown` gives a different activity a fresh start.
  const known = useRef(status);
  // Reads the latest `item` and `reload`, so the effect can depend on the status alone.
  const notify = useEffectEvent(() => reload?.(item, status));
  useEffect(() => {
    // Statuses are ordered numbers, so a rise such as 0 to 1 or 1 to 2 is progress worth
    // reporting. A drop, for example after fresh data moved the start, is recorded silently.
    if (status > known.current) notify();
    known.current = status;
  }, [status]);

  if (status === STATUS.ended) return <Text style={styles.line}>活动已结束</Text>;
  if (status === STATUS.withdrawn) return <Text style={styles.line}>活动已下架</Text>;
  // Only upcoming and running are left here, so a false value means the activity has yet to begin.
  const isRunning = status === STATUS.running;
  return (
    <Text style={[styles.line, isRunning ? styles.running : styles.coming]}>
      {isRunning ? '距活动结束时还有 ' : '距活动开始时还有 '}
      {transTime(seconds)}
    </Text>
  );
}

interface Props extends CountdownProps {
  detailBtn: (item: TimedActivity) => void;
  /** "推荐" selects the flat style used among recommendations. */
  source?: '推荐';
}

export function ActivityCell({ item, reload, detailBtn, source }: Props) {
  // Tests the same condition as `activityState`, so the faded card and the 活动已下架 line appear
  // together.
  const isWithdrawn = sameCode(item.status, STATUS.withdrawn);
  // A missing count becomes 0, and the comparison below then hides the label instead of printing a
  // bare 0.
  const joined = Number(item.joinUserNum ?? 0);
  const isFlat = source === '推荐';
  return (
    <View style={[styles.cell, isFlat && styles.white]}>
      <Touch
        noFeedback
        style={[styles.card, isWithdrawn && styles.faint]}
        onPress={() => (isWithdrawn ? toast('活动已下架') : detailBtn(item))}
      >
        <Picture url={item.activCover} style={[styles.cover, isFlat && styles.round]}>
          {sameCode(item.isJoin, 1) && (
            <View style={styles.joined}>
              <Text style={styles.joinedText}>已参加</Text>
            </View>
          )}
        </Picture>
        <View style={[styles.body, !isFlat && styles.inset]}>
          <View style={layout.row}>
            {sameCode(item.isHot, 1) && <Image source={images.base.icon_hot} style={styles.hot} />}
            <Text numberOfLines={1} style={styles.title}>
              {item.activTheme}
            </Text>
            {joined > 0 && <Text style={styles.count}>{joined}人参与</Text>}
          </View>
          <Countdown key={item.id} item={item} reload={reload} />
        </View>
      </Touch>
    </View>
  );
}

/**
 * The cover takes 110 of the card's 173, leaving 63 for the title and countdown. The width leaves
 * 15 on either side of the centred card.
 */
const styles = StyleSheet.create({
  cell: { alignItems: 'center', paddingBottom: 15, backgroundColor: colors.ground },
  white: { backgroundColor: colors.white },
  card: { width: Theme.screenWidth - 30, height: 173, borderRadius: 6, backgroundColor: colors.white },
  faint: { opacity: 0.5 },
  cover: { height: 110, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  round: { borderBottomLeftRadius: 6, borderBottomRightRadius: 6 },
  joined: { ...layout.centred, width: 62, height: 24, backgroundColor: 'rgba(0,0,0,0.68)' },
  joinedText: { fontSize: 12, color: colors.white },
  body: { flex: 1, justifyContent: 'center', gap: 4 },
  inset: { paddingHorizontal: 10 },
  hot: { width: 23, height: 23 },
  title: { ...Theme.Semibold, flex: 1, fontSize: 16, lineHeight: 23, color: colors.title },
  count: { marginLeft: 10, fontSize: 10, color: colors.secondary },
  line: { fontSize: 12, lineHeight: 17, color: colors.secondary },
  coming: { color: colors.deepBlue },
  running: { color: colors.alarm },
});

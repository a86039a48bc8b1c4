/*
 * Draws one group as a row with its members, its state or remaining time, and a button where the
 * group can still take someone. The countdown drives the row: when it reaches zero on an
 * incomplete group, onEnd is called after a second so that the owner can reload the list. Members
 * is also used on its own, at a larger size, by the card of a new group.
 */
import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { Avatar } from '@/components/Avatar';
import type { GroupMember } from '@/services/activity';
import { Button } from '@/shell/Button';
import { Text } from '@/shell/Text';
import { useCountdown } from '@/shell/useNow';
import { clockParts } from './clock';
import { GROUP_STATUS, type TimedGroup } from './groups';

/** The founder, and the second member or an empty seat. A negative `gap` overlaps them. */
export function Members({
  members,
  size,
  gap,
}: {
  /**
   * Null or missing gives the founder an avatar without a URL and the second place an empty seat.
   */
  members?: GroupMember[] | null;
  size: number;
  gap: number;
}) {
  // Members after the second are ignored.
  const [first, second] = members ?? [];
  return (
    <View style={layout.row}>
      <Avatar url={first?.headUrl} size={size} />
      <View style={[styles.second, { marginLeft: gap }]}>
        {second ? (
          <Avatar url={second.headUrl} size={size} />
        ) : (
          <Image source={images.shop.group_seat} style={{ width: size, height: size }} />
        )}
      </View>
    </View>
  );
}

interface Props {
  /**
   * endsAt has to be on this device's clock already, which is what useGroups provides.
   */
  group: TimedGroup;
  /** "去拼团" for other people's groups, "去邀请" for the user's own. */
  button: '去拼团' | '去邀请';
  onPress: (group: TimedGroup) => void;
  /** The group's time has run out. */
  onEnd: () => void;
}

/**
 * An open group has no entry, and the missing text makes the row show the lacking members and the
 * countdown instead.
 */
const STATE_TEXTS: Record<string, string> = {
  [GROUP_STATUS.beingJoined]: '拼团中',
  [GROUP_STATUS.complete]: '拼团成功',
};

export function GroupRow({ group, button, onPress, onEnd }: Props) {
  const { userList, status, surplusPeopleNum } = group;
  const seconds = useCountdown(group.endsAt);
  // A complete group keeps its row quiet after its time is up, since its end needs no reload.
  const hasExpired = seconds === 0 && !sameCode(status, GROUP_STATUS.complete);
  // Lets the timer call the latest onEnd without making it a dependency. The owners pass a
  // function that may be new on each render, which would otherwise restart the timer again and
  // again.
  const end = useEffectEvent(onEnd);
  // Once per group, even if the server goes on listing it.
  useEffect(() => {
    // Waits a second before reporting the end, which leaves the server time to close the group
    // when the two clocks differ slightly.
    const timer = hasExpired ? setTimeout(() => end(), 1000) : undefined;
    // A row that unmounts within that second doesn't report. Clearing undefined does nothing.
    return () => clearTimeout(timer);
  }, [hasExpired]);

  const stateText = STATE_TEXTS[status];
  // The user's own group can be shared while it is open. For others' groups the seats decide: at 0
  // lacking members the button goes, whatever the status.
  const hasButton =
    button === '去邀请' ? sameCode(status, GROUP_STATUS.open) : !sameCode(surplusPeopleNum, 0);
  return (
    <View style={styles.row}>
      <Members members={userList} size={36} gap={-12} />
      <View style={layout.fill}>
        <Text numberOfLines={1} style={styles.names}>
          {userList
            ?.slice(0, 2)
            .map(({ userNic }) => userNic)
            .join('、')}
        </Text>
        {stateText ? (
          <Text style={[styles.state, styles.accent]}>{stateText}</Text>
        ) : (
          <Text style={styles.state}>
            还差<Text style={[styles.state, styles.accent]}>{surplusPeopleNum}</Text>人 剩余
            {clockParts(seconds).join(':')}
          </Text>
        )}
      </View>
      {hasButton && (
        <Button title={button} size="small" color={colors.money} onPress={() => onPress(group)} />
      )}
    </View>
  );
}

/**
 * The white border round the second member separates the two avatars where a negative gap overlaps
 * them: at size 36 and gap -12, the second starts 24 from the left.
 */
const styles = StyleSheet.create({
  row: { ...layout.row, gap: 10, height: 60 },
  second: { borderWidth: 2, borderColor: colors.white, borderRadius: 999 },
  names: { marginBottom: 3, fontSize: 14, color: colors.title },
  state: { fontSize: 12, fontVariant: ['tabular-nums'], color: colors.secondary },
  accent: { color: colors.money },
});

/*
 * Shows a newly founded group with a running countdown, the number of members still needed, their
 * avatars and a button to invite. The group arrives as the dialog argument and isn't fetched
 * again, so the card changes with the clock alone. Inviting hands the group's id to onInvite and
 * leaves the card open.
 */
import { Fragment } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { CloseIcon } from '@/components/dialogs/CloseIcon';
import type { GroupDetails } from '@/services/activity';
import { Button } from '@/shell/Button';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { useCountdown } from '@/shell/useNow';
import { clockParts } from './clock';
import { Members } from './GroupRow';
import type { MyGroupsProps } from './GroupSheet';

/**
 * endsAt must already be in milliseconds of this device's clock, as localTime gives it, because
 * the countdown runs on local time. The id is added so that the card can hand it to onInvite.
 */
export type FoundedGroup = GroupDetails & { collageGroupId: Code; endsAt: number };

/**
 * onInvite is taken from MyGroupsProps so that one callback fits both this card and the sheet of
 * the user's groups.
 */
type Props = Pick<MyGroupsProps, 'onInvite'> & Shown<[FoundedGroup]>;

/** The group that the user has just paid for, while it still lacks members. */
export default function GroupCard({ args: [group], onInvite, dismiss }: Props) {
  // Drives the re-rendering of the card. At zero the text below shows 0 members lacking, whatever
  // surplusPeopleNum says, since the group can't be filled any more.
  const seconds = useCountdown(group.endsAt);
  // The order is hours, minutes, seconds, and the boxes below read it by index, so both lists must
  // keep that order. For 93725 seconds the parts are 26, 02 and 05.
  const parts = clockParts(seconds);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Image source={images.shop.group_ornament} style={styles.ornament} />
        <Text style={styles.title}>拼团剩余时间</Text>
        <Image source={images.shop.group_ornament} style={[styles.ornament, styles.mirrored]} />
      </View>
      <View style={styles.row}>
        {['hours', 'minutes', 'seconds'].map((unit, index) => (
          <Fragment key={unit}>
            {index > 0 && <Text style={styles.accent}>:</Text>}
            <View style={styles.box}>
              <Text style={styles.digits}>{parts[index]}</Text>
            </View>
          </Fragment>
        ))}
      </View>
      <Text style={styles.text}>
        <Text style={styles.accent}>2</Text>人成团，还剩
        <Text style={styles.accent}>{seconds ? group.surplusPeopleNum : 0}</Text>人
      </Text>
      <Members members={group.list} size={52} gap={16} />
      <Button
        title="邀请好友参团"
        color={colors.money}
        style={styles.button}
        onPress={() => onInvite(group.collageGroupId)}
      />
      <CloseIcon onPress={dismiss} />
    </View>
  );
}

/**
 * The digits are tabular and their boxes have a minimum width, so the row doesn't shift as the
 * seconds change. Three-digit hours can still widen a box.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 18,
    width: 290,
    padding: 24,
    paddingTop: 34,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  row: { ...layout.row, gap: 8 },
  ornament: { width: 32, height: 10 },
  mirrored: { transform: [{ scaleX: -1 }] },
  title: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  box: { ...layout.centred, minWidth: 36, height: 36, borderRadius: 6, backgroundColor: colors.money },
  digits: { ...Theme.Semibold, fontSize: 18, fontVariant: ['tabular-nums'], color: colors.white },
  text: { fontSize: 14 },
  accent: { ...Theme.Semibold, fontSize: 16, color: colors.money },
  button: { alignSelf: 'stretch' },
});

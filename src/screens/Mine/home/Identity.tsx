/*
 * Shows who is signed in at the top of the personal page: avatar, name, medal and a sign-in
 * button, or an invitation to log in. Each value is read through its own useUser call, and userId
 * decides between the signed-in and signed-out forms. StatusChip is added for signed-in users
 * other than visitors, and leads to real-name verification and to the medals.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { Avatar } from '@/components/Avatar';
import { openRealName, realNameLabel, realNameState } from '@/components/realName';
import { track } from '@/platform/analytics';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { usePresence } from '@/shell/usePresence';
import { useUser } from '@/shell/user';
import { openEntry } from './entries';

export function Identity() {
  const userId = useUser('userId');
  const nickname = useUser('nickname');
  const headUrl = useUser('headUrl');
  const medalUrl = useUser('medalUrl');
  // The level is compared as text, so a numeric 6 would not match. A visitor has a userId and
  // still sees the daily sign-in button, but not the chip.
  const isVisitor = useUser('userLevel') === '6';
  // One handler serves the avatar, the name and the login text. It also runs without a userId, so
  // it goes through openEntry with membersOnly instead of opening the route directly.
  const openHomepage = () =>
    openEntry({ to: { route: 'UserInformation', params: { userId } }, membersOnly: true });
  // The name falls back with || rather than ??, so an empty nickname also reads "匿名用户"; with no
  // userId the line reads "个人中心" whatever the nickname.
  return (
    <View style={styles.row}>
      <Touch aria-label="头像" style={styles.avatar} onPress={openHomepage}>
        <Avatar url={headUrl} size={64} />
      </Touch>
      <View style={layout.fill}>
        <Touch style={styles.nameLine} onPress={openHomepage}>
          <Text numberOfLines={1} style={styles.name}>
            {userId ? nickname || '匿名用户' : '个人中心'}
          </Text>
          {!!medalUrl && <Avatar url={medalUrl} size={18} />}
        </Touch>
        <View style={styles.secondLine}>
          {!userId && (
            <Touch onPress={openHomepage}>
              <Text>登录/注册</Text>
            </Touch>
          )}
          {!!userId && !isVisitor && <StatusChip />}
        </View>
      </View>
      {!!userId && (
        <Touch style={styles.signIn} onPress={() => go.open('Signin')}>
          <Image source={images.mine.sign_in} style={styles.icon} />
          <Text style={styles.signInText}>签到</Text>
        </Touch>
      )}
    </View>
  );
}

function StatusChip() {
  const status = useUser('attestationStatus');
  // An empty or absent count is shown as 0, so the label reads "勋章0枚".
  const medalCount = useUser('medalCnt') || '0';
  const { isFocused } = usePresence();
  // True from the tap until openRealName settles; it disables and fades that half of the chip, so
  // a second tap cannot start the flow twice. The medal half stays usable.
  const [isOpening, setOpening] = useState(false);
  // Affects the look alone: the icon is faint until the user is verified, but the press works in
  // each state.
  const isVerified = realNameState(status) === 'verified';
  const pressRealName = () => {
    track('mycenter_realname');
    setOpening(true);
    // Passes the function, not its current result, so that focus can be checked later, when the
    // user may have moved to another screen.
    void openRealName(isFocused).then(() => setOpening(false));
  };
  return (
    <View style={styles.chip}>
      <Touch
        disabled={isOpening}
        style={[styles.half, isOpening && styles.faint]}
        hitSlop={6}
        onPress={pressRealName}
      >
        <Image source={images.mine.chip_real_name} style={[styles.icon, !isVerified && styles.faint]} />
        <Text style={styles.chipText}>{realNameLabel(status)}</Text>
      </Touch>
      <View style={styles.rule} />
      <Touch style={styles.half} hitSlop={6} onPress={() => go.open('MyMedal')}>
        <Image source={images.mine.chip_medal} style={styles.icon} />
        <Text style={styles.chipText}>{`勋章${medalCount}枚`}</Text>
      </Touch>
    </View>
  );
}

/**
 * Some sizes depend on each other. The avatar's 64 plus 2 of padding on each side makes 68, and
 * the radius of 34 turns that into a circle. The sign-in button is rounded on the left alone
 * because the row has no right padding and the button meets the screen's edge. Each half of the
 * chip is 24 high, and its hitSlop of 6 widens the touch height to 36.
 */
const styles = StyleSheet.create({
  row: { ...layout.row, gap: 10, paddingLeft: 15 },
  avatar: { padding: 2, borderRadius: 34, backgroundColor: colors.white },
  nameLine: { ...layout.row, gap: 6 },
  name: { ...Theme.Semibold, flexShrink: 1, fontSize: 20, lineHeight: 28, color: colors.title },
  secondLine: { ...layout.row, height: 24, marginTop: 6 },
  chip: { ...layout.row, borderRadius: 12, backgroundColor: '#FFFFFFCC' },
  half: { ...layout.row, gap: 2, height: 24, paddingHorizontal: 7 },
  rule: { width: 1, height: 10, backgroundColor: colors.disabled },
  icon: { width: 16, height: 16 },
  faint: { opacity: 0.4 },
  chipText: { fontSize: 11 },
  signIn: {
    ...layout.row,
    gap: 3,
    height: 32,
    paddingHorizontal: 10,
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
    backgroundColor: colors.deepBlue,
  },
  signInText: { ...Theme.Medium, fontSize: 13, color: colors.white },
});

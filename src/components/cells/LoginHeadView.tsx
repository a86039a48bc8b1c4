/*
 * A dark page header with the current user's name and avatar, real-name state and count of sign-in
 * days. The values come from separate `useUser` calls instead of props. Pressing the person or the
 * day count opens a page through a handler wrapped in `tracked`, while the real-name chip leaves
 * the action to the parent's `realNameBtn`.
 */
import { StyleSheet, View } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Avatar } from '@/components/Avatar';
import { realNameLabel } from '@/components/realName';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { tracked } from '@/shell/tracked';
import { useUser } from '@/shell/user';

/** The signed-in user, as a page header. */
export function LoginHeadView({ realNameBtn }: { realNameBtn?: () => void }) {
  // An empty name is replaced as well as a missing one, because the fallback uses `||`.
  const nickname = useUser('nickname');
  const headUrl = useUser('headUrl');
  const days = useUser('signInCount');
  // The hook call sits inside the argument but still has to run on every render, like the three
  // above.
  const state = realNameLabel(useUser('attestationStatus'));
  return (
    <View style={styles.head}>
      <Touch
        style={[layout.row, styles.person]}
        onPress={tracked('mycenter_data', () => go.open('Personal'))}
      >
        <Text numberOfLines={1} style={styles.name}>
          {nickname || '匿名用户'}
        </Text>
        <Avatar url={headUrl} size={px2dp(60)} />
      </Touch>
      <Touch style={styles.chip} onPress={() => realNameBtn?.()}>
        <Text style={styles.white}>{state}</Text>
      </Touch>
      <Touch style={styles.days} onPress={tracked('mycenter_sign', () => go.open('Signin'))}>
        <Text style={styles.count}>{days || 0}</Text>
        <Text style={styles.white}>连续签到</Text>
      </Touch>
    </View>
  );
}

/**
 * The height is fixed and includes the top padding, so a taller status bar takes its room from the
 * gap above the day count, which its auto margin pushes to the bottom.
 */
const styles = StyleSheet.create({
  head: {
    height: px2dp(296),
    paddingTop: Theme.statusBarHeight + px2dp(44),
    paddingHorizontal: px2dp(20),
    backgroundColor: '#454545',
  },
  person: { justifyContent: 'space-between', gap: 15 },
  name: { ...Theme.Semibold, flex: 1, fontSize: 22, color: colors.white },
  chip: {
    alignSelf: 'flex-start',
    marginTop: 6,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 12,
  },
  white: { fontSize: 12, color: colors.white },
  days: { alignItems: 'center', alignSelf: 'flex-start', marginTop: 'auto', paddingVertical: 15 },
  count: { ...Theme.Semibold, fontSize: 22, color: colors.white },
});

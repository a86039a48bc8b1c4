/*
 * Draws one sign-in award as a card with its cover, the streak it takes and its name, and opens
 * the award's content when pressed. It holds no state: the calling screen decides whether the
 * award counts as received.
 */
import { ImageBackground, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Cover } from '@/components/Cover';
import type { SignInAward } from '@/services/signIn';
import { openContent } from '@/shell/content';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

interface Props {
  award: SignInAward;
  /**
   * Adds the 已领取 stamp. The sign-in page derives it from `isHave`, while the list of received
   * awards sets it for every card.
   */
  received: boolean;
  showCount?: boolean;
}

export function AwardCard({ award, received, showCount }: Props) {
  // Type 1 is a course and any other type is treated as a package. The kind picks the page to open
  // and also the cover's mark, which only packages carry.
  const kind = sameCode(award.objType, 1) ? 'course' : 'package';
  return (
    <Touch style={styles.card} onPress={() => openContent(kind, award.objId)}>
      <Cover url={award.objUrl} mark={kind === 'package' && kind} style={styles.cover} />
      <View style={styles.texts}>
        <Text style={styles.streak}>连续签到{award.signInCount}天</Text>
        <View style={layout.row}>
          <Text numberOfLines={1} style={styles.name}>
            {award.objName}
          </Text>
          {showCount && <Text style={[styles.name, styles.count]}> × 1</Text>}
        </View>
      </View>
      {received && (
        <ImageBackground source={images.base.yilingqu} style={styles.stamp}>
          <Text style={styles.stampText}>已领取</Text>
        </ImageBackground>
      )}
    </Touch>
  );
}

/**
 * `name` may shrink and is cut to one line, while `count` may not, so a long name loses its end
 * and the "× 1" stays whole.
 */
const styles = StyleSheet.create({
  card: {
    ...layout.row,
    gap: 10,
    marginHorizontal: px2dp(15),
    marginTop: 10,
    padding: 10,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  cover: { width: px2dp(104), height: px2dp(62) },
  texts: { flex: 1, gap: 6 },
  streak: { ...Theme.Semibold, fontSize: 15, color: colors.title },
  name: { flexShrink: 1, fontSize: 13, color: colors.secondary },
  count: { flexShrink: 0 },
  stamp: { ...layout.centred, width: 54, height: 54, transform: [{ rotate: '-16deg' }] },
  stampText: { ...Theme.Semibold, fontSize: 11, color: '#FF9130' },
});

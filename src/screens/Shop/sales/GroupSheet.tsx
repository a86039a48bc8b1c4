/*
 * Holds the bottom sheet for lists of groups and a version that loads the user's own groups into
 * it. GroupSheet merely frames and scrolls the children it is given. MyGroupsSheet fetches when it
 * is mounted, waits through Answered, and then shows rows for inviting or a picture for an empty
 * list.
 */
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { TitledSheet } from '@/components/dialogs/FormSheet';
import { getMyCollageGroups } from '@/services/activity';
import { Answered } from '@/shell/Answered';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { GroupRow } from './GroupRow';
import { useGroups } from './groups';

export interface GroupSheetProps {
  title: string;
  /**
   * The caller builds the rows, so their loading, presses and ends stay with the caller.
   */
  children: ReactNode;
}

export const GroupSheet = ({ title, children, dismiss }: GroupSheetProps & Shown) => (
  <TitledSheet title={title} dismiss={dismiss} style={styles.sheet}>
    <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
  </TitledSheet>
);

export interface MyGroupsProps {
  activGoodsId: Code;
  /**
   * Gets just the id; the sheet doesn't dismiss itself, so closing it is up to the owner.
   */
  onInvite: (collageGroupId: Code) => void;
}

/**
 * What remains in `shown` carries dismiss on to GroupSheet. The title is set after the spread, so
 * it can't be replaced from outside.
 */
export function MyGroupsSheet({ activGoodsId, onInvite, ...shown }: MyGroupsProps & Shown) {
  // Shared by every row's onEnd: one group running out reloads the whole list.
  const answer = useGroups(getMyCollageGroups, activGoodsId);
  return (
    <GroupSheet {...shown} title="我的拼团">
      <Answered answer={answer}>
        {(groups) =>
          groups.length ? (
            groups.map((group) => (
              <GroupRow
                key={group.collageGroupId}
                group={group}
                button="去邀请"
                onPress={() => onInvite(group.collageGroupId)}
                onEnd={() => void answer.reload()}
              />
            ))
          ) : (
            <View style={[layout.fill, layout.centred]}>
              <Image source={images.shop.group_empty} style={styles.picture} />
              <Text style={styles.empty}>您目前没有可用团组，</Text>
              <Text style={styles.empty}>快去拼团吧~</Text>
            </View>
          )
        }
      </Answered>
    </GroupSheet>
  );
}

/**
 * The bottom bar's height is added twice: to the sheet, to keep 420 usable above the bar, and to
 * the content, so that the last row can scroll clear of it. flexGrow lets the empty state fill the
 * sheet and be centred.
 */
const styles = StyleSheet.create({
  sheet: { height: 420 + Theme.bottomBarHeight },
  content: { flexGrow: 1, paddingHorizontal: 15, paddingBottom: 10 + Theme.bottomBarHeight },
  picture: { width: 180, height: 130, marginBottom: 12 },
  empty: { fontSize: 14, lineHeight: 22, color: colors.secondary },
});

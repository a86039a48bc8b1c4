/*
 * Shows the bound friends as numbered cards with avatar, name and time. The pages come from
 * `boundFriendsPage`, as on the other friend screens, but here a failed page is handed to
 * `emptyIfFirst` together with its number and an empty list as the substitute.
 */
import { StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import { Avatar } from '@/components/Avatar';
import { SmallPrint } from '@/components/cells/Row';
import { AutoFlatList } from '@/components/lists/PagedList';
import { Screen } from '@/components/Screen';
import { Text } from '@/shell/Text';
import { emptyIfFirst } from './emptyIfFirst';
import { boundFriendsPage, nameOf, userKey } from './rows';

/**
 * The number on a card is its index in the list plus one, so the first friend shows 1. It is not
 * stored with the friend and shifts when the order changes.
 */
export default function InviteFriend() {
  return (
    <Screen title="邀请好友">
      <AutoFlatList
        contentContainerStyle={styles.list}
        fetchData={(page) => boundFriendsPage(page).catch(emptyIfFirst(page, []))}
        keyExtractor={userKey}
        renderItem={({ item, index }) => (
          <View style={styles.card}>
            <Text style={styles.position}>{index + 1}</Text>
            <Avatar url={item.headUrl} size={52} />
            <View style={styles.lines}>
              <Text numberOfLines={1} style={styles.name}>
                {nameOf(item)}
              </Text>
              <SmallPrint>{item.createTime}</SmallPrint>
            </View>
          </View>
        )}
      />
    </Screen>
  );
}

/**
 * `minWidth` keeps the avatars in line while the numbers are narrow. `flex: 1` on `lines` limits
 * the text to the space left, so a long name is cut off instead of widening the card.
 */
const styles = StyleSheet.create({
  list: { paddingTop: 12 },
  card: {
    ...layout.row,
    ...Theme.shadowStyle,
    gap: 12,
    marginHorizontal: 15,
    marginBottom: 10,
    padding: 14,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  position: { ...Theme.Semibold, minWidth: 22, fontSize: 16, textAlign: 'center', color: colors.blue },
  lines: { flex: 1, gap: 6 },
  name: { fontSize: 16, color: colors.title },
});

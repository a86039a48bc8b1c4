/*
 * Shows either of two message groups as a paged list. The route's type, or 1 without one, selects
 * both the rows that useGroup fetches and the cell that draws them, so the two agree.
 */
import { StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { colors, Theme } from '@/base/theme';
import { MessageCard, UnderTime } from '@/components/cells/messages';
import { ListScreen } from '@/components/lists/ListScreen';
import type { UserMessage } from '@/services/message';
import { Text } from '@/shell/Text';
import { Sender } from '../parts';
import { useGroup } from './groups';

/**
 * Used for type 2: content serves as the title, and neither theme nor a time is shown.
 */
const offerCell = (message: UserMessage) => (
  <View style={styles.offer}>
    <View style={styles.banner} />
    <Text style={[styles.title, Theme.Semibold]}>{message.content}</Text>
    <Sender message={message} />
  </View>
);

/**
 * Here theme is the title and content the body, and the time goes to UnderTime around the card.
 */
const noticeCell = (message: UserMessage) => (
  <UnderTime time={message.createTimeStr}>
    <MessageCard>
      <Text style={styles.title}>{message.theme}</Text>
      <Text style={styles.content}>{message.content}</Text>
      <Sender message={message} />
    </MessageCard>
  </UnderTime>
);

export default function SystemNotification() {
  const { type, title, fetch } = useGroup(1);
  return (
    <ListScreen
      title={title}
      fetch={fetch}
      cell={sameCode(type, 2) ? offerCell : noticeCell}
      style={styles.list}
    />
  );
}

/**
 * The offer cell brings its own white background and top margin, which set it off from the list's
 * ground colour.
 */
const styles = StyleSheet.create({
  list: { backgroundColor: colors.ground },
  offer: { gap: 10, marginTop: 10, padding: 20, backgroundColor: colors.white },
  banner: { height: 140, borderRadius: 6, backgroundColor: colors.alarm },
  title: { ...Theme.Medium, fontSize: 15, lineHeight: 22, color: colors.title },
  content: { fontSize: 14, lineHeight: 21 },
});

/*
 * Provides the building blocks that the message screens put into their lists and title bars. The
 * pieces that take a message read its fields directly and leave navigation and requests to the
 * callbacks they are given. Sender is reused inside WatchCard and Quote inside CommentBody, so a
 * change to either also shows there. Of topPics, only the first picture is used.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { Author, Avatar } from '@/components/Avatar';
import { MessageCard } from '@/components/cells/messages';
import { Picture } from '@/components/Picture';
import type { UserMessage } from '@/services/message';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

interface Props {
  message: UserMessage;
  onPress?: () => void;
  children?: ReactNode;
}

/**
 * Only a null or missing createUserName gets the fixed name; an empty string is kept, because ??
 * doesn't replace it.
 */
export const Sender = ({ message }: Props) => (
  <Author
    of={{ offerUserName: message.createUserName ?? 'Quorilex', offerPicUrl: message.createUserPic }}
    size={18}
  />
);

/** Who did what, beside the content's thumbnail. `onPress` is a tap on the thumbnail. */
export const Interaction = ({ message, onPress, children }: Props) => (
  <View style={styles.interaction}>
    <View style={styles.head}>
      <Avatar url={message.createUserPic} size={40} />
      <View style={layout.fill}>
        <Text numberOfLines={1} style={styles.name}>
          {message.createUserName}
        </Text>
        <View style={styles.action}>
          <Text style={styles.small}>{message.topStr}</Text>
          <Text style={styles.small}>{message.createTimeStr}</Text>
        </View>
      </View>
      {!!message.topPics?.length && (
        <Touch aria-label="查看相关内容" onPress={onPress}>
          <Picture url={message.topPics[0]} style={styles.thumbnail} />
        </Touch>
      )}
    </View>
    {children && <View style={styles.body}>{children}</View>}
  </View>
);

/**
 * The colour comes after the style in the array, so it sets the bar's border without changing the
 * shared style. Text beyond two lines is cut off.
 */
export const Quote = ({ text, color = '#E1E4E8' }: { text: string | null; color?: string }) => (
  <View style={[styles.quote, { borderLeftColor: color }]}>
    <Text numberOfLines={2} style={styles.quoted}>
      {text}
    </Text>
  </View>
);

/** A comment with what it responds to; `onPress` adds the reply button. */
export const CommentBody = ({ message, onPress }: Props) => (
  <>
    <Text style={styles.comment}>{message.content}</Text>
    <Quote text={message.theme} />
    {onPress && (
      <Touch style={styles.pill} onPress={onPress}>
        <Image source={images.base.icon_comment} style={styles.icon} />
        <Text style={styles.pillText}>回复评论</Text>
      </Touch>
    )}
  </>
);

/**
 * The double negation matters: with an empty topPics the length is 0, and React Native can't
 * render a bare 0 outside a Text. Interaction guards its thumbnail the same way. Without a cover,
 * the text column fills the card's width through flex.
 */
export const WatchCard = ({ message, onPress }: Props) => (
  <MessageCard style={styles.watch} onPress={onPress}>
    {!!message.topPics?.length && <Picture url={message.topPics[0]} style={styles.cover} />}
    <View style={styles.beside}>
      <Text numberOfLines={1} style={styles.comment}>
        {message.content}
      </Text>
      <Sender message={message} />
    </View>
  </MessageCard>
);

/**
 * Disabled while busy, so a second tap can't send the request again before the first has ended;
 * the lower opacity shows this state.
 */
export const ReadAllPill = ({ busy, onPress }: { busy: boolean; onPress: () => void }) => (
  <Touch disabled={busy} style={[styles.pill, styles.readAll, busy && styles.busy]} onPress={onPress}>
    <Image source={images.my.clear_icon} style={styles.icon} />
    <Text numberOfLines={1} style={styles.pillText}>
      全部已读
    </Text>
  </Touch>
);

/**
 * Some sizes depend on each other: body is indented by 50, the avatar's 40 plus the head's gap of
 * 10, so it lines up with the name. The pill's radius of 13 is half its height of 26, which makes
 * the ends round.
 */
const styles = StyleSheet.create({
  interaction: {
    padding: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  head: { ...layout.row, gap: 10 },
  name: { ...Theme.Semibold, fontSize: 15, color: colors.title },
  action: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6, marginTop: 3 },
  small: { fontSize: 12, color: colors.secondary },
  thumbnail: { width: 71, height: 40 },
  body: { gap: 10, marginTop: 10, marginLeft: 50 },
  comment: { fontSize: 15, lineHeight: 22, color: colors.title },
  quote: { paddingLeft: 8, borderLeftWidth: 3 },
  quoted: { fontSize: 13, lineHeight: 18, color: colors.secondary },
  pill: {
    ...layout.row,
    alignSelf: 'flex-start',
    gap: 3,
    height: 26,
    paddingHorizontal: 9,
    borderRadius: 13,
    backgroundColor: '#F4F5F7',
  },
  // Wider than its share of a narrow title bar.
  readAll: { position: 'absolute', right: 12, width: 86 },
  busy: { opacity: 0.5 },
  icon: { width: 14, height: 14 },
  pillText: { fontSize: 12 },
  watch: { flexDirection: 'row', gap: 10, padding: 12 },
  cover: { width: 106, height: 60 },
  beside: { flex: 1, justifyContent: 'space-between', gap: 8, paddingVertical: 3 },
});

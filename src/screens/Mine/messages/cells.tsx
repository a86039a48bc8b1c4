/*
 * Draws the message cells, one for each tab of the message centre, all with the same props so that
 * the centre can swap them freely. Targets are worked out from the message's codes by separate
 * functions, and a cell only chooses how to follow them. Money and system messages go through
 * `open`, which marks them read, while the other three jump directly. Activity and system messages
 * share one card layout.
 */
import { StyleSheet } from 'react-native';
import { sameCode } from '@/base/codes';
import { colors, layout, Theme } from '@/base/theme';
import { Arrow } from '@/components/Arrow';
import { MessageCard, UnderTime } from '@/components/cells/messages';
import { jump } from '@/components/jump';
import type { UserMessage } from '@/services/message';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { CommentBody, Interaction, Quote, WatchCard } from './parts';
import {
  activityTarget,
  contentTarget,
  isComment,
  isComplaint,
  isInfoOnly,
  isSharedComment,
  type MessageTarget,
  moneyTarget,
  systemTarget,
  watchTarget,
} from './targets';

interface CellProps {
  message: UserMessage;
  isRead: boolean;
  /** Marks the message read, then opens the target. */
  open: (target: MessageTarget) => void;
  reply: () => void;
}

/**
 * Without `onPress` it only looks like a link; the notice cell uses it so because its whole card
 * takes the press.
 */
const DetailsRow = ({ color, onPress }: { color: string; onPress?: () => void }) => (
  <Touch style={styles.details} onPress={onPress}>
    <Text style={{ fontSize: 13, color }}>查看详情</Text>
    <Arrow />
  </Touch>
);

export function InteractionCell({ message, reply }: CellProps) {
  // Passing no handler for a message that can't be answered leaves the comment body without a
  // reply action.
  const onReply = sameCode(message.isReplyToComments, 1) ? reply : undefined;
  return (
    <Interaction message={message} onPress={() => jump(contentTarget(message))}>
      {isComment(message) ? (
        <CommentBody message={message} onPress={onReply} />
      ) : (
        isSharedComment(message) && <Quote text={message.content} />
      )}
    </Interaction>
  );
}

/**
 * Only the details row opens the target here; the card itself gets no handler.
 */
export function MoneyCell({ message, isRead, open }: CellProps) {
  const color = isRead ? colors.secondary : colors.title;
  // The label and value are nested texts, so `numberOfLines` cuts them as one line. Once read,
  // both take the secondary colour; before that the value is darker than its label.
  const line = (label: string, value?: string | null) => (
    <Text numberOfLines={1} style={[styles.text, { color: isRead ? colors.secondary : '#898989' }]}>
      {label}
      <Text style={[styles.text, { color }]}>{value}</Text>
    </Text>
  );
  // Joining the amount's two parts turns null or undefined into nothing. The reason line is
  // dropped for a `remarks2Type` of 0, "0" or null, but a missing one becomes NaN, which differs
  // from 0, so the line stays.
  return (
    <UnderTime time={message.createTimeStr}>
      <MessageCard>
        <Text style={[styles.title, { color }]}>{message.messageTitle}</Text>
        {line('交易金额：', [message.theme, message.remarks].join(''))}
        {line('交易说明：', message.content)}
        {Number(message.remarks2Type) !== 0 && line('原因：', message.remarks2)}
        <DetailsRow color={color} onPress={() => open(moneyTarget(message))} />
      </MessageCard>
    </UnderTime>
  );
}

interface NoticeProps {
  message: UserMessage;
  color: string;
  /**
   * Left out, the content isn't shortened.
   */
  lines?: number;
  /**
   * Also decides whether the details row appears, so a card without a target doesn't promise one.
   */
  onPress?: () => void;
}

const NoticeCell = ({ message, color, lines, onPress }: NoticeProps) => (
  <UnderTime time={message.createTimeStr}>
    <MessageCard onPress={onPress}>
      <Text style={[styles.title, { color }]}>{message.messageTitle}</Text>
      <Text numberOfLines={lines} style={styles.text}>
        {message.content}
      </Text>
      {onPress && <DetailsRow color={color} />}
    </MessageCard>
  </UnderTime>
);

/**
 * Ignores `isRead` and keeps the title colour, as a press here doesn't mark the message read.
 */
export const ActivityCell = ({ message }: CellProps) => (
  <NoticeCell message={message} color={colors.title} onPress={() => jump(activityTarget(message))} />
);

export const WatchCell = ({ message }: CellProps) => (
  <UnderTime time={message.createTimeStr}>
    <WatchCard message={message} onPress={() => jump(watchTarget(message))} />
  </UnderTime>
);

export function SystemCell({ message, isRead, open }: CellProps) {
  // A message that only informs can't be opened, so it is drawn in the read colour from the start.
  const color = isRead || isInfoOnly(message) ? colors.secondary : colors.title;
  // A complaint stays black whether read or not and gets three lines instead of two.
  return (
    <NoticeCell
      message={message}
      color={isComplaint(message) ? Theme.black : color}
      lines={isComplaint(message) ? 3 : 2}
      onPress={isInfoOnly(message) ? undefined : () => open(systemTarget(message))}
    />
  );
}

/**
 * The negative bottom margin of `details` pulls the row into the space at the card's lower edge.
 */
const styles = StyleSheet.create({
  title: { ...Theme.Semibold, fontSize: 16 },
  text: { fontSize: 14, lineHeight: 21, color: '#898989' },
  details: {
    ...layout.row,
    justifyContent: 'space-between',
    height: 42,
    marginTop: 4,
    marginBottom: -15,
    borderTopWidth: 1,
    borderTopColor: colors.line,
  },
});

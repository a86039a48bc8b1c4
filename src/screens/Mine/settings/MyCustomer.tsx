/*
 * A customer service chat with a robot, plus a button that dials the company's number. The
 * company, the suggested questions and the user's picture are loaded independently, and the screen
 * renders before they are there. A suggested question brings its answer along and goes straight
 * into the chat, while a typed one is sent to the server first. Both end in `append`, and the
 * conversation exists only in this screen's state.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { Arrow } from '@/components/Arrow';
import { Avatar } from '@/components/Avatar';
import { dial } from '@/components/dial';
import { InputLayer } from '@/components/dialogs/entry/InputLayer';
import { IconButton } from '@/components/IconButton';
import { Screen } from '@/components/Screen';
import { getAirlineList, getAnswers, getCompanyInfo, type RobotAnswer } from '@/services/airlines';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';
import { useUser } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';

/**
 * Used both on the bar that looks like an input and as the hint of the real one that it opens.
 */
const PROMPT = '请输入您的问题吧…';

/**
 * The contact number decides about the mail address as well: without `contactWay`, only `msg` is
 * shown even if `mail` is set. Empty parts are dropped, so a message 'a' with number '1' and no
 * mail gives two lines, 'a' and '1'.
 */
const answerText = ({ msg, contactWay, mail }: RobotAnswer) =>
  (contactWay ? [msg, contactWay, mail] : [msg]).filter(Boolean).join('\n');

export default function MyCustomer() {
  const company = useAnswer(getCompanyInfo).value;
  const questions = useAnswer(getAirlineList).value;
  const headUrl = useUser('headUrl');
  const [chat, setChat] = useState<{ id: number; question: string; answer: string }[]>([]);
  const page = useRef<ScrollView>(null);
  const input = useRef<Dialog<[hint: string]>>(null);
  const submit = useSubmit();

  // The length before adding serves as the id: 0, 1, 2 and so on. These stay unique because
  // entries are never removed. The updater form makes two quick appends count one after the other.
  const append = (question: string, answer: string) =>
    setChat((before) => [...before, { id: before.length, question, answer }]);
  // `close` comes from the input layer and is called only on success, so after a failure the layer
  // stays open and the question can be sent again.
  const send = (question: string, close: () => void) =>
    void submit(() => getAnswers(question), {
      // An answer without `msg` counts as a failure and doesn't become an empty bubble.
      requires: ({ msg }) => msg,
      onSuccessIfMounted: (answer) => {
        append(question, answerText(answer));
        close();
      },
    });

  // Scrolling waits for the content's size to change, because a new bubble has no height before
  // its layout. While the chat is empty it is skipped, so the arriving questions don't move the
  // page away from the greeting. Question and answer share an id, so their keys need the prefix.
  return (
    <Screen
      grey
      title="我的客服"
      rightElement={
        <IconButton
          label="拨打客服电话"
          icon={images.base.phone_bg}
          size={26}
          onPress={() => dial(company?.contactWay)}
        />
      }
    >
      <ScrollView
        ref={page}
        contentContainerStyle={styles.chat}
        onContentSizeChange={() => chat.length > 0 && page.current?.scrollToEnd()}
      >
        <Bubble avatar={company?.logoUrl} text="您好！我是机器人小Quori，请问 有什么能够帮您？" />
        <View style={styles.card}>
          <Text style={styles.heading}>猜您想问</Text>
          {questions?.map(({ issue, answer }) => (
            <Touch key={issue} style={styles.question} onPress={() => append(issue, answer)}>
              <Text style={layout.fill}>{issue}</Text>
              <Arrow />
            </Touch>
          ))}
        </View>
        {chat.flatMap(({ id, question, answer }) => [
          <Bubble key={`question ${id}`} isOwn avatar={headUrl} text={question} />,
          <Bubble key={`answer ${id}`} avatar={company?.logoUrl} text={answer} />,
        ])}
      </ScrollView>
      <View style={styles.bar}>
        <Touch style={styles.prompt} onPress={() => input.current?.show(PROMPT)}>
          <Text style={styles.promptText}>{PROMPT}</Text>
        </Touch>
      </View>
      <InputLayer ref={input} busy={submit.busy} onSend={send} />
    </Screen>
  );
}

/**
 * Without `isOwn` the bubble is the robot's. The user's line has the same children in reverse
 * direction, which puts the picture on the right.
 */
const Bubble = ({ avatar, text, isOwn }: { avatar?: string | null; text: string; isOwn?: boolean }) => (
  <View style={[styles.line, isOwn ? styles.ownLine : styles.robotLine]}>
    <Avatar url={avatar} size={40} />
    <View style={[styles.bubble, isOwn ? styles.ownBubble : styles.robotBubble]}>
      <Text selectable style={[styles.text, isOwn && styles.ownText]}>
        {text}
      </Text>
    </View>
  </View>
);

/**
 * The card's left margin of 50 is the 40 of the avatar plus the gap of 10, so it lines up with the
 * robot's bubbles. `flexShrink` makes long text wrap beside the avatar, and the small radius of 2
 * marks the corner next to it.
 */
const styles = StyleSheet.create({
  chat: { gap: 16, padding: 15 },
  card: { marginLeft: 50, paddingHorizontal: 14, borderRadius: 12, backgroundColor: colors.white },
  heading: { ...Theme.Semibold, paddingVertical: 13, fontSize: 15, color: colors.title },
  question: { ...layout.row, paddingVertical: 12, borderTopWidth: 1, borderTopColor: colors.line },
  line: { gap: 10 },
  robotLine: { flexDirection: 'row', marginRight: 30 },
  ownLine: { flexDirection: 'row-reverse', marginLeft: 50 },
  bubble: { flexShrink: 1, paddingVertical: 10, paddingHorizontal: 14, borderRadius: 12 },
  robotBubble: { borderTopLeftRadius: 2, backgroundColor: colors.white },
  ownBubble: { borderTopRightRadius: 2, backgroundColor: colors.blue },
  text: { fontSize: 15, lineHeight: 22, color: colors.title },
  ownText: { color: colors.white },
  bar: {
    paddingTop: 8,
    paddingHorizontal: 15,
    paddingBottom: 8 + Theme.bottomBarHeight,
    backgroundColor: colors.white,
  },
  prompt: {
    justifyContent: 'center',
    height: 38,
    paddingHorizontal: 16,
    borderRadius: 19,
    backgroundColor: colors.line,
  },
  promptText: { color: colors.secondary },
});

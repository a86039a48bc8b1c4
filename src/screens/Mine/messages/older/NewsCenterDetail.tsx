/*
 * Serves the comment group and other interactions with one list. The type from useGroup picks the
 * cell body: a comment with a reply button, or the text as a quote. A reply tap passes the message
 * to useReply, whose box is rendered after the list so that it lies above it.
 */
import { View } from 'react-native';
import { sameCode } from '@/base/codes';
import { colors, layout, Theme } from '@/base/theme';
import { ListScreen } from '@/components/lists/ListScreen';
import type { UserMessage } from '@/services/message';
import { go } from '@/shell/go';
import { CommentBody, Interaction, Quote } from '../parts';
import { useReply } from '../useReply';
import { useGroup } from './groups';

/**
 * Must match the group's place in GROUPS: groupOf(3) reads index 2. It is both the default type
 * and the test for the reply button.
 */
const COMMENTS = 3;
const HINT = Theme.select({ ios: '请输入回复内容', android: '请输入您的问题吧…' });

/**
 * topType 1 opens a video and 3 an article; with any other code the tap has no effect.
 */
function openContent({ topType, topId = '' }: UserMessage) {
  if (sameCode(topType, 1)) go.open('VideoDetail', { courseId: topId });
  if (sameCode(topType, 3)) go.push('ArticleDetail', { comboId: topId });
}

export default function NewsCenterDetail() {
  const { type, title, fetch } = useGroup(COMMENTS);
  const { reply, replyBox } = useReply({ closesWithKeyboard: true });
  return (
    <View style={layout.fill}>
      <ListScreen
        title={title}
        fetch={fetch}
        cell={(message) => (
          <Interaction message={message} onPress={() => openContent(message)}>
            {sameCode(type, COMMENTS) ? (
              <CommentBody message={message} onPress={() => reply(message, HINT)} />
            ) : (
              <Quote text={message.content} color={colors.alarm} />
            )}
          </Interaction>
        )}
      />
      {replyBox}
    </View>
  );
}

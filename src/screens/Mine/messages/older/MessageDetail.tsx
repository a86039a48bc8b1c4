/*
 * Loads one message by the id in the route and shows its picture, theme, time and content. The
 * request runs through readMessage, which also announces a successful read, and its answer passes
 * through useAnswer to Answered, whose child renders the fields.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { emit } from '@/base/events';
import { colors, layout, Theme } from '@/base/theme';
import { Avatar } from '@/components/Avatar';
import { Screen } from '@/components/Screen';
import { getMessageMessageDetails } from '@/services/message';
import { Answered } from '@/shell/Answered';
import { useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useAnswer } from '@/shell/useAnswer';

/**
 * The event goes out only after return code '0000', so NewsCenter fetches its counts after the
 * server has answered this request. Other answers are still returned, so that useAnswer can deal
 * with them.
 */
async function readMessage(id: Code) {
  const answer = await getMessageMessageDetails(id);
  if (answer.returnCode === '0000') emit('NewsRefresh');
  return answer;
}

export default function MessageDetail() {
  const { id } = useParams<'MessageDetail'>();
  const message = useAnswer(() => readMessage(id), {
    key: id,
    // One of the two is enough: an empty theme with content 'Hi' gives 'Hi', which is truthy,
    // while two empty texts give a falsy result.
    requires: ({ theme, content }) => theme || content,
  });
  return (
    <Screen grey title="Quorilex">
      <Answered answer={message}>
        {({ offerPicUrl, theme, createTime, content }) => (
          <ScrollView contentContainerStyle={styles.message}>
            <View style={styles.sender}>
              <Avatar url={offerPicUrl} size={40} />
              <View style={layout.fill}>
                <Text style={styles.theme}>{theme}</Text>
                <Text style={styles.time}>{createTime}</Text>
              </View>
            </View>
            <Text style={styles.content}>{content}</Text>
          </ScrollView>
        )}
      </Answered>
    </Screen>
  );
}

const styles = StyleSheet.create({
  message: { gap: 15, padding: 15 },
  sender: { ...layout.row, gap: 10 },
  theme: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  time: { marginTop: 2, fontSize: 12, color: colors.secondary },
  content: { fontSize: 15, lineHeight: 24 },
});

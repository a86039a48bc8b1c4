/*
 * Shows a summary row for each known message group, with its text and unread count, and opens the
 * group's screen on a tap. The rows come from getShowMsg and are loaded again on NewsRefresh. Both
 * marking everything read and the callback given to a group's screen emit that event, so the
 * counts update in one way.
 */
import { Image, StyleSheet } from 'react-native';
import { emit } from '@/base/events';
import { EmptyList } from '@/components/lists/EmptyList';
import { Screen } from '@/components/Screen';
import { getOneClickRead, getShowMsg, type MessageGroup } from '@/services/message';
import { Answered } from '@/shell/Answered';
import { go } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';
import { ReadAllPill } from '../parts';
import { groupOf } from './groups';
import { SummaryRow } from './SummaryRow';

const refresh = () => emit('NewsRefresh');

function GroupRow({ type, content, createTimeStr, noReadNum }: MessageGroup) {
  // An unknown type has no icon, label or route, so the row is left out rather than failing on
  // group.icon.
  const group = groupOf(type);
  if (!group) return null;
  return (
    <SummaryRow
      picture={<Image source={group.icon} style={styles.icon} />}
      name={group.label}
      time={createTimeStr}
      text={content}
      unread={noReadNum}
      onPress={() => go.open(group.route, { type, callBack: refresh })}
    />
  );
}

export default function NewsCenter() {
  // The empty fallback is an array, so rows.length can be read without a check.
  const groups = useAnswer(getShowMsg, { fallback: [], reloadOn: ['NewsRefresh'], keepOnError: true });
  const submit = useSubmit();
  const readAll = () => void submit(getOneClickRead, { onSuccess: refresh });
  return (
    <Screen title="消息" rightElement={<ReadAllPill busy={submit.busy} onPress={readAll} />}>
      <Answered answer={groups}>
        {(rows) => (rows.length ? rows.map((row) => <GroupRow key={row.type} {...row} />) : <EmptyList />)}
      </Answered>
    </Screen>
  );
}

const styles = StyleSheet.create({
  icon: { width: 46, height: 46 },
});

/*
 * Lists messages page by page and marks the unread ones with a dot on the avatar. Two things
 * decide the dot: the row's isRead from the fetch, and the ids opened here since the screen
 * mounted. Marking everything read goes through the submit hook, then emits an event for other
 * screens and reloads this list.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { emit } from '@/base/events';
import { colors } from '@/base/theme';
import { Avatar } from '@/components/Avatar';
import { BarLink } from '@/components/BarLink';
import { ListScreen } from '@/components/lists/ListScreen';
import type { List } from '@/components/lists/PagedList';
import type { KeyedRow } from '@/components/lists/rowKeys';
import { getMessageListPage, getOneClickRead, type PlainMessage } from '@/services/message';
import { go } from '@/shell/go';
import { useSubmit } from '@/shell/useSubmit';
import { SummaryRow } from './SummaryRow';

export default function Message() {
  const list = useRef<List<KeyedRow<PlainMessage>>>(null);
  // Opening a row doesn't refetch the list, so its isRead stays as loaded; this record hides the
  // dot instead. With isRead 0 and id 7, a tap adds 7, includes(7) turns true and the dot goes.
  const [openedIds, setOpenedIds] = useState<Code[]>([]);
  const submit = useSubmit();

  const open = (id: Code) => {
    setOpenedIds([...openedIds, id]);
    go.open('MessageDetail', { id, isRead: 1 });
  };
  const readAll = () =>
    void submit(getOneClickRead, {
      // NewsCenter reloads on this event, so it is sent apart from the list reload below, which
      // needs this screen's ref.
      onSuccess: () => emit('NewsRefresh'),
      onSuccessIfMounted: () => void list.current?.loadDataRef(),
    });
  return (
    <ListScreen
      ref={list}
      title="消息中心"
      right={
        <BarLink title="一键已读" color={submit.busy ? colors.disabled : colors.text} onPress={readAll} />
      }
      fetch={(page) => getMessageListPage(10, page, false)}
      cell={({ id, offerPicUrl, offerUserName, createTime, theme, isRead }) => (
        <SummaryRow
          picture={
            <View>
              <Avatar url={offerPicUrl} size={46} />
              {!sameCode(isRead, 1) && !openedIds.includes(id) && (
                <View aria-label="未读" style={styles.dot} />
              )}
            </View>
          }
          name={offerUserName}
          time={createTime}
          text={theme}
          onPress={() => open(id)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 1,
    right: 1,
    width: 9,
    height: 9,
    borderRadius: 5,
    backgroundColor: colors.alarm,
  },
});

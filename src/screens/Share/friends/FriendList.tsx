/*
 * Loads the user's friends in a single request and lets each screen draw its own rows. Callers'
 * `ref` and `reloadOn` pass straight through to the list, but the props set after the spread win
 * over them.
 */
import type { ReactElement, Ref } from 'react';
import type { EventName } from '@/base/events';
import { colors } from '@/base/theme';
import { AutoFlatList, type List } from '@/components/lists/PagedList';
import { type FriendRecord, getMyFriendList } from '@/services/userShare';
import { dataOrThrow } from '@/shell/pageOf';

interface Props {
  ref?: Ref<List<FriendRecord>>;
  reloadOn?: EventName[];
  renderRow: (friend: FriendRecord) => ReactElement;
}

/**
 * Null data becomes an empty list; a rejection isn't caught here.
 */
const allFriends = async () => (await dataOrThrow(getMyFriendList())) ?? [];

/** The server sends this list whole. */
export const FriendList = ({ renderRow, ...props }: Props) => (
  <AutoFlatList
    {...props}
    enableLoadMore={false}
    style={{ backgroundColor: colors.white }}
    fetchData={allFriends}
    keyExtractor={({ friendUserName, friendUserPhoneNo }) => `${friendUserName} ${friendUserPhoneNo}`}
    renderItem={({ item }) => renderRow(item)}
  />
);

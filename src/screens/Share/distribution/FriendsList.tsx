/*
 * Shows the shared friend list with '绑定' after each time.
 */
import { BoundFriends } from './BoundFriends';

export default function FriendsList() {
  return <BoundFriends title="绑定好友" suffix="绑定" />;
}

/*
 * Shows the shared friend list under its own title.
 */
import { BoundFriends } from './BoundFriends';

export default function FriendDetail() {
  return <BoundFriends title="好友详情" suffix="" />;
}

/*
 * Shares one piece of content with a chosen friend, by in-app message where possible and by SMS
 * otherwise. The route's parameters are first turned into the ids and text that both ways need.
 */
import { Avatar } from '@/components/Avatar';
import { Row } from '@/components/cells/Row';
import { ExpiredPage } from '@/components/ExpiredPage';
import { useReward } from '@/components/rewards/rewards';
import { Screen } from '@/components/Screen';
import { composeSms } from '@/platform/sms';
import { postShareToUserMsg } from '@/services/message';
import type { FriendRecord } from '@/services/userShare';
import { Button } from '@/shell/Button';
import { useParams } from '@/shell/go';
import { useSubmit } from '@/shell/useSubmit';
import { FriendList } from './FriendList';
import { sharedContent } from './sharedContent';

export default function ShareFriends() {
  const content = sharedContent(useParams<'ShareFriends'>());
  const submit = useSubmit();
  const reward = useReward();
  // Must stay below the hooks, which have to run in the same order on each render.
  if (!content) return <ExpiredPage title="我的好友" />;

  const { objId, objType, task, smsShareBody } = content;
  const share = ({ isRegistered, friendUserId, friendUserPhoneNo }: FriendRecord) => {
    // An in-app message needs both a registered friend and a user id; lacking either, the SMS
    // composer opens and `submit` is bypassed.
    if (!Number(isRegistered) || !friendUserId) return composeSms(friendUserPhoneNo, smsShareBody);
    return submit(() => postShareToUserMsg({ objId, objType, friendUserId }), {
      done: '分享成功',
      // The reward is tied to a successful in-app send.
      onSuccessIfMounted: () => reward({ task }),
    });
  };
  return (
    <Screen title="我的好友">
      <FriendList
        reloadOn={['NewsRefresh']}
        renderRow={(friend) => (
          <Row leading={<Avatar url={friend.friendUserHeadUrl} size={44} />} title={friend.friendUserName}>
            <Button title="分享" size="small" disabled={submit.busy} onPress={() => void share(friend)} />
          </Row>
        )}
      />
    </Screen>
  );
}

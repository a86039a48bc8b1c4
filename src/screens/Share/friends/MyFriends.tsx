/*
 * Lists the user's friends under a row that leads to inviting phone contacts. The invite path may
 * first ask for contacts permission, then opens the contact screen with a callback that reloads
 * this list through its ref.
 */
import { useRef } from 'react';
import { Image, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { colors, Theme } from '@/base/theme';
import { Arrow } from '@/components/Arrow';
import { Avatar } from '@/components/Avatar';
import { Row } from '@/components/cells/Row';
import { useContactsPermission } from '@/components/contacts/useContactsPermission';
import type { List } from '@/components/lists/PagedList';
import { MedalFloatIaImage } from '@/components/MedalFloatIaImage';
import { Screen } from '@/components/Screen';
import type { FriendRecord } from '@/services/userShare';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { usePresence } from '@/shell/usePresence';
import { FriendList } from './FriendList';

const PERMISSION = {
  title: '通讯录权限使用说明',
  purpose: '用于邀请通讯录好友\\赠送课程',
  refusal: '通讯录权限没打开',
  advice: '请在手机的“设置”选项中,允许访问您的通讯录权限',
};

export default function MyFriends() {
  // Read when the callback runs, not when it is created; the optional call does nothing if the
  // list is gone by then.
  const list = useRef<List<FriendRecord>>(null);
  const permission = useContactsPermission(PERMISSION);
  const { isFocused } = usePresence();
  // Only Android asks for permission at this point, and a refusal ends the path. Other platforms
  // go straight on.
  const invite = async () => {
    if (Theme.isANDROID && !(await permission.request())) return;
    // Checked after the wait: the user may have moved to another screen while the permission
    // request was open, and the contact screen shouldn't then appear on top of it.
    if (isFocused()) go.open('FriendMailListView', { callBack: () => void list.current?.loadDataRef() });
  };
  return (
    <Screen title="我的好友">
      <Row
        leading={<Image source={images.base.icon_invitationfriend_big} style={styles.icon} />}
        title="邀请通讯录好友"
        subtitle="快邀请您的好友来赚钱吧～"
        onPress={() => void invite()}
      >
        <Arrow />
      </Row>
      <Text style={styles.label}>好友</Text>
      <FriendList ref={list} renderRow={(friend) => <FriendRow friend={friend} />} />
      <MedalFloatIaImage page="MyFriends" />
      {permission.note}
    </Screen>
  );
}

/**
 * The distributor flag goes through `Number` because the string "0" is truthy by itself: "0"
 * becomes 0 and hides the tag, "1" shows it, and a missing flag becomes NaN, which hides it too.
 * `!!` keeps a bare 0 or NaN from being passed on as the tag.
 */
function FriendRow({ friend }: { friend: FriendRecord }) {
  // Without an id there is no profile to open, so the row gets no press handler.
  const { userId } = friend;
  return (
    <Row
      leading={<Avatar url={friend.friendUserHeadUrl} size={44} />}
      title={friend.friendUserName}
      tag={!!Number(friend.isDistributor) && <Text style={styles.tag}>赚钱好友</Text>}
      subtitle={friend.friendUserPhoneNo}
      onPress={userId ? () => go.open('UserInformation', { userId }) : undefined}
    >
      <Text style={styles.time}>{friend.createTime}</Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  icon: { width: 44, height: 44, borderRadius: 22 },
  label: {
    marginTop: -1,
    paddingHorizontal: 20,
    fontSize: 13,
    lineHeight: 36,
    color: colors.secondary,
    backgroundColor: colors.ground,
  },
  tag: {
    flexShrink: 0,
    marginLeft: 6,
    paddingHorizontal: 5,
    borderRadius: 4,
    fontSize: 10,
    lineHeight: 17,
    color: '#E07B12',
    backgroundColor: '#FFF2DC',
    overflow: 'hidden',
  },
  time: { width: 72, fontSize: 11, lineHeight: 16, textAlign: 'right', color: colors.secondary },
});

/*
 * Shows one friend, taken from the route params, with the income, an editable remark and the
 * profit records that belong to the friend's `userId`. A new remark is sent to the server, then
 * shown from local state, since the params keep the old one. The screen that opened this page
 * learns of changes through `callBack`, which runs on leaving, and once more if a save finishes
 * only after that.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { Avatar } from '@/components/Avatar';
import { SmallPrint } from '@/components/cells/Row';
import { ExpiredPage } from '@/components/ExpiredPage';
import { ServiceList } from '@/components/lists/ServiceList';
import { PicturePage } from '@/components/PicturePage';
import { Price } from '@/components/Price';
import { getProfitRecord } from '@/services/userAccount';
import { getAddUserAlias } from '@/services/userShare';
import { go, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useOnLeave } from '@/shell/useOnLeave';
import { usePresence } from '@/shell/usePresence';
import { useSubmit } from '@/shell/useSubmit';
import { RemarkDialog } from './dialogs';
import { emptyIfFirst } from './emptyIfFirst';
import { ProfitRow } from './rows';

/**
 * Has the form of a successful answer without rows, so that `emptyIfFirst` can put it in the place
 * of an answer from `getProfitRecord`.
 */
const NO_RECORDS = { returnCode: '0000', message: '', data: { rows: [] } };

export default function PersonDetail() {
  const { item: friend, callBack } = useParams<'PersonDetail'>();
  const [remark, setRemark] = useState(friend?.userAlias);
  const dialog = useRef<Dialog>(null);
  const submit = useSubmit();
  const { isMounted } = usePresence();
  useOnLeave(callBack);
  // Stands below all the hooks, because React needs them to run in the same order on every render,
  // with or without a friend.
  if (!friend) return <ExpiredPage title="好友明细" />;

  const { userId } = friend;
  // A missing amount counts as 0. It is kept as text because its length picks the font size:
  // '1234.5' has six characters and gets 20, '12345.6' has seven and gets 14.
  const income = String(friend.operationAmount ?? 0);
  // The two callbacks divide the work by whether the screen is still there. If it is, the remark
  // changes and the dialog closes, and `useOnLeave` takes care of the list later; if not,
  // `callBack` runs again now that the server has the new remark. After a failure neither runs, so
  // the dialog stays open with the old remark behind it.
  const save = (text: string) =>
    void submit(() => getAddUserAlias(text, userId), {
      done: '修改成功',
      // If the user has left meanwhile, the list reloaded too early.
      onSuccess: () => isMounted() || callBack?.(),
      onSuccessIfMounted: () => {
        setRemark(text);
        dialog.current?.dismiss();
      },
    });

  // An empty remark is left out completely, while the edit icon stays, so that a first one can be
  // set. The records are titled by `goodName`, as the friend is already named in the card above.
  return (
    <PicturePage
      picture={images.share.friend_header}
      height={Theme.statusBarHeight + 116}
      title="好友明细"
      background={colors.white}
      footer={<RemarkDialog ref={dialog} busy={submit.busy} onSave={save} />}
    >
      <View style={styles.card}>
        <Touch aria-label="好友主页" onPress={() => go.open('UserInformation', { userId })}>
          <Avatar url={friend.headUrl} size={52} />
        </Touch>
        <View style={styles.names}>
          <View style={styles.remarkLine}>
            {!!remark && (
              <Text numberOfLines={1} style={styles.remark}>
                {remark}
              </Text>
            )}
            <Touch aria-label="设置备注" hitSlop={12} onPress={() => dialog.current?.show()}>
              <Image source={images.mine.icon_edit} style={styles.edit} />
            </Touch>
          </View>
          <SmallPrint>昵称：{friend.nickname}</SmallPrint>
        </View>
        <View style={styles.income}>
          <Price fontSize={income.length > 6 ? 14 : 20}>{income}</Price>
          <SmallPrint>贡献收益</SmallPrint>
        </View>
      </View>
      <ServiceList
        style={styles.list}
        fetch={(page) => getProfitRecord(10, page, '', userId).catch(emptyIfFirst(page, NO_RECORDS))}
        cell={(record) => <ProfitRow title={record.goodName} record={record} />}
      />
    </PicturePage>
  );
}

/**
 * `remark` shrinks but does not grow: the edit icon sits right behind a short remark and is not
 * pushed out by a long one.
 */
const styles = StyleSheet.create({
  card: {
    ...layout.row,
    gap: 10,
    height: 104,
    margin: 15,
    marginBottom: 8,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderColor: '#E4F0FC',
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  names: { flex: 1, gap: 6 },
  remarkLine: { ...layout.row, gap: 4 },
  remark: { ...Theme.Semibold, flexShrink: 1, fontSize: 16, color: colors.title },
  edit: { width: 18, height: 18 },
  income: { alignItems: 'flex-end', gap: 2 },
  list: { backgroundColor: colors.white },
});

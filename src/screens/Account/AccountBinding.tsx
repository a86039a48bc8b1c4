/*
 * Lists the outside accounts that the user can link, and links or unlinks one when its row is
 * pressed. The row's status and type decide between unbinding, the official account's own page and
 * `useBinding`. All three are given `reload`, so that the list shows the new state afterwards.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { NavBar } from '@/components/NavBar';
import { getThirdInfo, getUnboundThird, type ThirdInfo } from '@/services/user';
import { Answered } from '@/shell/Answered';
import { ask } from '@/shell/feedback';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useAnswer } from '@/shell/useAnswer';
import { fetchUserInfo } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';
import type { Company } from './parts/outside';
import { useBinding } from './parts/useBinding';

/** The WeChat account that a creator's articles are also published in. */
const OFFICIAL = 11;

export default function AccountBinding() {
  const rows = useAnswer(getThirdInfo, { reloadOn: ['NewsRefresh'] });
  const reload = () => void rows.reload();
  const bind = useBinding(reload);
  const submit = useSubmit();

  const unbind = async ({ thirdName, thirdType }: ThirdInfo) => {
    // The official account serves to publish articles and the others to log in, so the user is
    // warned of a different loss.
    const warning = sameCode(thirdType, OFFICIAL)
      ? '解绑公众号账号后将无法继续同步文章至公众号，是否解除绑定？'
      : ` 解绑${thirdName}账号后将无法继续使用它登录该Quorilex账号，是否解除绑定？`;
    // Only the confirming label goes on; any other answer leaves the account bound.
    if ((await ask('解除绑定？', warning, '再想想', '确定')) !== '确定') return;
    await submit(() => getUnboundThird(thirdType), {
      spinner: true,
      done: '解绑成功',
      // The user's own record is fetched again along with the list, and neither request is waited
      // for.
      then: () => {
        reload();
        void fetchUserInfo();
      },
    });
  };
  // The order of the checks matters. A bound row is unbound whatever its type, so an official
  // account opens its page only while unbound. An unbound row of type 2 calls `bind('2')`, and a
  // type that is neither 11 nor 1 to 3 does nothing.
  const press = (row: ThirdInfo) => {
    const { thirdType, status } = row;
    if (sameCode(status, 1)) return unbind(row);
    if (sameCode(thirdType, OFFICIAL)) return go.open('WeixinWebView', { callBack: reload });
    if (['1', '2', '3'].includes(String(thirdType))) return bind(String(thirdType) as Company);
  };
  return (
    <View style={[layout.fill, styles.page]}>
      <NavBar title="账号绑定" />
      <Answered answer={rows}>
        {(list) =>
          list.map((row) => (
            <Pressable key={row.thirdType} role="button" style={styles.row} onPress={() => void press(row)}>
              <Text style={styles.name}>{row.thirdName}</Text>
              <Text style={styles.status}>{sameCode(row.status, 1) ? '已绑定' : '未绑定'}</Text>
              <Image source={images.my.back_right} style={styles.arrow} />
            </Pressable>
          ))
        }
      </Answered>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  row: {
    ...layout.row,
    height: 54,
    marginHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  name: { flex: 1, fontSize: 15, color: colors.title },
  status: { fontSize: 14, color: colors.secondary },
  arrow: { width: 16, height: 16, marginLeft: 4 },
});

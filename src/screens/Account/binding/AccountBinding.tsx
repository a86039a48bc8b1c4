/*
 * Lists the third-party accounts with their state and changes that state when a row is pressed. A
 * bound account is unbound after a question, the official account is bound through a web view, and
 * the others go through `bindProvider`; each path gets `reload` to refresh the list. One `submit`
 * serves the whole screen, and `pressed` tells which row shows its spinner.
 */
import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { colors } from '@/base/theme';
import { ValueRow } from '@/components/forms/rows';
import { EmptyList } from '@/components/lists/EmptyList';
import { Screen } from '@/components/Screen';
import { getThirdInfo, getUnboundThird, OFFICIAL_ACCOUNT, type ThirdInfo } from '@/services/user';
import { Answered } from '@/shell/Answered';
import { ask } from '@/shell/feedback';
import { go } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';
import { fetchUserInfo } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';
import { abandonProvider } from '../parts/providers';
import { bindProvider } from './bindProvider';

export default function AccountBinding() {
  const rows = useAnswer(getThirdInfo, { fallback: [], reloadOn: ['NewsRefresh'] });
  const reload = () => void rows.reload();
  const submit = useSubmit();
  const [pressed, setPressed] = useState<Code>();

  const unbind = async ({ thirdName, thirdType }: ThirdInfo) => {
    // The type may arrive as a number or as a string, so it is compared with `sameCode` instead of
    // `===`.
    const warning = sameCode(thirdType, OFFICIAL_ACCOUNT)
      ? '解绑公众号账号后将无法继续同步文章至公众号，是否解除绑定？'
      : ` 解绑${thirdName}账号后将无法继续使用它登录该Quorilex账号，是否解除绑定？`;
    // Anything but the confirming answer ends here, including a dialog that closes without a
    // choice.
    if ((await ask('解除绑定？', warning, '再想想', '确定')) !== '确定') return;
    await submit(() => getUnboundThird(thirdType), {
      done: '解绑成功',
      // The user's data must be refreshed even if the screen has been left meanwhile; the list
      // matters only while it is shown.
      onSuccess: () => void fetchUserInfo(),
      onSuccessIfMounted: reload,
    });
  };
  const press = (row: ThirdInfo) => {
    const { thirdType, status } = row;
    // Has to run before the busy check: a provider that never answered gives way to the new press,
    // while other running work, such as an unbinding, makes the press do nothing.
    const isReplaced = abandonProvider();
    if (submit.busy && !isReplaced) return;
    setPressed(thirdType);
    // The state is checked before the type, so a bound official account is unbound and doesn't
    // open the web view.
    if (sameCode(status, 1)) return unbind(row);
    if (sameCode(thirdType, OFFICIAL_ACCOUNT)) return go.open('WeixinWebView', { callBack: reload });
    return bindProvider(submit, thirdType, reload);
  };
  return (
    <Screen title="账号绑定">
      <Answered answer={rows}>
        {(list) =>
          list.length === 0 ? (
            <EmptyList />
          ) : (
            list.map((row) => (
              <ValueRow
                key={row.thirdType}
                label={row.thirdName}
                value={sameCode(row.status, 1) ? '已绑定' : '未绑定'}
                onPress={() => void press(row)}
              >
                {submit.busy && row.thirdType === pressed && <ActivityIndicator color={colors.blue} />}
              </ValueRow>
            ))
          )
        }
      </Answered>
    </Screen>
  );
}

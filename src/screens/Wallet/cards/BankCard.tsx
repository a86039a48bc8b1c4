/*
 * Lists bank cards and reacts to a tap in one of two ways. Opened with a `callBack`, it closes and
 * hands over the tapped card; otherwise it stores the card's id and shows an action sheet, whose
 * choice reaches `act`. Unbinding, changing the default and adding a card each get `reload`, so
 * the list is fetched again instead of being edited locally.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, Image, StyleSheet } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { BottomModal, CARD_ACTION } from '@/components/dialogs/choices/sheets';
import { type BankCardRecord, getBankDel, getBankList, postUpdateIsDefault } from '@/services/userBank';
import { go, useClose, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { isLoading, useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';
import { RetryPanel, WalletPage } from '../parts/WalletPage';
import { CardRow } from './CardRow';

/** Manages the user's cards; with a `callBack` it picks one. */
export default function BankCard() {
  const { callBack } = useParams<'BankCard'>();
  const close = useClose();
  const cards = useAnswer(getBankList, { fallback: [] });
  // The card the action sheet is about. `open` sets it before showing the sheet, and `act` relies
  // on it, because the sheet passes back just the action and the default flag.
  const [id, setId] = useState<Code>('');
  const actions = useRef<Dialog<[isDefault: Code]>>(null);
  const submit = useSubmit();
  const reload = () => void cards.reload();

  const open = (card: BankCardRecord) => {
    if (callBack) {
      close();
      callBack(card);
    } else {
      setId(card.id);
      actions.current?.show(card.isDefault);
    }
  };

  // Any action other than `unbind` toggles the default. The flag is the card's present state, so
  // the opposite is sent: a card with 0 posts 1 and reports "设置成功", a card with 1 posts 0 and
  // reports "取消成功". The submit key is the card's id, which tells submissions for different cards
  // apart. An unknown outcome reloads too, since the server may have applied the change.
  const act = (action: number, isDefault: Code) => {
    const after = { key: String(id), onSuccess: reload, onUnknownOutcome: reload };
    if (action === CARD_ACTION.unbind) return submit(() => getBankDel(id), { ...after, done: '解绑成功' });
    const becomesDefault = sameCode(isDefault, 0);
    return submit(() => postUpdateIsDefault({ isDefault: Number(becomesDefault), id }), {
      ...after,
      done: becomesDefault ? '设置成功' : '取消成功',
    });
  };

  return (
    <WalletPage title="银行卡" fixed={<BottomModal ref={actions} onPress={act} />}>
      <RetryPanel answer={cards} />
      {isLoading(cards) && <ActivityIndicator color={colors.blue} />}
      {cards.value?.map((card) => (
        <CardRow key={card.id} card={card} onPress={() => open(card)} />
      ))}
      <Touch
        style={styles.add}
        onPress={() => go.open('AddBankCard', { datas: cards.value, callBack: reload })}
      >
        <Image source={images.base.none_add_icon} style={styles.plus} />
        <Text style={styles.label}>添加银行卡</Text>
      </Touch>
    </WalletPage>
  );
}

const styles = StyleSheet.create({
  add: {
    ...layout.row,
    justifyContent: 'center',
    gap: 8,
    height: 56,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.blue,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  plus: { width: 18, height: 18 },
  label: { fontSize: 15, color: colors.blue },
});

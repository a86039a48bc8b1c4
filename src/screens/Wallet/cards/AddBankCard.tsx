/*
 * Collects the details of a bank card and posts them, with a switch for making it the default for
 * withdrawals. The four text values live in one `form` object whose keys match `FIELDS`, so the
 * rows, the check for blanks and the request body share the same names. After a success the
 * opener's `callBack` runs and the page closes.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { layout } from '@/base/theme';
import { InputRow, ValueRow } from '@/components/forms/rows';
import { Switch } from '@/components/forms/Switch';
import { MarqueeLabel } from '@/components/MarqueeLabel';
import { postBankAdd } from '@/services/userBank';
import { useClose, useParams } from '@/shell/go';
import { useSubmit } from '@/shell/useSubmit';
import { MainButton, Note, Panel, WalletPage } from '../parts/WalletPage';

const NOTICE =
  '请您添加其他小伙伴的银行卡，添加后视同您可以将部分任务委托给该银行卡持卡人完成，提现完成后，该款项将直接转至该银行卡内。';

/**
 * `as const` keeps each `key` a literal type, which lets `form[key]` type-check. A new entry here
 * needs a matching key in the initial `form`, or its input has no value to start from.
 */
const FIELDS = [
  { key: 'idName', label: '姓名', placeholder: '请输入持卡人姓名' },
  { key: 'bankPhoneNo', label: '手机号', placeholder: '请输入银行预留手机号' },
  { key: 'idNo', label: '身份证号', placeholder: '请输入身份证号' },
  { key: 'bankNo', label: '银行卡号', placeholder: '请输入银行卡号' },
] as const;

export default function AddBankCard() {
  // `datas` is the opener's card list and may be undefined. An empty list starts the switch on,
  // while a filled or undefined one starts it off; later changes to the list don't move the
  // switch.
  const { datas, callBack } = useParams<'AddBankCard'>();
  const close = useClose();
  const [form, setForm] = useState({ idName: '', bankPhoneNo: '', idNo: '', bankNo: '' });
  // An unknown list may hold a default card, which must not be replaced unasked.
  const [isDefault, setDefault] = useState(datas?.length === 0);
  const submit = useSubmit();

  // `form` is spread first, then `bankName` is sent empty and the switch as 1 or 0. `callBack` is
  // also given for an unknown outcome, since the card may have been stored even though no answer
  // confirmed it; `close` is left out there, so the entries stay on screen.
  const add = () =>
    submit(() => postBankAdd({ ...form, bankName: '', isDefault: Number(isDefault) }), {
      spinner: true,
      done: '添加成功',
      onSuccess: () => callBack?.(),
      onSuccessIfMounted: close,
      onUnknownOutcome: callBack,
    });

  return (
    <WalletPage title="增加银行卡">
      <View style={styles.notice}>
        <Image source={images.base.icon_horn} style={styles.horn} />
        <View style={layout.fill}>
          <MarqueeLabel text={NOTICE} duration={20_000} style={styles.noticeText} />
        </View>
      </View>
      <Note>！每位持卡人名下提现金额超过1500元可能产生个人所得税</Note>
      <Panel flush>
        {FIELDS.map(({ key, label, placeholder }) => (
          <InputRow
            key={key}
            label={label}
            placeholder={placeholder}
            value={form[key]}
            onChangeText={(text) => setForm((before) => ({ ...before, [key]: text }))}
          />
        ))}
        <ValueRow label="设置默认提现">
          <Switch label="设置默认提现" isOn={isDefault} onChange={setDefault} />
        </ValueRow>
      </Panel>
      <MainButton title="添加" disabled={Object.values(form).includes('')} onPress={add} />
    </WalletPage>
  );
}

const styles = StyleSheet.create({
  notice: {
    ...layout.row,
    gap: 8,
    height: 36,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: '#FFF4E5',
  },
  horn: { width: 18, height: 18 },
  noticeText: { fontSize: 13, color: '#E07B16' },
});

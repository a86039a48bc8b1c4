/*
 * Takes a withdrawal from the typed amount to its receipt. `previewFee` checks the input and asks
 * the server for the fee, the dialog shows that preview, and `withdraw` asks for the payment
 * password and sends the order. The preview kept in state joins the two halves: what is sent are
 * the figures that were confirmed, not the text in the field. The balances supply the default card
 * and the minimum, and block the main button while they are stale.
 */
import { useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { emit } from '@/base/events';
import { colors } from '@/base/theme';
import { usePaymentPassword } from '@/components/checkout/usePaymentPassword';
import { WithdrawalModal } from '@/components/wallet/dialogs';
import { AutoHeightWebView } from '@/components/web/AutoHeightWebView';
import { getSysIntro } from '@/services/basics';
import { getWithdrawShowMsg } from '@/services/userAccount';
import type { BankCardRecord } from '@/services/userBank';
import { postApplyForWithdraw, postCalculateFee, type WithdrawFeePreview } from '@/services/userWithdraw';
import { UnknownOutcome } from '@/shell/failureText';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { sendOnce } from '@/shell/sendOnce';
import { useAnswer } from '@/shell/useAnswer';
import { usePresence } from '@/shell/usePresence';
import { useSubmit } from '@/shell/useSubmit';
import { lastFour } from '../cards/cardNumber';
import { CardRow } from '../cards/CardRow';
import { AmountPanel } from '../parts/AmountPanel';
import { withdrawalProblem } from '../parts/amountRules';
import { useBalances } from '../parts/balances';
import { MainButton, Note, RetryPanel, WalletPage } from '../parts/WalletPage';
import { newMove, OPERATION } from '../records/records';

const WITHDRAWAL_TIPS = '8';

/** An answer without the receipt's number counts as lost, for the money may have gone. */
async function apply(form: Parameters<typeof postApplyForWithdraw>[0]) {
  // Answers with another return code pass through unchanged, number or not; just '0000' without a
  // `payNo` is treated as an unknown outcome.
  const answer = await postApplyForWithdraw(form);
  if (answer.returnCode === '0000' && !answer.data?.payNo) throw new UnknownOutcome();
  return answer;
}

export default function Withdrawal() {
  const figures = useBalances(getWithdrawShowMsg);
  const tips = useAnswer(() => getSysIntro(WITHDRAWAL_TIPS)).value?.content;
  const [pickedCard, setPickedCard] = useState<BankCardRecord>();
  const [money, setMoney] = useState('');
  // The dialog gets its own copy through `show`; this one is for `withdraw`, which takes no
  // argument.
  const [preview, setPreview] = useState<WithdrawFeePreview>();
  const confirmation = useRef<Dialog<[preview: WithdrawFeePreview]>>(null);
  const password = usePaymentPassword();
  const submit = useSubmit();
  const { isMounted } = usePresence();
  // A card picked by the user wins over the one that came with the balances. Until either exists,
  // `previewFee` asks for a card.
  const card = pickedCard ?? figures.value?.userBankReps;
  const minimum = figures.value?.minOperateWithdrawalAmount ?? '';

  // Asks the server for the current amount instead of using the balances already loaded. `money`
  // is the text at the time of the press: if it was '5' and is '50' when the answer comes, '50'
  // stays; if it is still '5', the full amount replaces it.
  const fillAll = () =>
    submit(getWithdrawShowMsg, {
      spinner: true,
      keepKeyboard: true,
      // Null would end up in the field as a word; 0 is a valid answer.
      requires: ({ thisOperateWithdrawalAmount }) => thisOperateWithdrawalAmount != null,
      // What was typed meanwhile stays.
      onSuccessIfMounted: ({ thisOperateWithdrawalAmount }) =>
        setMoney((typed) => (typed === money ? String(thisOperateWithdrawalAmount) : typed)),
    });

  const previewFee = () => {
    Keyboard.dismiss();
    // The card is checked before the amount, so one problem is reported at a time.
    const problem = card ? withdrawalProblem(money, minimum) : '请选择银行卡';
    if (problem) return toast(problem);
    return submit(() => postCalculateFee({ payAmount: money }), {
      spinner: true,
      // Both figures are sent back by `withdraw`, and the received amount also appears on the
      // receipt, so a preview lacking either must not reach the dialog.
      requires: ({ payAmount, receivedAmount }) => payAmount != null && receivedAmount != null,
      onSuccessIfMounted: (data) => {
        setPreview(data);
        confirmation.current?.show(data);
      },
    });
  };

  const withdraw = () => {
    // Narrows both types; the dialog is opened after a card was found and a preview stored.
    if (!card || !preview) return;
    const { payAmount, receivedAmount, feeRate, fee } = preview;
    // The server's own figures go back to it, so editing the field after the preview does not
    // change what is sent.
    const form = { userBankId: card.id, payAmount, receivedAmount, feeRate, fee };
    // Builds from an order number the fields that `onSuccessIfMounted` reads. With its empty
    // `info`, ResultDetail would show the first step alone.
    const newReceipt = newMove(OPERATION.withdrawal, payAmount, (payNo) => ({
      info: '',
      payNo,
      receiveAmount: receivedAmount,
    }));
    password.ask((paymentPwd) => sendOnce(apply, { ...form, paymentPwd }, newReceipt), {
      failed: '提现失败',
      // Other screens are told by the event even if this one is gone. The toast then stands in for
      // the receipt, which is opened just from a mounted screen.
      onSuccess: () => {
        emit('withdrawalSent');
        if (!isMounted()) toast('提现申请已提交，请耐心等待');
      },
      // Replacing this screen keeps the back button from returning to a form that was already
      // sent. The card number is cut to its last digits before it is passed on.
      onSuccessIfMounted: ({ info, payNo, receiveAmount }) =>
        go.replace('ResultDetail', {
          info,
          orderNo: payNo,
          receiveAmount,
          bankName: card.bankName,
          bankNo: lastFour(card.bankNo),
        }),
      // The money may have left the account, so the loaded balances can't be relied on, and
      // listeners are told as after a success.
      onUnknownOutcome: () => {
        figures.invalidate();
        emit('withdrawalSent');
      },
    });
  };

  // The tips are HTML, so their margins and colour come from a style element put before the
  // content. Without tips the web view is left out.
  return (
    <WalletPage
      title="提现"
      fixed={
        <>
          <WithdrawalModal ref={confirmation} quiteBtn={withdraw} />
          {password.dialogs}
        </>
      }
    >
      <RetryPanel answer={figures} />
      <CardRow compact card={card} onPress={() => go.push('BankCard', { callBack: setPickedCard })} />
      <AmountPanel
        heading="经营收益"
        label="提现金额"
        hint={`最低可提现${minimum}元`}
        footnote={`待提现经营收益金额：¥ ${figures.value?.haveOperateWithdrawalAmount ?? ''}`}
        value={money}
        onChange={setMoney}
        onAll={fillAll}
      />
      <MainButton title="确认提现" disabled={figures.isStale} onPress={previewFee} />
      <View>
        <Note>温馨提示： </Note>
        {!!tips && (
          <AutoHeightWebView
            size={12}
            content={`<style>p { margin: 0.3em 0; } #content { color: ${colors.secondary}; }</style>${tips}`}
          />
        )}
      </View>
    </WalletPage>
  );
}

/*
 * Builds gallery samples of the payment dialogs by handing each modal to opened, along with its
 * props and the values its show method receives. The callbacks come from toastCall, so a dialog
 * that calls one puts the callback's name and arguments on screen.
 */
import {
  BottomModal,
  IncomeModal,
  ReasonModal,
  WithdrawalModal,
  ConsumptionModal,
  GoldModal,
  PaymentModal,
  PayModal,
  RechargeModal,
  SetPwdModal,
} from '@/components';
import { opened, toastCall } from '../opened';

/**
 * Values after the props object reach show in the same order. The withdrawal figures must agree
 * with each other: 200.00 × 0.095 = 19.00, and 200.00 − 19.00 = 181.00.
 */
export const checkout = {
  PayModal: opened(PayModal, { payBtn: toastCall('payBtn'), forgetPwd: toastCall('forgetPwd') }),
  SetPwdModal: opened(SetPwdModal, { successBtn: toastCall('successBtn'), warnBtn: toastCall('warnBtn') }),
  ConsumptionModal: opened(ConsumptionModal, {}, '39.9'),
  PaymentModal: opened(PaymentModal, { quite: toastCall('quite') }, 58.8, 39.9),
  RechargeModal: opened(RechargeModal, { quite: toastCall('quite') }, 30),
  WithdrawalModal: opened(
    WithdrawalModal,
    { quiteBtn: toastCall('quiteBtn') },
    {
      payAmount: '200.00',
      fee: '19.00',
      feeRate: 0.095,
      receivedAmount: '181.00',
      describes: '服务费从提现金额中扣除。',
    },
  ),
  BottomModal: opened(BottomModal, { onPress: toastCall('onPress') }, 0),
  IncomeModal: opened(IncomeModal, { changeBtn: toastCall('changeBtn') }, 2, 80, 380),
  ReasonModal: opened(ReasonModal, {}, '380.00'),
  GoldModal: opened(GoldModal, { quite: toastCall('quite') }, 200, 39.9),
};

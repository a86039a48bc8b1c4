import {
  ConsumptionModal,
  GoldModal,
  PaymentModal,
  PayModal,
  RechargeModal,
  SetPwdModal,
} from '@/components';
import { opened, toastCall } from '../opened';

export const checkout = {
  PayModal: opened(PayModal, { payBtn: toastCall('payBtn'), forgetPwd: toastCall('forgetPwd') }),
  SetPwdModal: opened(SetPwdModal, { successBtn: toastCall('successBtn'), warnBtn: toastCall('warnBtn') }),
  ConsumptionModal: opened(ConsumptionModal, {}, '39.9'),
  PaymentModal: opened(PaymentModal, { quite: toastCall('quite') }, 58.8, 39.9),
  RechargeModal: opened(RechargeModal, { quite: toastCall('quite') }, 30),
  GoldModal: opened(GoldModal, { quite: toastCall('quite') }, 200, 39.9),
};

/*
 * Makes self-opening samples of the notice dialogs, among them the real-name verification steps.
 * Callbacks used by several dialogs are created once at the top, and the rest are written where
 * they are used. A toast names the callback but not the dialog it came from, which is enough
 * because the gallery shows one sample at a time.
 */
import {
  BindModal,
  ExamineModal,
  ExpireMoadl,
  PostListModal,
  RealNameFailModal,
  RealNameFirstModal,
  RealNameGuideModal,
  RealNameSuccessModal,
  ReceivedModal,
  SetMealModal,
  SignoutModal,
  TeenagersModal,
} from '@/components';
import { opened, toastCall } from '../opened';

const cancelBtn = toastCall('cancelBtn');
const quiteBtn = toastCall('quiteBtn');
const goRealName = toastCall('goRealName');
const remindBtn = toastCall('remindBtn');

/**
 * Data takes two routes here: RealNameFailModal reads its rejection reason from a prop, while
 * PostListModal gets { comboId: 7 } through show.
 */
export const notices = {
  SignoutModal: opened(SignoutModal, { onPress: toastCall('onPress') }),
  SetMealModal: opened(SetMealModal, { cancelBtn, quiteBtn }),
  ExamineModal: opened(ExamineModal, { quite: toastCall('quite') }),
  BindModal: opened(BindModal, { bindBtn: toastCall('bindBtn') }),
  PostListModal: opened(PostListModal, { cancelBtn, quiteBtn }, { comboId: 7 }),
  TeenagersModal: opened(TeenagersModal, { openBtn: toastCall('openBtn') }),
  ExpireMoadl: opened(ExpireMoadl, {}),
  RealNameGuideModal: opened(RealNameGuideModal, { goRealName }),
  RealNameFirstModal: opened(RealNameFirstModal, { goRealName, remindBtn }),
  RealNameSuccessModal: opened(RealNameSuccessModal, { goCourse: toastCall('goCourse'), remindBtn }),
  RealNameFailModal: opened(RealNameFailModal, {
    goRealName,
    remindBtn,
    attestationAuditReason: '身份证正面照片模糊，请在光线充足处重新拍摄。',
  }),
  ReceivedModal: opened(ReceivedModal, { watchCourse: toastCall('watchCourse') }),
};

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
import { opened, told } from '../opened';

const cancelBtn = told('cancelBtn');
const quiteBtn = told('quiteBtn');
const goRealName = told('goRealName');
const remindBtn = told('remindBtn');

export const notices = {
  SignoutModal: opened(SignoutModal, { onPress: told('onPress') }),
  SetMealModal: opened(SetMealModal, { cancelBtn, quiteBtn }),
  ExamineModal: opened(ExamineModal, { quite: told('quite') }),
  BindModal: opened(BindModal, { bindBtn: told('bindBtn') }),
  PostListModal: opened(PostListModal, { cancelBtn, quiteBtn }, { comboId: 7 }),
  TeenagersModal: opened(TeenagersModal, { openBtn: told('openBtn') }),
  ExpireMoadl: opened(ExpireMoadl, {}),
  RealNameGuideModal: opened(RealNameGuideModal, { goRealName }),
  RealNameFirstModal: opened(RealNameFirstModal, { goRealName, remindBtn }),
  RealNameSuccessModal: opened(RealNameSuccessModal, { goCourse: told('goCourse'), remindBtn }),
  RealNameFailModal: opened(RealNameFailModal, {
    goRealName,
    remindBtn,
    attestationAuditReason: '身份证正面照片模糊，请在光线充足处重新拍摄。',
  }),
  ReceivedModal: opened(ReceivedModal, { watchCourse: told('watchCourse') }),
};

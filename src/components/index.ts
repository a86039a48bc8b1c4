export { ActivityCell } from '@/components/adverts/ActivityCell';
export { BannerView } from '@/components/adverts/BannerView';
export { RelatedView } from '@/components/adverts/RelatedView';
export { AutoGrowInput } from '@/components/forms/AutoGrowInput';
export { AutoHeightWebView } from '@/components/web/AutoHeightWebView';
export { BottomGaryView } from './BottomGaryView';
export { CourseCell, CourseCell1, SetmealItem } from '@/components/cells/cards';
export {
  ArticleCell,
  ColectSetmealCell,
  CollectVideoCell,
  CurriculumCell,
  CurriculumCell1,
  LatelyCell,
  NoPhoto,
  PackageCell,
  PhotoCell,
} from '@/components/cells/collected';
export { CombinationCell } from '@/components/cells/CombinationCell';
export { LoginHeadView } from '@/components/cells/LoginHeadView';
export { CollectionRecordCell, MyOrderCollectionRecordCell, OrderCell } from '@/components/cells/orders';
export { SetmealCell } from '@/components/cells/SetmealCell';
export { VideoCell, VideoCell1, VideoCell2, VideoCell3 } from '@/components/cells/tiles';
export {
  GuideModal,
  MedalRuleModal,
  PackageModal,
  ProgressModal,
  RuleModal,
  SecurityModal,
  ShareRuleModal,
  SignRuleModal,
  SuccessModal,
  TaskModal,
  WrittenWordsModal,
} from '@/components/dialogs/cards/cards';
export {
  ActionSheetModal,
  BottomModal,
  CententModal,
  ChooseModal,
  ContentModal,
  CourseModal,
  DetailModal,
  ReportModal,
} from '@/components/dialogs/choices/sheets';
export {
  ChargeGoldModal,
  ConsumptionModal,
  GoldModal,
  PayModal,
  SetPwdModal,
} from '@/components/checkout/dialogs';
export { PaymentModal, RechargeModal } from '@/components/checkout/payMethodDialogs';
export { PasswordInput } from '@/components/checkout/PasswordInput';
export { Empty, EmptyView } from './Empty';
export { ActivationCodeModal, CarNumberModal, ExchangeModal } from '@/components/dialogs/entry/entries';
export { LineView } from './LineView';
export { CodeInput } from '@/components/forms/CodeInput';
export { ContentCell } from '@/components/comments/ContentCell';
export { CountDown } from '@/components/forms/CountDown';
export {
  AutoFlatList,
  MoreAutoFlatList,
  SearchAutoFlatList,
  SearchMoreAutoFlatList,
} from '@/components/lists/PagedList';
export { Loading, Loading1 } from './Loading';
export { MarqueeLabel } from './MarqueeLabel';
export { MedalFloatIaImage } from './MedalFloatIaImage';
export { NavBar } from './NavBar';
export {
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
} from '@/components/dialogs/notices/notices';
export {
  CalendarModal,
  ChildrenModal,
  MarriageModal,
  OccupationModal,
  TimeModal,
} from '@/components/dialogs/pickers/pickers';
export { ProvinceCityArea } from '@/components/dialogs/pickers/ProvinceCityArea';
export {
  MissModal,
  ObtainMedalModal,
  OtherMedalModal,
  ShareMedalModal,
  ViewMedalModal,
} from '@/components/rewards/dialogs';
export {
  ActivityShareModal,
  CreationShareModal,
  ForwardShareModal,
  ShareModal,
  ShareModal1,
  ShareModal2,
} from '@/components/sharing/sheets';
export { spinner as Loader } from '@/shell/feedback';
export { TagLabel } from './TagLabel';
export { IncomeModal, ReasonModal, WithdrawalModal } from '@/components/wallet/dialogs';
export { CoursePopupCell } from '@/components/purchase/CoursePopupCell';
export { PurchaseCoursePopup } from '@/components/purchase/PurchaseCoursePopup';
export {
  EnterpriseOrderModal,
  OrderModal,
  OrderModal1,
  PurchaseOrderFirstModal,
  PurchaseOrderModal,
  PurchaseOrderModal1,
} from '@/components/purchase/quantitySheets';
export { SecondEnterpriseOrderModal } from '@/components/purchase/SecondEnterpriseOrderModal';
export { BottomTabBar } from '@react-navigation/bottom-tabs';

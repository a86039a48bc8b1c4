export { ActivityCell } from './adverts/ActivityCell';
export { BannerView } from './adverts/BannerView';
export { RelatedView } from './adverts/RelatedView';
export { AutoGrowInput } from './AutoGrowInput';
export { AutoHeightWebView } from './AutoHeightWebView';
export { BottomGaryView } from './BottomGaryView';
export { CourseCell, CourseCell1, SetmealItem } from './cells/cards';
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
} from './cells/collected';
export { CombinationCell } from './cells/CombinationCell';
export { LoginHeadView } from './cells/LoginHeadView';
export { CollectionRecordCell, MyOrderCollectionRecordCell, OrderCell } from './cells/orders';
export { SetmealCell } from './cells/SetmealCell';
export { VideoCell, VideoCell1, VideoCell2, VideoCell3 } from './cells/tiles';
export {
  MedalRuleModal,
  PackageModal,
  RuleModal,
  ShareRuleModal,
  SignRuleModal,
  TaskModal,
  WrittenWordsModal,
} from './cards/htmlCards';
export { GuideModal, ProgressModal, SecurityModal, SuccessModal } from './cards/taskCentre';
export {
  ActionSheetModal,
  CententModal,
  ChooseModal,
  ContentModal,
  CourseModal,
  DetailModal,
  ReportModal,
} from './choices/sheets';
export { Empty, EmptyView } from './Empty';
export { ActivationCodeModal, CarNumberModal, ExchangeModal } from './entry/entries';
export { LineView } from './LineView';
export { CodeInput } from './CodeInput';
export { ContentCell } from './comments/ContentCell';
export { CountDown } from './CountDown';
export {
  AutoFlatList,
  MoreAutoFlatList,
  SearchAutoFlatList,
  SearchMoreAutoFlatList,
} from './lists/PagedList';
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
} from './notices/notices';
export { CalendarModal, ChildrenModal, MarriageModal, OccupationModal, TimeModal } from './pickers/pickers';
export { ProvinceCityArea } from './pickers/ProvinceCityArea';
export {
  MissModal,
  ObtainMedalModal,
  OtherMedalModal,
  ShareMedalModal,
  ViewMedalModal,
} from './rewards/dialogs';
export {
  ActivityShareModal,
  CreationShareModal,
  ForwardShareModal,
  ShareModal,
  ShareModal1,
  ShareModal2,
} from './sharing/sheets';
export { spinner as Loader } from '../shell/feedback';
export { TagLabel } from './TagLabel';

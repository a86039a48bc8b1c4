export { AutoHeightWebView } from './AutoHeightWebView';
export {
  AutoFlatList,
  MoreAutoFlatList,
  SearchAutoFlatList,
  SearchMoreAutoFlatList,
} from './lists/PagedList';
export { NavBar } from './NavBar';
export {
  ActivityShareModal,
  CreationShareModal,
  ForwardShareModal,
  ShareModal,
  ShareModal1,
  ShareModal2,
} from './sharing/sheets';

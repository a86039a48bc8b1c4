import {
  ActivityShareModal,
  CreationShareModal,
  ForwardShareModal,
  ShareModal,
  ShareModal1,
  ShareModal2,
} from '../../src/components';
import { opened, told } from '../opened';

const onPress = told('onPress');

export const sharing = {
  ShareModal: opened(ShareModal, { onPress }),
  ShareModal1: opened(ShareModal1, { onPress }),
  ShareModal2: opened(ShareModal2, { onPress }),
  CreationShareModal: opened(CreationShareModal, { onPress }),
  ForwardShareModal: opened(ForwardShareModal, { onPress }),
  ActivityShareModal: opened(ActivityShareModal, { onPress }),
};

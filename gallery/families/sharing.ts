/*
 * Opens the share dialogs as samples, all reporting through the same onPress toast.
 */
import {
  ActivityShareModal,
  CreationShareModal,
  ForwardShareModal,
  ShareModal,
  ShareModal1,
  ShareModal2,
} from '@/components';
import { opened, toastCall } from '../opened';

const onPress = toastCall('onPress');

/**
 * ShareModal and ShareModal1 appear twice, with and without type '1'. The const assertion keeps
 * '1' a literal type rather than a plain string.
 */
export const sharing = {
  ShareModal: opened(ShareModal, { onPress }),
  ShareModal1: opened(ShareModal1, { onPress }),
  'ShareModal type 1': opened(ShareModal, { onPress, type: '1' as const }),
  'ShareModal1 type 1': opened(ShareModal1, { onPress, type: '1' as const }),
  ShareModal2: opened(ShareModal2, { onPress }),
  CreationShareModal: opened(CreationShareModal, { onPress }),
  ForwardShareModal: opened(ForwardShareModal, { onPress }),
  ActivityShareModal: opened(ActivityShareModal, { onPress }),
};

import { toast } from './feedback';
import { go } from './go';
import { user } from './user';

/** "member": signed in, and not as a visitor. "creator": may publish. "buyer": may order. */
type Need = 'signedIn' | 'member' | 'creator' | 'buyer';

/** Whether the user has the right; if not, says so. */
export function hasRight(right: 'creationCenter' | 'generalOrder' | 'purchaseOrder' | 'myWallet') {
  const isGranted = user(right) === '1';
  if (!isGranted) toast('暂无权限');
  return isGranted;
}

/** Whether the user meets the requirement; if not, opens the login or says why. */
export function passes(need: Need) {
  if (!user('userId')) {
    go.open('Login');
    return false;
  }
  if (need === 'member' && (user('userLevel') === '6' || ['', '0'].includes(user('isRealName')))) {
    go.open('TypeLogin');
    return false;
  }
  if (need === 'creator') return hasRight('creationCenter');
  if (need === 'buyer') return hasRight('generalOrder');
  return true;
}

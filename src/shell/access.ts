import { toast } from './feedback';
import { go } from './go';
import { user } from './user';

/** "member": signed in, and not as a visitor. "creator": may publish. "buyer": may order. */
type Need = 'signedIn' | 'member' | 'creator' | 'buyer';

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
  if (
    (need === 'creator' && user('creationCenter') !== '1') ||
    (need === 'buyer' && user('generalOrder') !== '1')
  ) {
    toast('暂无权限');
    return false;
  }
  return true;
}

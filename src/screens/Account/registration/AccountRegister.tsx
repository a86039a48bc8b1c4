/*
 * Registration by name with the first field focused and password entry capped at 20 characters.
 */
import { useParams } from '@/shell/go';
import { NameRegistration } from './NameRegistration';

export default function AccountRegister() {
  return (
    <NameRegistration
      autoFocus
      maxPasswordLength={20}
      params={useParams<'AccountRegister'>()}
      placeholders={['请输入密码', '请确认密码']}
    />
  );
}

/*
 * Registration by name without initial focus and without a typing limit on the passwords.
 */
import { useParams } from '@/shell/go';
import { NameRegistration } from './NameRegistration';

export default function NewAccountRegister() {
  return (
    <NameRegistration
      params={useParams<'NewAccountRegister'>()}
      placeholders={['密码（6-20位字母数字组合）', '确认密码']}
    />
  );
}

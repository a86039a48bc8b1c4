/*
 * Hands the route's parameters to `NameRegistration` as `given`, with placeholders for both
 * password fields.
 */
import { NameRegistration } from '../../components/account/NameRegistration';
import { useParams } from '../../shell/go';

export default function AccountRegister() {
  return (
    <NameRegistration given={useParams<'AccountRegister'>()} placeholders={['请输入密码', '请确认密码']} />
  );
}

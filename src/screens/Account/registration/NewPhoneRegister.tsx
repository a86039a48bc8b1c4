/*
 * Phone registration without an invitation field; entries with codes alone continue at
 * NewAccountRegister.
 */
import { PhoneRegistration } from './PhoneRegistration';

export default function NewPhoneRegister() {
  return <PhoneRegistration button="同意协议并登录" nameRoute="NewAccountRegister" />;
}

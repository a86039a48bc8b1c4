/*
 * Phone registration with an invitation field; entries with codes alone continue at
 * AccountRegister.
 */
import { PhoneRegistration } from './PhoneRegistration';

export default function PhoneRegister() {
  return <PhoneRegistration withInvitation button="注册" nameRoute="AccountRegister" />;
}

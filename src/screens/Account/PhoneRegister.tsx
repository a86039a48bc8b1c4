/*
 * Shows the shared phone registration with the invitation option on and `AccountRegister` as its
 * route for registering by name.
 */
import { PhoneRegistration } from './parts/PhoneRegistration';

export default function PhoneRegister() {
  return <PhoneRegistration withInvitation button="注册" nameRoute="AccountRegister" />;
}

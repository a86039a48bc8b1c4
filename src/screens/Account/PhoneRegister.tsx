import { PhoneRegistration } from './parts/PhoneRegistration';

export default function PhoneRegister() {
  return <PhoneRegistration invited button="注册" byName="AccountRegister" />;
}

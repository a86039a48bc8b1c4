import { PhoneRegistration } from '../../components/account/PhoneRegistration';

export default function PhoneRegister() {
  return <PhoneRegistration invited button="注册" byName="AccountRegister" />;
}

import { NameRegistration } from '../../components/account/NameRegistration';
import { useParams } from '../../shell/go';

export default function AccountRegister() {
  return <NameRegistration {...useParams<'AccountRegister'>()} />;
}

/*
 * Spreads the route's parameters into `NameRegistration`, which does the registering.
 */
import { NameRegistration } from '../../components/account/NameRegistration';
import { useParams } from '../../shell/go';

export default function NewAccountRegister() {
  return <NameRegistration {...useParams<'NewAccountRegister'>()} />;
}

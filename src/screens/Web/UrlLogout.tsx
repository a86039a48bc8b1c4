/*
 * Shows the notice on closing an account from its configured address.
 */
import { LOGOUT_NOTICE_URL } from '@/base/config';
import { Page } from '@/components/web/Page';

export default function UrlLogout() {
  return <Page title="Quorilex注销须知" url={LOGOUT_NOTICE_URL} />;
}

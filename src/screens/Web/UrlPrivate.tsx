/*
 * Shows the privacy policy at its configured address, with a shorter title than ProtectionDetail.
 */
import { PRIVACY_PAGE_URL } from '@/base/config';
import { Page } from '@/components/web/Page';

export default function UrlPrivate() {
  return <Page title="隐私协议" url={PRIVACY_PAGE_URL} />;
}

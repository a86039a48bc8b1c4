/*
 * Shows the privacy policy at the same configured address as UrlPrivate, under another title.
 */
import { PRIVACY_PAGE_URL } from '@/base/config';
import { Page } from '@/components/web/Page';

export default function ProtectionDetail() {
  return <Page title="Quorilex隐私保护政策" url={PRIVACY_PAGE_URL} />;
}

/*
 * Shows the configured agreement address in the shared web page.
 */
import { DISTRIBUTION_AGREEMENT_URL } from '@/base/config';
import { Page } from '@/components/web/Page';

export default function Distribution() {
  return <Page url={DISTRIBUTION_AGREEMENT_URL} />;
}

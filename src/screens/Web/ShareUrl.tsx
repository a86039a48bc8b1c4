/*
 * Shows the page whose address comes in the route's `activUrl`, under a fixed title.
 */
import { Page } from '@/components/web/Page';
import { useParams } from '@/shell/go';

export default function ShareUrl() {
  return <Page title="活动" url={useParams<'ShareUrl'>().activUrl} />;
}

import { useParams } from '@/shell/go';
import { Page } from './Page';

export default function ShareUrl() {
  return <Page title="活动" url={useParams<'ShareUrl'>().activUrl} />;
}

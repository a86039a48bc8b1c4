/*
 * Shows the web page at the route's `url` parameter under a fixed title.
 */
import { Page } from '@/components/web/Page';
import { useParams } from '@/shell/go';

export default function VotingActivit() {
  return <Page title="投票活动" url={useParams<'VotingActivit'>().url} />;
}

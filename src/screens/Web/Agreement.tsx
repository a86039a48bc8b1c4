/*
 * Loads the agreement named by the route's `protocolId` and shows it as HTML. The id is also the
 * request's key, and a missing one becomes an empty string.
 */
import { HtmlScreen } from '@/components/web/HtmlScreen';
import { getApiProtocolContent } from '@/services/basics';
import { useParams } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';

export default function Agreement() {
  const { protocolId = '' } = useParams<'Agreement'>();
  const answer = useAnswer(() => getApiProtocolContent(protocolId), { key: protocolId });
  return <HtmlScreen title="用户协议" answer={answer} missingText="没有找到这份协议" />;
}

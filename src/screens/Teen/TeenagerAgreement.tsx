/*
 * Fetches the teen terms by their protocol type and shows them as HTML, provided the answer has
 * content.
 */
import { HtmlScreen } from '@/components/web/HtmlScreen';
import { getApiProtocol, PROTOCOL_TYPE } from '@/services/basics';
import { useAnswer } from '@/shell/useAnswer';

export default function TeenagerAgreement() {
  const terms = useAnswer(() => getApiProtocol(PROTOCOL_TYPE.teen), { requires: ({ content }) => content });
  return <HtmlScreen title="儿童/青少年使用须知" answer={terms} />;
}

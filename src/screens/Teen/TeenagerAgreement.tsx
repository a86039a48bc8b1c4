import { HtmlScreen } from '@/components/web/HtmlScreen';
import { getApiProtocol } from '@/services/basics';
import { useAnswer } from '@/shell/useAnswer';

const TEEN_TERMS = 5;

export default function TeenagerAgreement() {
  const terms = useAnswer(() => getApiProtocol(TEEN_TERMS), { requires: ({ content }) => content });
  return <HtmlScreen title="儿童/青少年使用须知" answer={terms} />;
}

/*
 * Loads the basic information when opened and shows it as an HTML page.
 */
import { HtmlScreen } from '@/components/web/HtmlScreen';
import { getBasicsInfo } from '@/services/basics';
import { useAnswer } from '@/shell/useAnswer';

export default function AboutDetail() {
  const about = useAnswer(getBasicsInfo);
  return <HtmlScreen title="关于我们" answer={about} />;
}

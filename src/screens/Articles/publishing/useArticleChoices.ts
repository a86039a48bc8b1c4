import { labelProblem, selectedLabels } from '@/components/publishing/labels';
import { relatedIds } from '@/components/publishing/related';
import { useChoices } from '@/components/publishing/useChoices';

/** An article's labels and related items, in the form in which articles send them. */
export function useArticleChoices(title: string, text: string) {
  const { labels, related, fields, sheets } = useChoices({ heading: '标签', required: true, title, text });
  const names = selectedLabels(labels).map(({ labelName }) => labelName);
  return {
    fields,
    sheets,
    problem: labelProblem(labels, '请先添加标签'),
    sent: { ...relatedIds(related), labelName: names.join(',') },
  };
}

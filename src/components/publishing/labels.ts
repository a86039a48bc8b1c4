import { type Code, isOneOf, sameCode } from '@/base/codes';
import type { LabelRecord } from '@/services/publication';

export const MAX_LABELS = 6;
const MIN_LABELS = 3;

/** The chips on a form, and the ids of those that are sent, in the order in which they were selected. */
export interface Labels {
  confirmed: LabelRecord[];
  selected: Code[];
}

/** These labels, all selected. */
export const labelsOf = (list?: LabelRecord[] | null): Labels => ({
  confirmed: list ?? [],
  selected: (list ?? []).map(({ id }) => id),
});

export const isSelected = ({ selected }: Labels, id: Code) => isOneOf(id, selected);

export const deselect = (labels: Labels, id: Code): Labels => ({
  ...labels,
  selected: labels.selected.filter((other) => !sameCode(other, id)),
});

export const toggleLabel = (labels: Labels, id: Code): Labels =>
  isSelected(labels, id) ? deselect(labels, id) : { ...labels, selected: [...labels.selected, id] };

/** What a form sends. */
export const selectedLabels = ({ confirmed, selected }: Labels) =>
  selected.flatMap((id) => confirmed.find((label) => sameCode(label.id, id)) ?? []);

/** Why the labels can't be sent, if so. `whenNone` is the text for no label at all. */
export function labelProblem({ selected }: Labels, whenNone?: string) {
  if (selected.length >= MIN_LABELS) return undefined;
  return (!selected.length && whenNone) || '最少选择三个标签';
}

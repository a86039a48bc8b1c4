import { sameCode } from '@/base/codes';
import type { RelatedIds, RelatedItem, StoredChoices } from '@/services/publication';

export const MAX_RELATED = 3;

/** In the order of the form's sections. */
export const RELATED_KINDS = {
  course: { relatedType: '2', word: '课程', unit: '节', space: ' ' },
  package: { relatedType: '3', word: '套餐', unit: '个', space: '  ' },
  article: { relatedType: '1', word: '资讯', unit: '个', space: ' ' },
};

export type RelatedKind = keyof typeof RELATED_KINDS;

interface Picks {
  items: RelatedItem[];
  /** Until the sheet is first confirmed, its items don't reach the form; afterwards they do at once. */
  isConfirmed: boolean;
}

export type Related = Record<RelatedKind, Picks> & { isCustom: boolean };

/** The related items of a stored publication, or of a new one. */
export function relatedOf(stored?: StoredChoices): Related {
  const picks = (items?: RelatedItem[] | null) => ({ items: items ?? [], isConfirmed: !!stored });
  return {
    isCustom: sameCode(stored?.templateType, 1),
    course: picks(stored?.courses),
    package: picks(stored?.combos),
    article: picks(stored?.infors),
  };
}

export const chosenItems = (related: Related, kind: RelatedKind) =>
  related[kind].isConfirmed ? related[kind].items : [];

export const changePicks = (related: Related, kind: RelatedKind, change: Partial<Picks>): Related => ({
  ...related,
  [kind]: { ...related[kind], ...change },
});

export const removeRelated = (related: Related, kind: RelatedKind, { id }: RelatedItem) =>
  changePicks(related, kind, { items: related[kind].items.filter((item) => !sameCode(item.id, id)) });

/** What a form sends. `dropUnderDefault` sends no items under the default template. */
export function relatedIds(related: Related, { dropUnderDefault = false } = {}): RelatedIds {
  const ids = (kind: RelatedKind) =>
    dropUnderDefault && !related.isCustom ? [] : chosenItems(related, kind).map(({ id }) => id);
  return {
    templateType: related.isCustom ? 1 : 0,
    relatedCourses: ids('course'),
    relatedCombo: ids('package'),
    relatedInfor: ids('article'),
  };
}

/*
 * Keeps an article's chosen labels and related items, and hands out all that a form needs for
 * them. The fields and the sheets edit the same two states, so a choice made in either shows in
 * both. The fields open the sheets through refs, so the add buttons do nothing unless the caller
 * renders the sheets as well.
 */
import { useRef, useState } from 'react';
import { LabelField, RelatedFields } from '@/components/publishing/fields';
import { labelProblem, labelsOf, selectedLabels } from '@/components/publishing/labels';
import { type RelatedKind, relatedIds, relatedOf } from '@/components/publishing/related';
import { LabelPickerModal, RelatedPickerModal } from '@/components/publishing/sheets';
import type { Dialog } from '@/shell/Overlay';

/** The labels and related items of an article with this title and text. Render `sheets` last. */
export function useChoices(title: string, text: string) {
  const [labels, setLabels] = useState(labelsOf());
  const [related, setRelated] = useState(relatedOf());
  const labelSheet = useRef<Dialog>(null);
  // The dialog is told on opening which kind of item to pick, so one sheet serves all kinds.
  const relatedSheet = useRef<Dialog<[kind: RelatedKind]>>(null);
  // Sent as one string: labels A and B become "A,B", and no labels an empty string.
  const names = selectedLabels(labels).map(({ labelName }) => labelName);

  return {
    problem: labelProblem(labels, '请先添加标签'),
    sent: { ...relatedIds(related), labelName: names.join(',') },
    fields: (
      <>
        <LabelField
          required
          heading="标签"
          value={labels}
          onChange={setLabels}
          onAdd={() => labelSheet.current?.show()}
        />
        <RelatedFields
          value={related}
          onChange={setRelated}
          onAdd={(kind) => relatedSheet.current?.show(kind)}
        />
      </>
    ),
    sheets: (
      <>
        <LabelPickerModal ref={labelSheet} value={labels} onChange={setLabels} title={title} text={text} />
        <RelatedPickerModal ref={relatedSheet} value={related} onChange={setRelated} />
      </>
    ),
  };
}

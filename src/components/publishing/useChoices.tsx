import { useRef, useState } from 'react';
import type { StoredChoices } from '@/services/publication';
import type { Dialog } from '@/shell/Overlay';
import { LabelField, RelatedFields } from './fields';
import { labelsOf } from './labels';
import { type RelatedKind, relatedOf } from './related';
import { LabelPickerModal, RelatedPickerModal } from './sheets';

interface Options {
  /** The publication that is edited; missing for a new one. */
  stored?: StoredChoices;
  /** The heading of the labels, with a star if `required`. */
  heading: string;
  required?: boolean;
  /** The texts from which labels are recommended. */
  title: string;
  text: string;
}

/** The labels and related items of a publishing form. Render `fields` in the form and `sheets` last. */
export function useChoices({ stored, heading, required, title, text }: Options) {
  const [labels, setLabels] = useState(() => labelsOf(stored?.labelList));
  const [related, setRelated] = useState(() => relatedOf(stored));
  const labelSheet = useRef<Dialog>(null);
  const relatedSheet = useRef<Dialog<[kind: RelatedKind]>>(null);

  return {
    labels,
    related,
    fields: (
      <>
        <LabelField
          heading={heading}
          required={required}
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

/*
 * Lets the user collect up to six labels for a publication, from recommendations or a search. The
 * picks live in this component and reach the form through `onChange` when confirmed, whereas a
 * removal also deselects the label on the form at once. `PickerSheet` draws everything and calls
 * back into the functions here.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { sameCode } from '@/base/codes';
import { getListLabel, postRecommendedLabels } from '@/services/label';
import type { LabelRecord } from '@/services/publication';
import { toast } from '@/shell/feedback';
import type { Shown } from '@/shell/Overlay';
import { dataOrThrow, pageOf } from '@/shell/pageOf';
import { deselect, type Labels, labelsOf, MAX_LABELS } from './labels';
import { PickerSheet } from './PickerSheet';

export interface LabelSheetProps {
  value: Labels;
  onChange: (value: Labels) => void;
  /** The publication's title and text, for which labels are recommended. */
  title: string;
  text: string;
}

export default function LabelSheet({ value, onChange, title, text, dismiss }: LabelSheetProps & Shown) {
  // Only the starting value: later changes of `value` don't alter the picks while this stays
  // mounted.
  const [picks, setPicks] = useState(value.confirmed);

  const recommended = async () =>
    (await dataOrThrow(postRecommendedLabels({ articleContent: text.slice(0, 100), title }))) ?? [];
  // Recommendations ignore `page`, as they come in one piece. The keyboard is hidden whether the
  // request succeeds or fails.
  const search = (words: string, page: number) =>
    (words ? pageOf(getListLabel(10, page, words)) : recommended()).finally(Keyboard.dismiss);

  // The limit is tested first, so with six picks even a duplicate gets the limit's message. New
  // labels go to the front.
  const add = (label: LabelRecord) => {
    if (picks.length >= MAX_LABELS) toast('最多添加6个标签');
    else if (picks.some(({ id }) => sameCode(id, label.id))) toast('请勿重新添加');
    else setPicks([label, ...picks]);
  };

  return (
    <PickerSheet
      hasSuggestions
      closesOutside
      title="选择标签"
      placeholder="搜索标签"
      hint={picks.length ? `还可以添加${MAX_LABELS - picks.length}个标签` : '至少添加一个标签'}
      picks={picks}
      chipWidth={98}
      nameOf={({ labelName }) => labelName}
      search={search}
      onAdd={add}
      onRemove={({ id }) => {
        setPicks(picks.filter((label) => !sameCode(label.id, id)));
        // Closing without confirming leaves the chip on the form, but unselected.
        onChange(deselect(value, id));
      }}
      onConfirm={() => {
        // Selects all picks again, including those that were switched off on the form.
        onChange(labelsOf(picks));
        dismiss();
      }}
      onClose={dismiss}
    />
  );
}

/*
 * Lets the user search for related items of one kind and pick up to three. Unlike a sheet with its
 * own picks, this one keeps no state: each addition or removal goes through `onChange` into the
 * form's `Related` value at once. Confirming only sets `isConfirmed`, without which the form
 * doesn't show the items.
 */
import { sameCode } from '@/base/codes';
import { getRelatedInfor } from '@/services/information';
import type { RelatedItem } from '@/services/publication';
import { toast } from '@/shell/feedback';
import type { Shown } from '@/shell/Overlay';
import { pageOf } from '@/shell/pageOf';
import { PickerSheet } from './PickerSheet';
import {
  changePicks,
  MAX_RELATED,
  type Related,
  RELATED_KINDS,
  type RelatedKind,
  removeRelated,
} from './related';

export interface RelatedSheetProps {
  value: Related;
  onChange: (value: Related) => void;
}

type Props = RelatedSheetProps & Shown<[kind: RelatedKind]>;

export default function RelatedSheet({ value, onChange, args: [kind], dismiss }: Props) {
  // `space` goes before the number in the hint: with one course picked it reads "还可以添加 2 节课程".
  const { relatedType, word, unit, space } = RELATED_KINDS[kind];
  const { items } = value[kind];
  const atLeastOne = `至少添加一${unit}${word}`;

  // The limit comes before the duplicate test, so a fourth press on a picked item reports the
  // limit.
  const add = (item: RelatedItem) => {
    if (items.length >= MAX_RELATED) toast(`最多添加${MAX_RELATED}${unit}${word}`);
    else if (items.some(({ id }) => sameCode(id, item.id))) toast('请勿重新添加');
    else onChange(changePicks(value, kind, { items: [...items, item] }));
  };
  const confirm = () => {
    // Without items the sheet stays open and the kind's `isConfirmed` is left as it was.
    if (!items.length) return toast(atLeastOne);
    // Changes only the flag; the items are already in `value`.
    onChange(changePicks(value, kind, { isConfirmed: true }));
    return dismiss();
  };

  return (
    <PickerSheet
      title={`选择${word}`}
      placeholder={`请输入要搜索的${word}`}
      hint={items.length ? `还可以添加${space}${MAX_RELATED - items.length} ${unit}${word}` : atLeastOne}
      picks={items}
      nameOf={({ name }) => name}
      search={(words, page) => pageOf(getRelatedInfor(10, page, words, relatedType))}
      onAdd={add}
      onRemove={(item) => onChange(removeRelated(value, kind, item))}
      onConfirm={confirm}
      onClose={dismiss}
    />
  );
}

/*
 * Keeps a provisional pick while the user searches, and hands it to `onChange` only on confirming.
 * Closing the sheet in another way leaves the caller's course as it was.
 */
import { useState } from 'react';
import { PickerSheet } from '@/components/publishing/PickerSheet';
import { RELATED_KINDS } from '@/components/publishing/related';
import { getRelatedInfor } from '@/services/information';
import type { RelatedItem } from '@/services/publication';
import { toast } from '@/shell/feedback';
import type { Shown } from '@/shell/Overlay';
import { pageOf } from '@/shell/pageOf';

export interface CourseSheetProps {
  value?: RelatedItem;
  onChange: (course: RelatedItem) => void;
}

/** Picks the one course that a published note is about. */
export default function CourseSheet({ value, onChange, dismiss }: CourseSheetProps & Shown) {
  // One value rather than a list: adding a second course replaces the first, which keeps the
  // promise of the hint.
  const [pick, setPick] = useState(value);
  const confirm = () => {
    // Stays open without a pick, so `onChange` never gets undefined.
    if (!pick) return toast('请添加课程');
    onChange(pick);
    dismiss();
  };
  return (
    <PickerSheet
      title="选择课程"
      placeholder="搜索课程"
      whenNoWords="请输入要搜索的课程"
      hint="最多只能选择一节课程"
      picks={pick ? [pick] : []}
      nameOf={({ name }) => name}
      search={(words, page) => pageOf(getRelatedInfor(10, page, words, RELATED_KINDS.course.relatedType))}
      onAdd={setPick}
      onRemove={() => setPick(undefined)}
      onConfirm={confirm}
      onClose={dismiss}
    />
  );
}

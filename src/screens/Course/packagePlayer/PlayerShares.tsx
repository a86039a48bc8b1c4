/*
 * Keeps the share sheets mounted and lets the parent open them through a ref. The package and the
 * current course are shared from props, whereas a catalogue item needs its detail fetched first,
 * which is then kept in state as the subject of its own sheet.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Share, type ShareSubject, type Sharing } from '@/components/sharing/Share';
import type { CatalogueItem } from '@/services/combo';
import type { Comment } from '@/services/comment';
import { type CourseDetail, getDetailsNew } from '@/services/course';
import { useSubmit } from '@/shell/useSubmit';
import { shareSubject } from '../parts/useCourse';

const NO_EVENT = '';

export interface PlayerSharesHandle {
  sharePackage: () => void;
  shareCourse: () => void;
  shareItem: (item: CatalogueItem) => void;
  forward: (comment: Comment) => void;
}

interface Props {
  ref: Ref<PlayerSharesHandle>;
  /** The package. */
  subject: ShareSubject;
  /** The current course, once it has loaded. */
  course?: CourseDetail;
}

/** The share sheets of the package, the current course and any catalogue item. */
export function PlayerShares({ ref, subject, course }: Props) {
  // Holds the item shared last. Before the first one, its sheet borrows the package's subject, so
  // that the sheet is already mounted when itemShare is called.
  const [sharedItem, setSharedItem] = useState<CourseDetail>();
  const packageShare = useRef<Sharing>(null);
  // Null until the course has loaded, as its sheet isn't rendered before; shareCourse and forward
  // do nothing in that time.
  const courseShare = useRef<Sharing>(null);
  const itemShare = useRef<Sharing>(null);
  const submit = useSubmit();

  // Without a dependency list the handle is rebuilt on every render, so its functions don't hold
  // on to old values.
  useImperativeHandle(ref, () => ({
    sharePackage: () => packageShare.current?.show(NO_EVENT),
    shareCourse: () => courseShare.current?.show(),
    // Only a course's detail has its link.
    shareItem: ({ courseId }) =>
      void submit(() => getDetailsNew(courseId, ''), {
        requires: ({ shareLink }) => shareLink,
        onSuccessIfMounted: (item) => {
          setSharedItem(item);
          itemShare.current?.show();
        },
      }),
    forward: (comment) => courseShare.current?.forward(comment),
  }));

  return (
    <>
      <Share ref={packageShare} subject={subject} />
      {course && <Share ref={courseShare} subject={shareSubject(course)} />}
      <Share
        ref={itemShare}
        subject={sharedItem ? shareSubject(sharedItem) : { ...subject, kind: 'course' }}
      />
    </>
  );
}

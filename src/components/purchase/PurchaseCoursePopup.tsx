/*
 * Opens the purchase sheet through a ref that offers `show` and `dismiss`. Unless the package's
 * electives are already chosen, `show` first asks the server how many there are to choose and
 * which courses are required, and passes both to the sheet with the caller's terms.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { type Code, sameCode } from '@/base/codes';
import { getComboComboCourseList, ELECTIVES } from '@/services/combo';
import { type Dialog, dialog } from '@/shell/Overlay';
import { useSubmit } from '@/shell/useSubmit';
import type { PurchaseArgs, PurchaseSheetProps, Terms } from './PurchaseSheet';

const PurchaseSheet = dialog<PurchaseSheetProps, [PurchaseArgs]>(() => import('./PurchaseSheet'), {
  place: 'bottom',
  fadeOut: 274,
  tap: 'hideKeyboard',
});

export type PurchasePopup = Dialog<[terms: Terms, collageId?: Code]>;

/** The purchase sheet, which opens once the number of electives to choose is known. */
export function PurchaseCoursePopup({ ref, ...props }: PurchaseSheetProps & { ref?: Ref<PurchasePopup> }) {
  const sheet = useRef<Dialog<[PurchaseArgs]>>(null);
  const submit = useSubmit();

  const show = (terms: Terms, collageId?: Code) => {
    // The ids of the answer come first, and `requiredList` stands in only for null or undefined:
    // an empty array from the server is kept as it is.
    const open = (electiveCount: Code | null, requiredIds?: Code[] | null) =>
      sheet.current?.show({
        ...terms,
        collageId,
        electiveCount,
        requiredIds: requiredIds ?? props.requiredList.map(({ courseId }) => courseId),
      });
    // With the electives settled there is nothing to ask for, so the sheet opens without a request
    // and with a count of 0.
    if (sameCode(props.details.isShowSelectCourse, ELECTIVES.chosen)) return open(0);
    void submit(() => getComboComboCourseList(props.comboId), {
      spinner: true,
      // Without a choice to make, a missing count does no harm.
      requires: ({ electiveCount }) =>
        electiveCount != null || !sameCode(props.details.isShowSelectCourse, ELECTIVES.toChoose),
      onSuccessIfMounted: (counts) => open(counts.electiveCount, counts.requiredIds),
    });
  };
  useImperativeHandle(ref, () => ({ show, dismiss: () => sheet.current?.dismiss() }));
  return <PurchaseSheet ref={sheet} {...props} />;
}

/*
 * Takes the chosen electives of one package through the quantity sheet to an order and its coin
 * checkout. `askQuantity` stores the choice and opens the sheet; the caller then hands `order` the
 * request to send, and a created order closes the sheet and starts the checkout.
 */
import { useRef, useState } from 'react';
import type { Code } from '@/base/codes';
import { useCoinCheckout } from '@/components/checkout/useCoinCheckout';
import type { QuantityArgs } from '@/components/purchase/QuantitySheet';
import { getComboComboCourseList } from '@/services/combo';
import type { Answer } from '@/services/request';
import type { Dialog } from '@/shell/Overlay';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';
import { useToast } from '@/shell/useToast';

/** From the choice of a package's electives, through the quantity sheet and the order, to its payment. */
export function useElectiveOrder(comboId: Code, outcomes: Parameters<typeof useCoinCheckout>[0]) {
  const choice = useAnswer(() => getComboComboCourseList(comboId), {
    key: comboId,
    // Tests for null, not truthiness, so a package with an elective count of 0 still passes.
    requires: ({ electiveCount }) => electiveCount != null,
  });
  useToast(choice.refused);
  const [electiveIds, setElectiveIds] = useState<Code[]>([]);
  const quantitySheet = useRef<Dialog<QuantityArgs>>(null);
  const submit = useSubmit();
  const checkout = useCoinCheckout(outcomes);
  const closeSheet = () => quantitySheet.current?.dismiss();

  const askQuantity = (chosen: Code[], ...args: QuantityArgs) => {
    setElectiveIds(chosen);
    quantitySheet.current?.show(...args);
  };
  const order = (
    call: () => Promise<Answer<Parameters<typeof checkout.start>[0]>>,
    { spinner = false } = {},
  ) => {
    const send = async () => {
      // Awaited before the request is made: if this rejects, `call` is never reached and no order
      // is requested.
      await checkout.cancelIfPaid([comboId]);
      return call();
    };
    void submit(send, {
      spinner,
      requires: ({ orderNo }) => orderNo,
      onSuccessIfMounted: (created) => {
        // The sheet is dismissed before the checkout starts, so that the two are not asked to show
        // together.
        closeSheet();
        void checkout.start(created);
      },
    });
  };

  return {
    /** The props of `ElectivePage`. */
    page: { comboId, choice, checkout },
    /** The electives for which the quantity was asked. */
    electiveIds,
    quantitySheet,
    askQuantity,
    closeSheet,
    order,
    isOrdering: submit.busy,
  };
}

import { useState } from 'react';
import { useEvent } from '@/base/events';
import { type CartLine, getCart } from '@/services/cart';
import { useQuote } from '../checkout/useQuote';
import { choiceOf, NO_SUBSIDY, type SubsidyChoice } from '../subsidies/choice';
import {
  editLines,
  idOf,
  queryOf,
  type Selection,
  sectionsOf,
  selectedOf,
  selectPackages,
  toggle,
} from './selection';

/** The cart with one selection, which the server prices after every change. `entryIds` preselects packages. */
export function useCart(entryIds: string) {
  const [picked, setPicked] = useState<Selection>();
  const [hasChosenSubsidy, setHasChosenSubsidy] = useState(false);
  // `revision` makes every change a new request, also when the values stay the same.
  const [request, setRequest] = useState({
    query: { goodsIds: entryIds } as ReturnType<typeof queryOf>,
    isOperateSubsidy: 0,
    ...NO_SUBSIDY,
    revision: 0,
  });
  const answer = useQuote(request, ({ query, isOperateSubsidy, subsidyId, subsidyRecordId }) =>
    getCart(query.goodsIds, isOperateSubsidy, subsidyId, subsidyRecordId, query.scIds),
  );
  const { enterprise, gifts, lines } = sectionsOf(answer.value);
  // A line that the server no longer lists leaves the selection.
  const selection = selectedOf(picked ?? selectPackages(entryIds, lines), lines).map(idOf);

  const price = (next: Selection, subsidy = NO_SUBSIDY, isChosen = false) => {
    setPicked(next);
    setRequest(({ revision }) => ({
      query: queryOf(next, lines),
      isOperateSubsidy: Number(isChosen),
      ...subsidy,
      revision: revision + 1,
    }));
  };
  const reset = () => price([], choiceOf(answer.value), hasChosenSubsidy);
  useEvent('NewsRefresh', reset);
  useEvent('shoppingReload', reset);

  return {
    answer,
    enterprise,
    gifts,
    lines,
    selection,
    query: queryOf(selection, lines),
    toggle: (some: CartLine[]) => price(toggle(selection, some)),
    /** Reads the cart again with the same selection. */
    reprice: () => price(selection),
    /** Shows an accepted count at once, so that the next step starts from it. */
    setCount: (id: string, payCount: number) => {
      answer.update((cart) =>
        editLines(cart, (all) => all.map((line) => (idOf(line) === id ? { ...line, payCount } : line))),
      );
      price(selection);
    },
    /** Drops ordered or deleted lines at once, and reads the cart again with nothing selected. */
    removeLines: (ids: Selection) => {
      answer.update((cart) => ({
        ...editLines(cart, (all) => all.filter((line) => !ids.includes(idOf(line)))),
        payableMoney: 0,
        totalDiscount: 0,
      }));
      reset();
    },
    applySubsidy: (choice: SubsidyChoice) => {
      setHasChosenSubsidy(true);
      price(selection, choice, true);
    },
    /** The reservation of the current selection, however late earlier answers come. */
    reservation: () => answer.reservationFor(request),
  };
}

export type Cart = ReturnType<typeof useCart>;

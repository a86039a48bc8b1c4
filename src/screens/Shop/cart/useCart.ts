import { useState } from 'react';
import { useEvent } from '@/base/events';
import { type CartLine, getCart } from '@/services/cart';
import { choiceOf, NO_SUBSIDY, type SubsidyChoice } from '../subsidies/choice';
import { useQuote } from '../useQuote';
import {
  goodsIdsOf,
  idOf,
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
    goodsIds: entryIds,
    isOperateSubsidy: 0,
    ...NO_SUBSIDY,
    revision: 0,
  });
  const answer = useQuote(request, (asked) =>
    getCart(asked.goodsIds, asked.isOperateSubsidy, asked.subsidyId, asked.subsidyRecordId),
  );
  const { enterprise, gifts, lines } = sectionsOf(answer.value);
  // A line that the server no longer lists leaves the selection.
  const selection = selectedOf(picked ?? selectPackages(entryIds, lines), lines).map(idOf);

  const price = (next: Selection, subsidy = NO_SUBSIDY, isChosen = false) => {
    setPicked(next);
    const goodsIds = goodsIdsOf(next, lines);
    setRequest(({ revision }) => ({
      goodsIds,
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
    goodsIds: goodsIdsOf(selection, lines),
    toggle: (some: CartLine[]) => price(toggle(selection, some)),
    /** Reads the cart again with the same selection. */
    reprice: () => price(selection),
    /** Reads the cart again with nothing selected. */
    reset,
    applySubsidy: (choice: SubsidyChoice) => {
      setHasChosenSubsidy(true);
      price(selection, choice, true);
    },
    /** The answer that belongs to the current selection, however late earlier ones come. */
    currentQuote: () => answer.quoteFor(request),
  };
}

export type Cart = ReturnType<typeof useCart>;

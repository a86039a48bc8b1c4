import type { Code } from '@/base/codes';
import { type Answer, RequestFailure } from '@/services/request';
import { UNEXPECTED_ANSWER } from '@/shell/failureText';
import { toast } from '@/shell/feedback';
import { mapData } from '@/shell/mapData';
import { dataOrThrow } from '@/shell/pageOf';
import { errorOf, useAnswer } from '@/shell/useAnswer';
import { useToast } from '@/shell/useToast';

/** The server's price for a request. The last price stays on screen until the next one has arrived. */
export function useQuote<Request, Quote extends { payableMoney: Code; reservationOrderId: Code }>(
  request: Request,
  fetchQuote: (request: Request) => Promise<Answer<Quote>>,
) {
  const fetchTagged = () => mapData(fetchQuote(request), (quote) => ({ ...quote, request }));
  const answer = useAnswer(fetchTagged, {
    key: JSON.stringify(request),
    keepPrevious: true,
    requires: ({ payableMoney }) => payableMoney != null,
  });

  const error = errorOf(answer);
  useToast(error);

  /** The reservation to order `wanted` with: that of the price shown, or else a new one. Throws without a price. */
  const reservationFor = async (wanted: Request) => {
    // After a failure the screen still shows an older price.
    if (error) void answer.reload();
    const isShown = JSON.stringify(answer.value?.request) === JSON.stringify(wanted);
    const quote = isShown ? answer.value : await dataOrThrow(fetchQuote(wanted));
    if (quote?.payableMoney == null) throw new RequestFailure(UNEXPECTED_ANSWER);
    return quote.reservationOrderId ?? '';
  };

  /** Toasts a refusal and prices again: the reservation may have run out, or another device changed the cart. */
  const onRefused = ({ message }: Answer) => {
    toast(message || UNEXPECTED_ANSWER);
    return answer.reload();
  };

  return {
    ...answer,
    /** The answer to take totals from: none after a failure, as the last ones may be wrong by now. */
    totals: error === undefined ? answer.value : undefined,
    reservationFor,
    onRefused,
  };
}

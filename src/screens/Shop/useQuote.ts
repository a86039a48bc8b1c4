import { useEffect } from 'react';
import type { Answer } from '@/services/request';
import { toast } from '@/shell/feedback';
import { useAnswer } from '@/shell/useAnswer';

/** The server's price for a request. The last price stays on screen until the next one has arrived. */
export function useQuote<Request, Quote extends object>(
  request: Request,
  fetchQuote: (request: Request) => Promise<Answer<Quote>>,
) {
  const fetchTagged = async () => {
    const answer = await fetchQuote(request);
    return { ...answer, data: answer.data && { ...answer.data, request } };
  };
  const answer = useAnswer(fetchTagged, { key: JSON.stringify(request), keepPrevious: true });

  const problem = answer.refused ?? answer.failed;
  useEffect(() => {
    if (problem) toast(problem);
  }, [problem]);

  /** The quote that belongs to `wanted`: the one shown, or else a new one. Orders must use this. */
  const quoteFor = async (wanted: Request): Promise<Answer<Quote>> => {
    // After a failure the screen still shows an older price.
    if (problem) void answer.reload();
    return answer.value && JSON.stringify(answer.value.request) === JSON.stringify(wanted)
      ? { returnCode: '0000', message: '', data: answer.value }
      : fetchQuote(wanted);
  };

  return { ...answer, quoteFor };
}

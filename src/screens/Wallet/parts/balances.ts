import { useState } from 'react';
import type { Answer } from '@/services/request';
import { getAccount } from '@/services/userAccount';
import { useAnswer } from '@/shell/useAnswer';
import { useReloadOnReturn } from '@/shell/useOnFocus';

/** The user's accounts, read again on every return to the screen: a bank may have sent money back meanwhile. */
export function useAccount() {
  const answer = useAnswer(getAccount, {
    // Payments that end after the return.
    reloadOn: ['withdrawalSent', 'ordersChanged', 'serviceOrdersChanged'],
  });
  useReloadOnReturn(answer.reload);
  return answer;
}

/** The balances behind a form. After a request with an unknown outcome, `invalidate` drops and reloads them. */
export function useBalances<Data>(call: () => Promise<Answer<Data>>, loadOnMount = true) {
  const [version, setVersion] = useState(0);
  const answer = useAnswer(call, { key: version, enabled: loadOnMount || version > 0 });
  return {
    ...answer,
    invalidate: () => setVersion((before) => before + 1),
    /** From `invalidate` until new balances have loaded: the form must not be sent again. */
    isStale: version > 0 && answer.value === undefined,
  };
}

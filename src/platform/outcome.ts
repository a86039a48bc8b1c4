/** The result of switching to a third-party app; "missing" when it or its SDK is unavailable. */
export type Outcome = 'done' | 'cancelled' | 'failed' | 'missing';

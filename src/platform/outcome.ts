/** How a visit to another company's app ended; "missing" when there is no way to it from here. */
export type Outcome = 'done' | 'cancelled' | 'failed' | 'missing';

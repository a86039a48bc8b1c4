/*
 * Passes the weight on as a string: 600 becomes '600'.
 */
import type * as phone from './font';

export const font: typeof phone.font = (weight) => ({ fontFamily: 'System', fontWeight: `${weight}` });

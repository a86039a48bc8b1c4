/*
 * Prints events to the browser's debug console, with an empty label by default.
 */
import type * as phone from './analytics';

export const track: typeof phone.track = (event, label = '') => console.debug('统计', event, label);

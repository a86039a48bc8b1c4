/*
 * The insets are fixed at zero here, so `afterInsets` loads the view at once, without a component
 * that waits.
 */
import type * as phone from './safeArea';

export const safeArea = { top: 0, bottom: 0 };

export const afterInsets: typeof phone.afterInsets = (load) => load() as ReturnType<typeof phone.afterInsets>;

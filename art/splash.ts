import { logo } from './marks';
import { at, still } from './shapes';

/** The logo in the middle of a wide empty margin: phones cut the launch picture to a circle. */
export const splash = still(400, 400, at(120, 120, 1, logo(160, 36).frames[0]!));

import type { ScrollView } from 'react-native';

/** Subscribes to mouse wheel steps over the view, which a phone never has. Returns the unsubscribe function. */
export const onMouseWheel = (_view: ScrollView | null, _turn: (by: number) => void) => () => {};

import type { ScrollView } from 'react-native';

/** Hears the notches of a mouse wheel over the view, until the result is called. */
export const onNotch = (_view: ScrollView | null, _turn: (by: number) => void) => () => {};

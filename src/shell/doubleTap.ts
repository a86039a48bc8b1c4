import type { GestureResponderEvent } from 'react-native';

type PressHandler = (event: GestureResponderEvent) => void;
/** A phone says `timestamp`, a browser `timeStamp`. */
type Tap = Partial<Record<'pageX' | 'pageY' | 'timestamp' | 'timeStamp', number>>;

const LONGEST_GAP = 400;
const FINGER_WIDTH = 30;

let last = { x: NaN, y: NaN, time: NaN, isRepeatable: false };

/**
 * Ignores the second tap of a double tap, whatever lies under the finger by then. Where both taps hit a
 * `repeatable` control, such as a stepper, both count.
 */
export const ignoreSecondTap =
  (onPress: PressHandler, isRepeatable = false): PressHandler =>
  (event) => {
    // No event in a test; no place from a keyboard or a screen reader.
    const { pageX: x = NaN, pageY: y = NaN, timestamp, timeStamp } = (event?.nativeEvent ?? {}) as Tap;
    // Not the current time: the second tap may have waited while the first was handled.
    const time = timestamp ?? timeStamp ?? NaN;
    const isNear = Math.hypot(x - last.x, y - last.y) < FINGER_WIDTH && time - last.time < LONGEST_GAP;
    if (isNear && !(isRepeatable && last.isRepeatable)) return;
    last = { x, y, time, isRepeatable };
    onPress(event);
  };

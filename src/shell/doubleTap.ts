import type { GestureResponderEvent } from 'react-native';

type PressHandler = (event: GestureResponderEvent) => void;
/** A phone says `timestamp`, a browser `timeStamp`. `detail` is a browser's count of clicks. */
type Tap = Partial<Record<'pageX' | 'pageY' | 'timestamp' | 'timeStamp' | 'detail', number>>;

const LONGEST_GAP = 400;
const FINGER_WIDTH = 30;

let last = { x: NaN, y: NaN, time: NaN, isRepeatable: false, handledAt: NaN };

/**
 * Ignores the second tap of a double tap, whatever lies under the finger by then. Where both taps hit a
 * `repeatable` control, such as a stepper, both count.
 */
export const ignoreSecondTap =
  (onPress: PressHandler, isRepeatable = false): PressHandler =>
  (event) => {
    // No event in a test.
    const { pageX, pageY = NaN, timestamp, timeStamp, detail } = (event?.nativeEvent ?? {}) as Tap;
    // A keyboard or a screen reader presses without a place: a browser then says 0, 0 and no click.
    const x = pageX === undefined || detail === 0 ? NaN : pageX;
    // Not the current time: the second tap may have waited while the first was handled.
    const time = timestamp ?? timeStamp ?? NaN;
    const isNear = Math.hypot(x - last.x, pageY - last.y) < FINGER_WIDTH && time - last.time < LONGEST_GAP;
    if (isNear && !(isRepeatable && last.isRepeatable)) return;
    last = { x, y: pageY, time, isRepeatable, handledAt: Date.now() };
    onPress(event);
  };

/**
 * Where the finger is, right after a tap. A view that covers this area keeps the second tap from what takes taps
 * by itself, such as a text field.
 */
export function fingerArea() {
  const { x, y, handledAt } = last;
  const isRecent = x >= 0 && Date.now() - handledAt < LONGEST_GAP;
  const size = 2 * FINGER_WIDTH;
  return isRecent ? { left: x - FINGER_WIDTH, top: y - FINGER_WIDTH, width: size, height: size } : undefined;
}

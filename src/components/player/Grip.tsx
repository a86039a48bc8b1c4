/*
 * Turns touches and accessibility steps into values from 0 to `max`. A touch is placed by the
 * width from the last layout and the left edge found when the touch began. It keeps no value
 * itself: the parent gets `onMove` and `onRelease` and passes `value` back.
 */
import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

export interface GripProps {
  label: string;
  value: number;
  max: number;
  /** Called throughout the drag. */
  onMove: (value: number) => void;
  onRelease: (value: number) => void;
}

/** An invisible layer over a slider that handles drags and taps. */
export function Grip({ label, value, max, onMove, onRelease }: GripProps) {
  // Starts at 1 so that a touch before the first layout doesn't divide by zero.
  const width = useRef(1);
  const left = useRef(0);
  // With the left edge at 100, a width of 200 and a `max` of 20, x = 250 gives 0.75 and so 15.
  // Touches beyond either end are clamped.
  const valueAt = (x: number) => Math.min(1, Math.max(0, (x - left.current) / width.current)) * max;
  const grant = ({ nativeEvent: { pageX, locationX } }: GestureResponderEvent) => {
    left.current = pageX - locationX;
    onMove(valueAt(pageX));
    // Keeps a native scroll view around the slider from taking over the drag.
    return true;
  };
  // Also handles a terminated touch, so a drag that is cut short still ends with `onRelease`.
  const release = ({ nativeEvent }: GestureResponderEvent) => onRelease(valueAt(nativeEvent.pageX));
  // Calls both callbacks, as a finished drag does, because a parent may act on either one.
  const step = (by: number) => {
    const to = Math.min(max, Math.max(0, value + by));
    onMove(to);
    onRelease(to);
  };
  return (
    <View
      accessible
      role="slider"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={Math.round(max)}
      aria-valuenow={Math.round(value)}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 5 : -5)}
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
      }}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={grant}
      onResponderMove={({ nativeEvent }) => onMove(valueAt(nativeEvent.pageX))}
      onResponderRelease={release}
      onResponderTerminate={release}
    />
  );
}

import { useRef } from 'react';
import { type GestureResponderEvent, View, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  onPress?: (event: GestureResponderEvent) => void;
}

/** How far a finger may move during a tap. */
const TOLERANCE = 10;

/**
 * Reports the taps that no control inside it takes, and keeps them from a `TapArea` around it. A `Pressable` would
 * take these touches itself, and a phone doesn't scroll anything inside the view that has taken the touch.
 */
export function TapArea({ onPress, ...props }: Props) {
  const isUntaken = useRef(false);
  const start = useRef({ pageX: 0, pageY: 0 });
  return (
    <View
      {...props}
      // Only asked when no control inside has taken the touch.
      onStartShouldSetResponder={(event?: GestureResponderEvent) => {
        // A test's press has no event.
        event?.stopPropagation();
        isUntaken.current = true;
        return false;
      }}
      onTouchStart={({ nativeEvent }) => {
        start.current = nativeEvent;
      }}
      onTouchEnd={(event) => {
        const { pageX, pageY } = event.nativeEvent;
        const distance = Math.hypot(pageX - start.current.pageX, pageY - start.current.pageY);
        if (isUntaken.current && distance < TOLERANCE) onPress?.(event);
        isUntaken.current = false;
      }}
      onTouchCancel={() => {
        isUntaken.current = false;
      }}
    />
  );
}

import { View, type ViewProps } from 'react-native';

/** A browser blurs a field on pointer down, and what the blur starts could swallow the tap. */
export const KeepFocus = (props: ViewProps) => (
  <View {...props} onPointerDown={(event) => event.preventDefault()} />
);

import { View, type ViewProps } from 'react-native';

/** A browser blurs the search field on pointer down, which would reload the results before the tap lands. */
export const KeepFocus = (props: ViewProps) => (
  <View {...props} onPointerDown={(event) => event.preventDefault()} />
);

import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { KeyboardAvoidingView, View } from 'react-native';
import { layout } from '@/base/theme';

/** Shrinks a screen, with its dialogs, to the space above the keyboard. The navigator wraps every screen in it. */
export function KeyboardAvoiding({ children }: PropsWithChildren) {
  const isFocused = useIsFocused();
  return (
    // Android needs the padding too: an edge-to-edge window is not resized for the keyboard.
    <KeyboardAvoidingView
      behavior="padding"
      enabled={isFocused}
      style={layout.fill}
      testID="keyboard-avoiding"
    >
      {/* Absolutely positioned children would ignore their parent's padding. */}
      <View style={layout.fill}>{children}</View>
    </KeyboardAvoidingView>
  );
}

/*
 * Supplies the two helpers that the sample families are built from. opened turns a dialog with a
 * show method into a component that opens it on mount and again on each press of 打开. toastCall
 * stands in for real handlers: toastCall('detailBtn')(7, 3) toasts 'detailBtn [7,3]'.
 */
import { type ComponentType, type Ref, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { toast } from '@/shell/feedback';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { useOnMount } from '@/shell/useOnMount';

/** Makes a sample that opens a dialog on mount. */
export function opened<Props extends object, Args extends unknown[]>(
  Modal: ComponentType<Props & { ref?: Ref<Dialog<Args>> }>,
  props: Props,
  ...args: Args
) {
  return function Sample() {
    // Args ties this ref to the values given to opened, so a wrong argument for show fails type
    // checking.
    const dialog = useRef<Dialog<Args>>(null);
    const show = () => dialog.current?.show(...args);
    // React attaches refs before it runs mount effects, so the dialog can already be reached here.
    useOnMount(show);
    return (
      <View style={[layout.fill, styles.page]}>
        <Pressable role="button" style={[layout.fill, layout.centred]} onPress={show}>
          <Text>打开</Text>
        </Pressable>
        <Modal {...props} ref={dialog} />
      </View>
    );
  };
}

/** A callback that toasts its name and arguments. */
export const toastCall =
  (name: string) =>
  (...args: unknown[]) =>
    toast(`${name} ${JSON.stringify(args)}`);

const styles = StyleSheet.create({ page: { backgroundColor: colors.white } });

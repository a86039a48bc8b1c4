import { type ComponentType, type Ref, useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { toast } from '@/shell/feedback';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';

/** A sample of a dialog that opens at once; what it reports is shown as a toast. */
export function opened<Props extends object, Args extends unknown[]>(
  Door: ComponentType<Props & { ref?: Ref<Dialog<Args>> }>,
  props: Props,
  ...args: Args
) {
  return function Sample() {
    const dialog = useRef<Dialog<Args>>(null);
    const show = () => dialog.current?.show(...args);
    useEffect(() => {
      dialog.current?.show(...args);
    }, []);
    return (
      <View style={[layout.fill, styles.page]}>
        <Pressable role="button" style={[layout.fill, layout.centred]} onPress={show}>
          <Text>打开</Text>
        </Pressable>
        <Door {...props} ref={dialog} />
      </View>
    );
  };
}

/** A callback that shows what it was given. */
export const told =
  (name: string) =>
  (...args: unknown[]) =>
    toast(`${name} ${JSON.stringify(args)}`);

const styles = StyleSheet.create({ page: { backgroundColor: colors.white } });

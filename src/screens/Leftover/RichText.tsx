import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/base/theme';
import { type Editor, RichEditor } from '@/components/editor/RichEditor';
import { pickPicture } from '@/platform/pickPicture';

export default function RichText() {
  const editor = useRef<Editor>(null);

  const insertPicture = async () => {
    const picture = await pickPicture().catch(() => undefined);
    if (!picture) return;
    const address = `data:${picture.mime};base64,${picture.base64}`;
    editor.current?.insertPicture({ address, style: 'background: gray' });
  };
  return (
    <View style={styles.page}>
      <RichEditor
        fixedToolbar
        ref={editor}
        tools={['picture', 'bold', 'italic', 'underline', 'h1']}
        onPicture={() => void insertPicture()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, paddingTop: 64, backgroundColor: colors.white } });

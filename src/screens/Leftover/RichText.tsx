import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import { type Editor, type Format, RichEditor, RichToolbar } from '@/components/RichEditor';
import { pickPicture } from '@/platform/pickPicture';

export default function RichText() {
  const editor = useRef<Editor>(null);
  const [formats, setFormats] = useState<Format[]>([]);

  const insertPicture = async () => {
    const picture = await pickPicture().catch(() => undefined);
    if (!picture) return;
    const address = `data:${picture.mime};base64,${picture.base64}`;
    editor.current?.insertPicture({ address, style: 'background: gray' });
  };
  return (
    <View style={[layout.fill, styles.page]}>
      <ScrollView style={layout.fill} contentContainerStyle={styles.body}>
        <RichEditor ref={editor} style={styles.editor} onFormats={setFormats} />
      </ScrollView>
      <RichToolbar
        formats={formats}
        onFormat={(format) => editor.current?.format(format)}
        onPicture={() => void insertPicture()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: Theme.bottomBarHeight, backgroundColor: colors.white },
  body: { paddingTop: 64 },
  editor: { minHeight: Theme.screenHeight },
});

/*
 * Wires the editor's picture tool to the device's picture picker.
 */
import { useRef } from 'react';
import { type Editor, RichEditor } from '@/components/editor/RichEditor';
import { Screen } from '@/components/Screen';
import { pickPicture } from '@/platform/pickPicture';

/** A test screen for the editor. Pictures are embedded instead of uploaded. */
export default function RichText() {
  const editor = useRef<Editor>(null);

  const insertPicture = async () => {
    // A failed pick is treated like no pick, and nothing is inserted.
    const picture = await pickPicture().catch(() => undefined);
    if (!picture) return;
    // The address carries the whole picture in base64, which makes it about a third larger than
    // the file.
    const address = `data:${picture.mime};base64,${picture.base64}`;
    editor.current?.insertPicture({ address, style: 'background: gray' });
  };
  return (
    <Screen>
      <RichEditor
        fixedToolbar
        ref={editor}
        tools={['picture', 'bold', 'italic', 'underline', 'h1']}
        onPicture={() => void insertPicture()}
      />
    </Screen>
  );
}

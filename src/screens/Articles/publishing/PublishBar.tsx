/*
 * Lays out the buttons at the foot of a publishing form.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { layout } from '@/base/theme';
import { BottomBar } from '@/components/forms/BottomBar';
import { Button } from '@/shell/Button';

interface Props {
  label: string;
  /**
   * Called on each press without any check here; quota and completeness are up to the callback.
   */
  onPublish: () => void;
  /**
   * Without it there is no preview button, and the publish button has the row to itself.
   */
  onPreview?: () => void;
  /** Below the buttons. */
  children?: ReactNode;
}

export const PublishBar = ({ label, onPublish, onPreview, children }: Props) => (
  <BottomBar>
    <View style={layout.fill}>
      <View style={styles.buttons}>
        {onPreview && (
          <Button title="预览" size="large" variant="muted" style={layout.fill} onPress={onPreview} />
        )}
        <Button title={label} size="large" style={styles.publish} onPress={onPublish} />
      </View>
      {children}
    </View>
  </BottomBar>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  publish: { flex: 2 },
});

/*
 * Collects a remark in a small card and hands it to the caller. The text lives only in this
 * component's state; pressing confirm passes it to `onSave`, and cancel calls `dismiss` without
 * passing it on.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Card } from '@/components/dialogs/cards/Card';
import { Button } from '@/shell/Button';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { TextInput } from '@/shell/TextInput';

export interface RemarkProps {
  /**
   * Drives the confirm button alone; cancel and the text field stay usable while a save runs.
   */
  busy: boolean;
  onSave: (remark: string) => void;
}

/**
 * Confirming doesn't close the card: only cancel calls `dismiss` here, so closing after a save is
 * up to whoever supplies `onSave`.
 */
export default function RemarkCard({ busy, onSave, dismiss }: RemarkProps & Shown) {
  // Starts blank because no existing remark is passed in. The text goes to `onSave` exactly as
  // typed, with no trimming or check for blank input.
  const [remark, setRemark] = useState('');
  return (
    <Card style={styles.card}>
      <Text style={styles.title}>设置备注</Text>
      <Text style={styles.label}>备注</Text>
      <TextInput
        placeholder="请输入备注"
        returnKeyType="done"
        style={styles.field}
        value={remark}
        onChangeText={setRemark}
      />
      <View style={styles.buttons}>
        <Button title="取消" variant="muted" style={layout.fill} onPress={dismiss} />
        <Button title="确定" busy={busy} style={layout.fill} onPress={() => onSave(remark)} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'stretch', width: px2dp(310), gap: 10, padding: 20 },
  title: { ...Theme.Semibold, fontSize: 18, textAlign: 'center', color: colors.title },
  label: { ...Theme.Semibold, fontSize: 14 },
  field: { height: 44, paddingHorizontal: 12, borderRadius: 6, fontSize: 14, backgroundColor: colors.ground },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 12 },
});

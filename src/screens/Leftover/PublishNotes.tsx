/*
 * Lays out a form for publishing a note and, at the same time, the card that would follow once it
 * was saved. The card sits in `Layer`, which covers the form and lets touches through, so its
 * button doesn't react. The form underneath is made of plain views and texts without handlers.
 */
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { Screen } from '@/components/Screen';
import { Button } from '@/shell/Button';
import { Text } from '@/shell/Text';
import { Layer } from './parts';

/** A static mock-up: nothing below the title bar can be pressed. */
export default function PublishNotes() {
  return (
    <Screen title="发布笔记" rightTitle="发布" rightTitleStyle={styles.blue}>
      <View style={styles.panel}>
        <Image source={images.my.upload_icon} style={styles.upload} />
        <Text style={styles.add}>添加课程</Text>
        <Text style={styles.hint}>推荐您关联1节课程，发布后会获得大量曝光</Text>
      </View>
      <View style={styles.category}>
        <Text style={styles.label}>分类</Text>
        <Text style={styles.missing}>请选择合适的分类</Text>
        <Text style={styles.blue}>选择分类</Text>
      </View>
      <Text style={styles.pill}>请选择分类</Text>
      <Layer>
        <Image source={images.my.none_close} style={styles.close} />
        <View style={styles.card}>
          <Text style={styles.note}>已为您保存文稿至我的笔记，</Text>
          <Text style={styles.note}>请点击查看</Text>
          <Button title="我的笔记" style={styles.button} />
        </View>
      </Layer>
    </Screen>
  );
}

/**
 * The automatic top margin pushes `pill` down to 100 above the bottom, and its radius is half its
 * line height of 36, for round ends. `missing` takes the free width and so moves the blue label to
 * the right edge. On a screen 375 wide, the card of 285 leaves (375 - 285) / 2 = 45 at each side,
 * so the margin of 45 lines up the close icon with the card's right edge.
 */
const styles = StyleSheet.create({
  blue: { fontSize: 14, color: colors.blue },
  panel: {
    alignItems: 'center',
    margin: 15,
    paddingVertical: 24,
    borderRadius: 6,
    backgroundColor: colors.ground,
  },
  upload: { width: 40, height: 40 },
  add: { marginTop: 10, fontSize: 15, color: colors.title },
  hint: { marginTop: 6, fontSize: 12, color: colors.secondary },
  category: { ...layout.row, paddingVertical: 15, marginHorizontal: 15 },
  label: { fontSize: 15, color: colors.title },
  missing: { flex: 1, marginLeft: 10, fontSize: 12, color: 'red' },
  pill: {
    alignSelf: 'center',
    marginTop: 'auto',
    marginBottom: 100,
    paddingHorizontal: 20,
    borderRadius: 18,
    lineHeight: 36,
    color: colors.white,
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  close: { alignSelf: 'flex-end', width: 28, height: 28, marginRight: 45, marginBottom: 12 },
  card: { alignItems: 'center', width: 285, padding: 24, borderRadius: 12, backgroundColor: colors.white },
  note: { fontSize: 15, lineHeight: 24 },
  button: { width: 180, marginTop: 20 },
});

import { Image, Pressable, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { Text } from './Text';

/** Stands where a page's content should be when it didn't come. */
export const Failure = ({ text, retry }: { text: string; retry?: () => void }) => (
  <View style={[layout.fill, layout.centred, styles.view]}>
    <Image source={images.base.empty_bg} style={styles.picture} />
    <Text style={styles.text}>{text}</Text>
    {retry && (
      <Pressable role="button" style={styles.button} onPress={retry}>
        <Text style={styles.label}>刷新</Text>
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  view: { padding: 30, backgroundColor: colors.white },
  picture: { width: 160, height: 160 },
  text: { marginTop: 12, fontSize: 14, lineHeight: 21, textAlign: 'center', color: colors.secondary },
  button: {
    marginTop: 20,
    paddingVertical: 8,
    paddingHorizontal: 36,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: colors.blue,
  },
  label: { fontSize: 14, color: colors.blue },
});

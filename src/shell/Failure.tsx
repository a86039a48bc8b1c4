import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { Button } from './Button';
import { UNEXPECTED_ANSWER } from './failureText';
import { Text } from './Text';

/** Shown in place of content that failed to load. */
export const Failure = ({ text, retry }: { text: string; retry?: () => void }) => (
  <View style={[layout.fill, layout.centred, styles.view]}>
    <Image source={images.base.img_offline} style={styles.picture} />
    <Text style={styles.text}>{text || UNEXPECTED_ANSWER}</Text>
    {retry && <Button title="刷新" variant="outline" style={styles.button} onPress={retry} />}
  </View>
);

const styles = StyleSheet.create({
  view: { padding: 30, backgroundColor: colors.white },
  picture: { width: 160, height: 160 },
  text: { marginTop: 12, fontSize: 14, lineHeight: 21, textAlign: 'center', color: colors.secondary },
  button: { width: 110, marginTop: 20 },
});

import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { UNEXPECTED_ANSWER } from './failureText';
import { RetryButton } from './RetryButton';
import { Text } from './Text';

interface Props {
  text: string;
  /** Loads again; "刷新" is busy until the promise it returns is settled. */
  retry?: () => unknown;
}

/** Shown in place of content that failed to load. */
export const Failure = ({ text, retry }: Props) => (
  <View style={[layout.fill, layout.centred, styles.view]}>
    <Image source={images.base.img_offline} style={styles.picture} />
    <Text style={styles.text}>{text || UNEXPECTED_ANSWER}</Text>
    {retry && <RetryButton style={styles.button} onPress={retry} />}
  </View>
);

const styles = StyleSheet.create({
  view: { padding: 30, backgroundColor: colors.white },
  picture: { width: 160, height: 160 },
  text: { marginTop: 12, fontSize: 14, lineHeight: 21, textAlign: 'center', color: colors.secondary },
  button: { width: 110, marginTop: 20 },
});

import { StyleSheet } from 'react-native';
import { colors, px2dp } from '@/base/theme';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

interface Props {
  title: string;
  color?: string;
  /** In a rounded frame, for a mode that is on. */
  framed?: boolean;
  onPress: () => void;
}

/** A text button at the right end of a title bar. */
export const BarLink = ({ title, color = colors.blue, framed, onPress }: Props) => (
  <Touch style={styles.link} onPress={onPress}>
    <Text
      numberOfLines={1}
      style={[styles.title, { color }, framed && [styles.frame, { borderColor: color }]]}
    >
      {title}
    </Text>
  </Touch>
);

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-end', justifyContent: 'center', height: 44, paddingRight: px2dp(15) },
  title: { fontSize: 15 },
  frame: { paddingHorizontal: 8, borderWidth: 1, borderRadius: 13, lineHeight: 24 },
});

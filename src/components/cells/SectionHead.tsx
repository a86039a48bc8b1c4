import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

interface Props {
  title: string;
  /** Opens the whole list. */
  more?: () => void;
}

/** A section's heading, with an optional "更多" link. */
export const SectionHead = ({ title, more }: Props) => (
  <View style={styles.head}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {more && (
      <Touch aria-label={`更多${title}`} style={styles.link} onPress={more}>
        <Text style={styles.more}>更多</Text>
        <Image source={images.base.more_back_icon} style={styles.arrow} />
      </Touch>
    )}
  </View>
);

const styles = StyleSheet.create({
  head: { ...layout.row, justifyContent: 'space-between', padding: 15 },
  title: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  // Extends to the edges for a larger touch area.
  link: { ...layout.row, margin: -15, padding: 15 },
  more: { fontSize: 12, color: colors.secondary },
  arrow: { width: 16, height: 16 },
});

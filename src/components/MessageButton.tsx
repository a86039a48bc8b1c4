import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

/** The message icon of a title bar, with the number of unread messages. */
export const MessageButton = ({ unread, onPress }: { unread: number; onPress: () => void }) => (
  <Touch aria-label={unread ? `消息 ${unread}` : '消息'} style={styles.button} onPress={onPress}>
    <Image source={images.base.find_news} style={styles.icon} />
    {unread > 0 && (
      <View style={styles.badge}>
        <Text style={styles.count}>{unread > 9 ? '9+' : unread}</Text>
      </View>
    )}
  </Touch>
);

const styles = StyleSheet.create({
  button: { ...layout.centred, width: 54, height: 44 },
  icon: { width: 24, height: 24 },
  badge: {
    ...layout.centred,
    position: 'absolute',
    top: 5,
    left: 30,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: colors.alarm,
  },
  count: { fontSize: 10, lineHeight: 14, color: colors.white },
});

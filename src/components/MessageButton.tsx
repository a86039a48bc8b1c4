/*
 * Draws an icon button whose badge and accessible name both follow `unread`. At 0 there is no
 * badge and the name has no number; 9 is shown as it is, and 10 becomes "9+", while the name still
 * gives the exact 10.
 */
import { Image, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { layout } from '@/base/theme';
import { Touch } from '@/shell/Touch';
import { Badge } from './Badge';

/** The message icon of a title bar, with the number of unread messages. */
export const MessageButton = ({ unread, onPress }: { unread: number; onPress: () => void }) => (
  <Touch aria-label={unread ? `消息 ${unread}` : '消息'} style={styles.button} onPress={onPress}>
    <Image source={images.base.find_news} style={styles.icon} />
    {unread > 0 && <Badge value={unread > 9 ? '9+' : unread} style={styles.badge} />}
  </Touch>
);

/**
 * The badge is placed absolutely, so the icon doesn't move when it appears.
 */
const styles = StyleSheet.create({
  button: { ...layout.centred, width: 54, height: 44 },
  icon: { width: 24, height: 24 },
  badge: { position: 'absolute', top: 5, left: 30 },
});

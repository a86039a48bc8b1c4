/*
 * Draws one share poster at a fixed size: the template's background and text, the user's avatar
 * and name, the shared content's cover and title, and a strip with the QR code. Template, content
 * and medal come in as props, while the user's data is read from the user store. The parent passes
 * a ref to the poster it wants to capture as an image.
 */
import type { Ref } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { SLOGAN } from '@/base/config';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { QrCode } from '@/components/sharing/QrCode';
import type { DistributionTemplate } from '@/services/userAccount';
import type { Routes } from '@/shell/routes';
import { Text } from '@/shell/Text';
import { useUser } from '@/shell/user';

/**
 * The poster has one size on every screen. PosterCover uses the same numbers for its slide step
 * and row height, so both follow a change here.
 */
export const POSTER_SIZE = { width: 300, height: 433 };

interface Props {
  /** The view to capture. It has square corners, which a JPEG would otherwise fill with black. */
  ref?: Ref<View>;
  template: DistributionTemplate;
  content: Routes['PosterCover'];
  /**
   * When this is null, undefined or empty, no medal is drawn and the nickname gets its room.
   */
  medalUrl?: string | null;
}

/**
 * Gives undefined rather than an object with an empty uri, because the avatar relies on ?? to fall
 * back to the logo, and an object would stop that.
 */
const remote = (uri?: string | null) => (uri ? { uri } : undefined);

/**
 * The inner view carries the ref and is set not to be collapsable, since Android may otherwise
 * flatten a plain layout view and leave no native view to capture. The rounding sits on the outer
 * view, outside the captured area.
 */
export function PosterCard({ ref, template, content, medalUrl }: Props) {
  // Decides only between the nickname and the text for a signed-out user. The avatar depends on
  // headUrl alone.
  const isSignedIn = !!useUser('token');
  const headUrl = useUser('headUrl');
  const nickname = useUser('nickname');
  return (
    <View style={styles.corners}>
      <View ref={ref} collapsable={false} style={styles.card}>
        <View style={styles.upper}>
          <Image source={remote(template.backgroundImg)} style={layout.cover} />
          <View style={styles.author}>
            <View style={styles.avatarRim}>
              <Image source={remote(headUrl) ?? images.base.logo_icon} style={styles.avatar} />
            </View>
            <View style={styles.name}>
              <Text numberOfLines={1} style={styles.text}>
                {isSignedIn ? nickname : '未登录用户'}
              </Text>
              {!!medalUrl && <Image source={remote(medalUrl)} style={styles.medal} />}
            </View>
          </View>
          <Text numberOfLines={2} style={[styles.text, styles.line]}>
            {template.shareContent}
          </Text>
          <View style={styles.coverRim}>
            <Image source={remote(content.coverUrl)} style={styles.cover} />
          </View>
          <Text numberOfLines={1} style={[styles.text, styles.title]}>
            {content.title}
          </Text>
        </View>
        <View style={styles.strip}>
          <View style={styles.brand}>
            <View style={styles.logoLine}>
              <Image source={images.base.qlx_logo} style={styles.logo} />
              <Text style={styles.product}>Quorilex</Text>
            </View>
            <Text style={styles.slogan}>{SLOGAN}</Text>
          </View>
          <QrCode value={content.shareLink} size={44} />
        </View>
      </View>
    </View>
  );
}

/**
 * The strip takes 84 of the 433 points, which leaves 349 for the upper part. The share text has
 * room for exactly two lines, 2 × 24 = 48, so the cover stays in place when the text is short. The
 * avatar's rim is 36 + 2 × 2 = 40 wide, and its radius of 20 makes it a circle.
 */
const styles = StyleSheet.create({
  corners: { borderRadius: 6, overflow: 'hidden' },
  card: POSTER_SIZE,
  upper: { flex: 1, backgroundColor: colors.deepBlue },
  author: { ...layout.row, gap: 10, marginTop: 28, marginLeft: 28 },
  avatarRim: { padding: 2, borderRadius: 20, backgroundColor: '#FFFFFFB3' },
  avatar: { width: 36, height: 36, borderRadius: 18 },
  name: { ...layout.row, maxWidth: 160, gap: 5 },
  text: { ...Theme.Semibold, flexShrink: 1, fontSize: 16, lineHeight: 22, color: colors.white },
  medal: { width: 18, height: 18, borderRadius: 9 },
  line: { height: 48, marginTop: 20, marginHorizontal: 26, fontSize: 18, lineHeight: 24 },
  coverRim: {
    alignSelf: 'center',
    width: 240,
    height: 135,
    marginTop: 10,
    padding: 4,
    borderRadius: 6,
    backgroundColor: '#FFFFFF80',
  },
  cover: { flex: 1, borderRadius: 3 },
  title: { marginTop: 17, marginHorizontal: 26 },
  strip: { ...layout.row, height: 84, paddingLeft: 27, paddingRight: 20, backgroundColor: '#EEF3F9' },
  brand: { flex: 1, gap: 5 },
  logoLine: { ...layout.row, gap: 6 },
  logo: { width: 26, height: 26 },
  product: { ...Theme.Semibold, fontSize: 16, color: '#2F74EA' },
  slogan: { ...Theme.Semibold, fontSize: 12, color: colors.secondary },
});

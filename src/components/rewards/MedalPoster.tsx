/*
 * Shows a full-screen poster of an earned medal, with the user's avatar, nickname and a QR code of
 * the invitation link, above a sheet of targets to send it to. A tap on a target goes to
 * sendWhenLoaded, which hands the poster's view and the target to send from usePoster. The two
 * remote pictures share one list of unfinished URLs, and a tap has no effect until that list is
 * empty.
 */
import { useRef, useState } from 'react';
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { invitationLink } from '@/components/sharing/invitationLink';
import { QrCode } from '@/components/sharing/QrCode';
import ShareSheet, { type ShareOption } from '@/components/sharing/ShareSheet';
import { type PosterTarget, usePoster } from '@/components/sharing/usePoster';
import type { EarnedMedal } from '@/services/userMedal';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { useUser } from '@/shell/user';
import { MedalName } from './MedalName';

const { base } = images;

/**
 * Each target is passed unchanged from the sheet through sendWhenLoaded to send, so a new entry
 * must use a value that PosterTarget allows.
 */
const TARGETS: ShareOption<PosterTarget>[] = [
  { label: '微信', icon: base.logo_wechat, target: 'wechat' },
  { label: '朋友圈', icon: base.logo_friends, target: 'moments' },
  { label: '保存图片', icon: base.icon_download1, target: 'album' },
];

export default function MedalPoster({ args: [medal], dismiss }: Shown<[medal: EarnedMedal]>) {
  // The view to be captured. It's marked collapsable={false} below, because Android may otherwise
  // flatten a view that only does layout, and the ref would have no native view to capture.
  const poster = useRef<View>(null);
  const { send, note } = usePoster();
  const headUrl = useUser('headUrl');
  const nickname = useUser('nickname');
  // Pictures that are still loading: a capture would miss them.
  const [loading, setLoading] = useState([medal.medalUrl, headUrl].filter(Boolean));
  // Ties a picture's source to its entry in the loading list. A missing URL yields no source, and
  // filter(Boolean) has already kept it off the list, since nothing would ever take it off again.
  const remote = (uri?: string | null) => ({
    source: uri ? { uri } : undefined,
    // onLoadEnd fires after a failure as well as a success, so a broken picture doesn't block
    // sharing for good. The updater form matters because both pictures may finish before the next
    // render.
    onLoadEnd: () => setLoading((before) => before.filter((one) => one !== uri)),
  });

  // The sheet's taps arrive here with the chosen target. The promise from send isn't awaited,
  // hence the void.
  const sendWhenLoaded = (target: PosterTarget) => {
    if (!loading.length) void send(poster.current, target);
  };

  // The share sheet and the note are siblings of the clipped window, outside the view with the
  // ref, so they don't become part of the poster.
  return (
    <View style={[layout.fill, styles.black]}>
      <View style={[layout.fill, layout.centred, styles.window]}>
        <View ref={poster} collapsable={false} style={[layout.centred, styles.area]}>
          <View style={styles.card}>
            <Image source={base.share_medal_bg} style={[layout.cover, styles.card]} />
            <ImageBackground source={base.star_icon} style={[layout.centred, styles.halo]}>
              <Image {...remote(medal.medalUrl)} style={styles.medal} />
            </ImageBackground>
            <MedalName name={medal.medalName} />
            <ImageBackground source={base.bottom_white_icon} style={styles.panel}>
              <Image {...remote(headUrl)} style={styles.avatar} />
              <Text numberOfLines={1} style={styles.nickname}>
                {nickname}
              </Text>
              <Text numberOfLines={1} style={styles.line}>
                {medal.medalDesc2}
              </Text>
              <View style={styles.foot}>
                <Image source={base.logo} style={styles.logo} />
                <Text style={styles.brand}>Quorilex</Text>
                <QrCode value={invitationLink()} size={40} />
              </View>
            </ImageBackground>
          </View>
        </View>
      </View>
      <ShareSheet staysOpen args={[]} targets={TARGETS} onPress={sendWhenLoaded} dismiss={dismiss} />
      {note}
    </View>
  );
}

/**
 * The captured area is 27 taller than the screen, and the window around it clips what sticks out.
 * The avatar's margin of -27.5 is half its height of 55, so it straddles the top edge of the white
 * panel.
 */
const styles = StyleSheet.create({
  black: { backgroundColor: Theme.black },
  window: { overflow: 'hidden' },
  area: { width: Theme.screenWidth, height: Theme.screenHeight + 27, backgroundColor: Theme.black },
  card: { alignItems: 'center', width: 295, height: 409, borderRadius: 6, overflow: 'hidden' },
  halo: { width: 249.5, height: 155.5, marginTop: 24, marginBottom: 8 },
  medal: { width: 134, height: 134, borderRadius: 67 },
  panel: { position: 'absolute', bottom: 0, alignItems: 'center', width: 295, height: 158 },
  avatar: {
    width: 55,
    height: 55,
    marginTop: -27.5,
    borderWidth: 2,
    borderRadius: 27.5,
    borderColor: 'rgba(255,255,255,0.7)',
  },
  nickname: {
    ...Theme.Semibold,
    maxWidth: 255,
    marginTop: 4,
    fontSize: 18,
    lineHeight: 26,
    color: colors.title,
  },
  line: { maxWidth: 255, fontSize: 12, lineHeight: 18, color: colors.secondary },
  foot: {
    ...layout.row,
    position: 'absolute',
    bottom: 0,
    width: 295,
    height: 54,
    paddingHorizontal: 15,
    borderBottomLeftRadius: 6,
    borderBottomRightRadius: 6,
    backgroundColor: '#F7F8F8',
  },
  logo: { width: 24, height: 24, borderRadius: 12 },
  brand: { ...Theme.Semibold, flex: 1, marginLeft: 8, fontSize: 15, color: colors.title },
});

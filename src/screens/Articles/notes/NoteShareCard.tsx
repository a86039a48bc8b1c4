/*
 * Draws a note as a card and sends a capture of that card to a WeChat target chosen in the panel
 * below it. The remote pictures, avatar and QR code, record their addresses in loaded as their
 * loading ends. A press on a target runs send, which checks that list before it hands the card's
 * view to the poster. The poster also receives dismiss.
 */
import { useRef, useState } from 'react';
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { CloseIcon } from '@/components/dialogs/CloseIcon';
import { type PosterTarget, usePoster } from '@/components/sharing/usePoster';
import { toast } from '@/shell/feedback';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useUser } from '@/shell/user';
import type { Writing } from '../editor/useWriting';

export interface ShareCardProps {
  qrcode?: string | null;
}

/**
 * The const assertion keeps target as the literals that send accepts rather than string. Labels
 * serve as React keys, so they have to differ.
 */
const TARGETS = [
  { label: '微信好友', icon: images.base.logo_wechat, target: 'wechat' },
  { label: '朋友圈', icon: images.base.logo_friends, target: 'moments' },
] as const;

/**
 * Height of the panel without the bar at the bottom of the screen, which styles.panel adds.
 */
const PANEL_HEIGHT = 157;
/** Smaller on a narrow phone, where it would cover the captions. */
const FIGURE_WIDTH = Math.min(145, Theme.screenWidth - 225);

/** A note as a picture for WeChat. */
export default function NoteShareCard({
  qrcode,
  args: [note],
  dismiss,
}: ShareCardProps & Shown<[note: Writing]>) {
  const card = useRef<View>(null);
  const headUrl = useUser('headUrl');
  const nickname = useUser('nickname');
  // Addresses whose loading has ended. A repeated address does no harm, as send just looks for its
  // presence.
  const [loaded, setLoaded] = useState<string[]>([]);
  const poster = usePoster();

  // A picture that send waits for has to get its props here, or its address would not reach loaded
  // and send would keep refusing.
  const remote = (uri: string) => ({
    source: { uri },
    // React Native calls this after a failure as well as a success, so a broken avatar doesn't
    // block sharing for good. The updater form matters because both pictures may end before the
    // next render, and neither address may be lost.
    onLoadEnd: () => setLoaded((before) => [...before, uri]),
  });

  // An empty headUrl or qrcode doesn't count as loading, since the bundled logo or no picture
  // takes its place.
  const send = (target: PosterTarget) => {
    // A capture would miss pictures that are still loading.
    const isLoading = [headUrl, qrcode].some((uri) => uri && !loaded.includes(uri));
    if (isLoading) toast('图片加载中，请稍候');
    else void poster.send(card.current, target, dismiss);
  };

  // The card sets collapsable to false because Android may flatten views out of the native tree,
  // and a capture needs a native view behind the ref.
  return (
    <>
      <View style={styles.stage}>
        <View ref={card} collapsable={false} style={styles.card}>
          <ImageBackground source={images.base.img_title} style={styles.ribbon}>
            <Text style={styles.heading}>我的安全笔记</Text>
          </ImageBackground>
          <View style={styles.paper}>
            <Image
              {...(headUrl ? remote(headUrl) : { source: images.base.logo_icon })}
              style={styles.avatar}
            />
            <Text numberOfLines={1} style={styles.nickname}>
              {nickname || '匿名用户'}
            </Text>
            <Text numberOfLines={2} style={styles.title}>
              {note.title}
            </Text>
            <Text numberOfLines={3} style={styles.content}>
              {note.content}
            </Text>
          </View>
          <Image source={images.base.img_figure} style={styles.figure} />
          <View style={styles.foot}>
            {!!qrcode && <Image {...remote(qrcode)} aria-label="二维码" style={styles.code} />}
            <View>
              <Text style={styles.caption}>长按二维码观看安全课程</Text>
              <Text style={styles.caption}>
                由<Text style={styles.brand}>Quorilex</Text>分享
              </Text>
            </View>
          </View>
        </View>
      </View>
      <View style={styles.panel}>
        <Text style={styles.panelTitle}>分享给好友</Text>
        <View style={styles.targets}>
          {TARGETS.map(({ label, icon, target }) => (
            <Touch key={label} style={styles.target} onPress={() => send(target)}>
              <Image source={icon} style={styles.targetIcon} />
              <Text style={styles.targetLabel}>{label}</Text>
            </Touch>
          ))}
        </View>
        <CloseIcon onPress={dismiss} />
      </View>
    </>
  );
}

/**
 * The avatar's margin of -26.5 is half its 53, so it straddles the paper's top edge. Up to a
 * screen width of 370 the figure leaves 195 of the card's width free: at 320 the card is 290 wide
 * and the figure 95, with a height of about 69.
 */
const styles = StyleSheet.create({
  stage: { ...layout.centred, flex: 1, overflow: 'hidden' },
  card: {
    alignItems: 'center',
    width: Theme.screenWidth - 30,
    height: 442,
    backgroundColor: colors.deepBlue,
    overflow: 'hidden',
  },
  ribbon: { alignItems: 'center', width: 253, height: 45, marginTop: 22 },
  heading: { ...Theme.Semibold, marginTop: 3, fontSize: 18, lineHeight: 33, color: '#7A4210' },
  paper: {
    alignItems: 'center',
    width: Theme.screenWidth - 60,
    height: 251,
    marginTop: 40,
    paddingHorizontal: 20,
    borderRadius: 4,
    backgroundColor: colors.white,
  },
  avatar: {
    width: 53,
    height: 53,
    marginTop: -26.5,
    borderWidth: 2,
    borderRadius: 26.5,
    borderColor: colors.white,
  },
  nickname: { marginTop: 6, fontSize: 13, color: colors.secondary },
  title: {
    ...Theme.Semibold,
    marginTop: 18,
    fontSize: 18,
    lineHeight: 26,
    textAlign: 'center',
    color: colors.title,
  },
  content: { alignSelf: 'stretch', marginTop: 12, fontSize: 15, lineHeight: 25 },
  figure: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: FIGURE_WIDTH,
    height: (FIGURE_WIDTH * 105) / 145,
  },
  foot: { ...layout.row, flex: 1, alignSelf: 'stretch', gap: 8, paddingHorizontal: 15 },
  code: { width: 50, height: 50 },
  caption: { fontSize: 11, lineHeight: 20, color: '#DCEBFF' },
  brand: { ...Theme.Semibold, fontSize: 11, color: colors.white },
  panel: {
    ...layout.sheet,
    height: PANEL_HEIGHT + Theme.bottomBarHeight,
  },
  panelTitle: { ...Theme.Semibold, fontSize: 16, lineHeight: 50, textAlign: 'center', color: colors.title },
  targets: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 10 },
  target: { alignItems: 'center', gap: 8 },
  targetIcon: { width: 50, height: 50, borderRadius: 25 },
  targetLabel: { fontSize: 12 },
});

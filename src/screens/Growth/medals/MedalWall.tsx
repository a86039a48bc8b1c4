/*
 * Draws the dark medal page that both the user's own wall and another user's wall are built on.
 * The calling screen loads the data and passes in the header, the footer with its dialogs, and the
 * answer that holds the medals. `MedalWall` places these on the picture page and hands the rest of
 * its props to `Grid`, which chooses between tiles, a spinner and a notice. Pressing a tile only
 * reports the medal through `onOpen`; no state is kept here.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, Image, ImageBackground, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { layout, px2dp, Theme } from '@/base/theme';
import { PicturePage } from '@/components/PicturePage';
import { GOLD } from '@/components/rewards/MedalCard';
import { RemoteImage } from '@/platform/RemoteImage';
import type { Medal } from '@/services/userMedal';
import { RetryButton } from '@/shell/RetryButton';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { type AnswerState, errorOf, isLoading } from '@/shell/useAnswer';

const NIGHT = '#191B1F';

interface HeaderProps {
  title: string;
  /** Beside the title. */
  button?: ReactNode;
  /**
   * Null, undefined and an empty string all give the picture for "no medal worn".
   */
  wornUrl?: string | null;
  /**
   * The first line is styled as the count and the later ones as hints. The text is also the React
   * key, so no two lines may be equal.
   */
  lines: string[];
}

export const WallHeader = ({ title, button, wornUrl, lines }: HeaderProps) => (
  <>
    {wornUrl ? (
      <RemoteImage alt="佩戴的勋章" url={wornUrl} style={styles.worn} />
    ) : (
      <Image alt="佩戴的勋章" source={images.base.voidmedal} style={styles.worn} />
    )}
    <View style={styles.titleLine}>
      <ImageBackground source={images.growth.laurel} style={styles.laurel}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      </ImageBackground>
      {button}
    </View>
    {lines.map((line, index) => (
      <Text key={line} style={index ? styles.hint : styles.count}>
        {line}
      </Text>
    ))}
  </>
);

interface GridProps {
  medals: AnswerState<Medal[]>;
  /**
   * Fades medals whose `isHave` is 0. Left out, all medals are drawn at full strength, as on
   * another user's wall.
   */
  dimsUnearned?: boolean;
  onOpen: (medal: Medal) => void;
}

/**
 * The order of the cases matters. Medals that are present are drawn first, whatever the state of
 * the request, so a reload does not replace a filled grid with a spinner. The spinner comes next,
 * and what remains is either an empty list or no list at all.
 */
function Grid({ medals, dimsUnearned, onOpen }: GridProps) {
  const { value, reload } = medals;
  // An empty array has length 0 and falls through to the notice, just as a missing value does. The
  // two are told apart below: `[]` shows the "no medals" picture, while no value shows the offline
  // picture and a retry button. Tiles are keyed by `medalName`, so names must be unique within a
  // list.
  if (value?.length) {
    return (
      <View style={styles.grid}>
        {value.map((medal) => (
          <Touch
            key={medal.medalName}
            aria-label={medal.medalName}
            style={styles.tile}
            onPress={() => onOpen(medal)}
          >
            <RemoteImage
              url={medal.medalUrl}
              style={[styles.medal, dimsUnearned && sameCode(medal.isHave, 0) && styles.dim]}
            />
            <Text style={styles.name}>{medal.medalName}</Text>
            <Text style={styles.condition}>{medal.medalDesc}</Text>
            {sameCode(medal.isWear, 1) && <Text style={styles.badge}>佩戴中</Text>}
          </Touch>
        ))}
      </View>
    );
  }
  if (isLoading(medals)) return <ActivityIndicator color={GOLD} style={layout.fill} />;
  // Not `Answered`, whose failure view is white.
  return (
    <View style={styles.notice}>
      <Image
        source={value ? images.base.xunzhang_empty : images.base.img_offline}
        resizeMode="contain"
        style={styles.noticePicture}
      />
      <Text style={styles.hint}>{errorOf(medals) ?? '暂未获得勋章'}</Text>
      {!value && <RetryButton color={GOLD} style={styles.retry} onPress={reload} />}
    </View>
  );
}

/** A dark page with a header above a grid of medals. */
export const MedalWall = ({
  header,
  footer,
  ...grid
}: GridProps & { header: ReactNode; footer: ReactNode }) => (
  <PicturePage
    scrolls
    picture={images.growth.medal_wall}
    height={Theme.statusBarHeight + 156}
    background={NIGHT}
    footer={footer}
  >
    <View style={styles.header}>{header}</View>
    <Grid {...grid} />
  </PicturePage>
);

/**
 * `worn` is positioned absolutely and takes no room in the layout, so `header` keeps 112 free on
 * its right to hold the title and lines clear of the picture. Three tiles of 33.33% make 99.99%,
 * just under a full row; a slightly larger share would push the third tile onto the next line.
 */
const styles = StyleSheet.create({
  header: {
    height: 128,
    marginHorizontal: 15,
    paddingRight: 112,
    borderBottomWidth: Theme.pixel1,
    borderBottomColor: '#FFE8BB33',
  },
  worn: { position: 'absolute', top: -14, right: px2dp(78) - 67, width: 105, height: 105 },
  titleLine: { ...layout.row, height: 40 },
  laurel: { ...layout.centred, width: 136, height: 34 },
  title: { ...Theme.Semibold, fontSize: 20, color: GOLD },
  count: { ...Theme.Medium, marginTop: 10, fontSize: 15, color: GOLD },
  hint: { marginTop: 4, fontSize: 12, lineHeight: 17, color: '#B9AB8E' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 15 },
  tile: { alignItems: 'center', width: '33.33%', marginTop: 24, paddingHorizontal: 3 },
  medal: { width: 72, height: 72 },
  dim: { opacity: 0.3 },
  name: { ...Theme.Medium, marginTop: 8, fontSize: 14, color: GOLD },
  condition: { marginTop: 3, fontSize: 10, textAlign: 'center', color: '#8F8A80' },
  badge: {
    position: 'absolute',
    top: -6,
    right: 4,
    paddingHorizontal: 6,
    borderRadius: 8,
    fontSize: 10,
    lineHeight: 16,
    color: '#5A3A0C',
    backgroundColor: GOLD,
    overflow: 'hidden',
  },
  notice: { alignItems: 'center', gap: 10, paddingTop: 90, paddingHorizontal: 30 },
  noticePicture: { width: 160, height: 130 },
  retry: { width: 110 },
});

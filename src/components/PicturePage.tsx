import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { NavBar } from './NavBar';

interface Props {
  picture: ImageSourcePropType;
  /** The picture's height, from the top of the screen. */
  height: number;
  title?: string;
  /** Replaces the title. */
  center?: ReactNode;
  /** At the right end of the title bar. */
  right?: ReactNode;
  /** The colour below the picture. */
  background?: string;
  /** The picture and the title bar scroll with the content. */
  scrolls?: boolean;
  /** Starts right below the title bar, over the picture. */
  children: ReactNode;
  /** Never scrolls: a bottom bar, floating buttons, dialogs. */
  footer?: ReactNode;
}

/** A page with a white title bar over a picture. */
export function PicturePage({ picture, height, background = colors.ground, scrolls, ...props }: Props) {
  const content = (
    <>
      <Image source={picture} style={[layout.cover, { height }]} />
      <NavBar
        whiteBack
        color="transparent"
        leftIcon={images.base.white_back}
        title={props.title}
        titleStyle={styles.title}
        centerElement={props.center}
        rightElement={props.right}
      />
      {props.children}
    </>
  );
  return (
    <View style={[layout.fill, { backgroundColor: background }]}>
      {scrolls ? <ScrollView contentContainerStyle={styles.content}>{content}</ScrollView> : content}
      {props.footer}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { color: colors.white },
  content: { flexGrow: 1, paddingBottom: Theme.bottomBarHeight + 20 },
});

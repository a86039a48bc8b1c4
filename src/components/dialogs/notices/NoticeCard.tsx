/*
 * Draws a notice card from the description that `describe` returns. `describe` runs on every
 * render with the component's own props, so labels, `busy` and callbacks follow them. The parts
 * that are present appear in a fixed order, from the header picture down to the note. Apart from
 * the close icon, nothing here dismisses the dialog: a button or link that should close it must do
 * so in its own `press`.
 */
import { useState } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Button } from '@/shell/Button';
import type { Shown } from '@/shell/Overlay';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';
import { Card } from '../cards/Card';

/**
 * `label` is also the React key of a button, so the labels within one notice must differ. Without
 * `press`, a press does nothing.
 */
interface Action {
  label: string;
  busy?: boolean;
  press?: () => void;
}

export interface Notice {
  /** A header picture as wide as the card. */
  head?: ImageSourcePropType;
  /**
   * In the units that `px2dp` scales, 140 by default. It sets the picture's height and the card's
   * minimum height, but the content starts at 162 whatever the value. With 330 the picture
   * therefore reaches down behind the text.
   */
  headHeight?: number;
  picture?: ImageSourcePropType;
  title?: string;
  text?: string;
  link?: Action;
  /** Draws "不再提醒" and is called when it is ticked or unticked. */
  remind?: (isTicked: boolean) => void;
  /** The last one is the primary button. */
  buttons: Action[];
  note?: string;
  /** Has a close icon above the card. */
  closable?: boolean;
}

/**
 * `dismiss` is used here only for the close icon; `describe` receives it along with the other
 * props.
 */
interface Props extends Pick<Shown, 'dismiss'> {
  /** Called with all props of this component. */
  describe: (props: never) => Notice;
}

/**
 * The parameter type `never` lets a `describe` with any props type be assigned, which is why the
 * props are cast when it is called.
 */
export default function NoticeCard(props: Props) {
  const {
    head,
    headHeight = 140,
    picture,
    title,
    text,
    link,
    remind,
    buttons,
    note,
    closable,
  } = props.describe(props as never);
  // Lives as long as the card stays mounted, so whether a tick survives closing depends on whether
  // the dialog keeps its content.
  const [isTicked, setTicked] = useState(false);
  // Both calls use the value from the current render, so the state and the callback agree: from
  // unticked, both get true.
  const tick = () => {
    setTicked(!isTicked);
    remind?.(!isTicked);
  };
  return (
    <Card
      close={closable ? props.dismiss : undefined}
      style={[styles.card, !!head && { minHeight: px2dp(headHeight), paddingTop: px2dp(162) }]}
    >
      {head && <Image source={head} style={[styles.head, { height: px2dp(headHeight) }]} />}
      {picture && <Image source={picture} style={styles.picture} />}
      {title && <Text style={styles.title}>{title}</Text>}
      {text && (
        <ScrollView style={styles.scroll}>
          <Text style={styles.text}>{text}</Text>
        </ScrollView>
      )}
      {link && (
        <Pressable role="link" style={styles.link} onPress={() => link.press?.()}>
          <Text style={styles.linkLabel}>{link.label}</Text>
          <Image source={images.teenagers.return_blue} style={styles.arrow} />
        </Pressable>
      )}
      {remind && (
        <Pressable role="checkbox" aria-checked={isTicked} style={styles.remind} onPress={tick}>
          <Image
            source={isTicked ? images.base.modal_selete_icon : images.base.modal_none_icon}
            style={styles.box}
          />
          <Text style={styles.secondary}>不再提醒</Text>
        </Pressable>
      )}
      <View style={styles.buttons}>
        {buttons.map(({ label, busy, press }, index) => (
          <Button
            key={label}
            title={label}
            busy={busy}
            variant={index === buttons.length - 1 ? 'filled' : 'muted'}
            style={layout.fill}
            onPress={() => press?.()}
          />
        ))}
      </View>
      {note && (
        <Text style={styles.note}>
          <Text style={styles.star}>*</Text>
          {note}
        </Text>
      )}
    </Card>
  );
}

/**
 * The header picture is positioned absolutely and takes no room, hence the larger top padding when
 * there is one. Long text scrolls within 45% of the screen height, which keeps the buttons in
 * view. Their automatic top margin pushes them to the bottom when the minimum height leaves space.
 */
const styles = StyleSheet.create({
  card: {
    width: px2dp(295),
    paddingTop: 24,
    paddingBottom: 20,
    paddingHorizontal: 20,
  },
  head: { position: 'absolute', top: 0, left: 0, width: px2dp(295) },
  picture: { width: 160, height: 120 },
  title: { ...Theme.Semibold, marginBottom: 10, fontSize: 18, textAlign: 'center', color: colors.title },
  scroll: { flexGrow: 0, maxHeight: Theme.screenHeight * 0.45 },
  text: { fontSize: 14, lineHeight: 22 },
  link: { ...layout.row, marginTop: 12 },
  linkLabel: { fontSize: 14, color: colors.blue },
  arrow: { width: 16, height: 16 },
  remind: { ...layout.row, gap: 6, marginTop: 14 },
  box: { width: 18, height: 18 },
  secondary: { fontSize: 12, color: colors.secondary },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: 12, marginTop: 'auto', paddingTop: 20 },
  note: { marginTop: 14, fontSize: 12, lineHeight: 18, color: colors.secondary },
  star: { fontSize: 12, color: colors.alarm },
});

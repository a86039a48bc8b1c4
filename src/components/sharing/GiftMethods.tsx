/*
 * Shows a bottom sheet offering two ways of giving a copy, and calls the handler that belongs to
 * the one tapped. The gift comes in as the argument with which the sheet was shown, while the
 * handlers come in as props. The sheet sends nothing itself and hands the gift on unchanged.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

/** The entry from which one copy is given. */
export interface Gift {
  /** One of `GIVE_TYPE`. */
  giveType: number;
  id: Code;
  parentId?: Code | null;
}

/**
 * The names must match the `method` values in `METHODS`, by which the handlers are looked up.
 */
export interface GiftMethodProps {
  toContact: (gift: Gift) => void;
  byWeChat: (gift: Gift) => void;
}

/**
 * `as const` keeps each `method` a literal type, so that the lookup in `actions` is checked. A
 * further entry needs a handler of the same name.
 */
const METHODS = [
  { method: 'toContact', label: '通讯录好友', icon: images.shop.icon_mail },
  { method: 'byWeChat', label: '微信好友', icon: images.shop.icon_wechat },
] as const;

export default function GiftMethods({ args: [gift], dismiss, ...actions }: GiftMethodProps & Shown<[Gift]>) {
  return (
    <View style={styles.panel}>
      <Text role="heading" style={styles.title}>
        选择赠送方式
      </Text>
      <View style={styles.methods}>
        {METHODS.map(({ method, label, icon }) => (
          <Touch
            key={method}
            style={styles.method}
            onPress={() => {
              // The sheet is told to close before the handler runs, so whatever the handler opens
              // comes after that. The gift is still at hand from the arguments of this render.
              dismiss();
              actions[method](gift);
            }}
          >
            <Image source={icon} style={styles.icon} />
            <Text>{label}</Text>
          </Touch>
        ))}
      </View>
      <Touch aria-label="关闭" style={styles.close} onPress={dismiss}>
        <Image source={images.base.pay_icon_delete} style={styles.closeIcon} />
      </Touch>
    </View>
  );
}

/**
 * The bottom bar is added to both height and padding: with a bar of 34 the sheet is 234 high and
 * keeps 200 for its content.
 */
const styles = StyleSheet.create({
  panel: {
    ...layout.sheet,
    height: 200 + Theme.bottomBarHeight,
    paddingBottom: Theme.bottomBarHeight,
  },
  title: { ...Theme.Semibold, fontSize: 16, lineHeight: 50, textAlign: 'center', color: colors.title },
  methods: { ...layout.row, flex: 1, justifyContent: 'space-evenly', paddingBottom: 16 },
  method: { alignItems: 'center', gap: 10, width: 96 },
  icon: { width: 54, height: 54, borderRadius: 27 },
  close: { position: 'absolute', padding: 15 },
  closeIcon: { width: 20, height: 20 },
});

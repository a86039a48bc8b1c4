/*
 * Fills the place of an empty list with a picture, a text and, for some types, a button that leads
 * on. The `type` decides which: one found in `BUTTONS` gets the button along with its own picture
 * and text, others show the caller's `text`. A tap beside the button closes the keyboard.
 */
import { Image, type ImageSourcePropType, Keyboard, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { Button } from '@/shell/Button';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';

const { empty_bg, img_default, img_empty } = images.base;

const INVITATION = '别人的世界缤纷绚烂，你的世界空空如也~';

/** The button title for each `type` that has one. */
const BUTTONS: Record<string, string> = {
  套餐: '套餐推荐',
  课程: '热门课程',
  收藏套餐: '套餐推荐',
  收藏课程: '热门课程',
  收藏看点: '热门看点',
  订单: '热门套餐',
  发布课程: '发布课程',
  发布套餐: '发布套餐',
};

interface Props {
  /**
   * Ignored when the type has a button, since `INVITATION` is shown then.
   */
  text?: string;
  /** A low strip instead of the full height. */
  compact?: boolean;
  type?: string;
  /**
   * Gets `type` back, so one handler can serve several lists.
   */
  onPress?: (type: string) => void;
}

/** Shown instead of a list that has no rows. */
export function EmptyList({ text = '暂无数据', compact, type = '', onPress }: Props) {
  // Undefined for a type outside the table, which turns off the button, its picture and the
  // invitation together.
  const button = BUTTONS[type];
  const picture: ImageSourcePropType = button ? img_default : type === 'mission' ? img_empty : empty_bg;
  return (
    <Pressable
      accessible={false}
      style={[layout.centred, compact ? styles.compact : layout.fill]}
      onPress={Keyboard.dismiss}
    >
      <Image source={picture} style={compact ? styles.small : styles.picture} />
      <Text style={styles.text}>{button ? INVITATION : text}</Text>
      {button && <Button title={button} style={styles.button} onPress={() => onPress?.(type)} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  compact: { height: 139 },
  small: { width: 73, height: 73 },
  picture: { width: 180, height: 180 },
  text: { marginTop: 10, fontSize: 14, color: colors.secondary },
  button: { width: 200, marginTop: 24 },
});

import { Image, type ImageSourcePropType, Keyboard, Pressable, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { Text } from '@/shell/Text';

const { empty_bg, img_default, img_empty } = images.base;

const INVITING = '别人的世界缤纷绚烂，你的世界空空如也~';

/** The buttons of the kinds that invite to something. */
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
  text?: string;
  /** A low strip, with more below it. */
  band?: boolean;
  type?: string;
  press?: (type: string) => void;
}

/** What stands in place of no rows. */
export function EmptyList({ text = '暂无数据', band, type = '', press }: Props) {
  const button = BUTTONS[type];
  const picture: ImageSourcePropType = button ? img_default : type === 'mission' ? img_empty : empty_bg;
  return (
    <Pressable
      accessible={false}
      style={[layout.centred, band ? styles.band : layout.fill]}
      onPress={Keyboard.dismiss}
    >
      <Image source={picture} style={band ? styles.small : styles.picture} />
      <Text style={styles.text}>{button ? INVITING : text}</Text>
      {button && (
        <Pressable role="button" style={styles.button} onPress={() => press?.(type)}>
          <Text style={styles.label}>{button}</Text>
        </Pressable>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  band: { height: 139 },
  small: { width: 73, height: 73 },
  picture: { width: 180, height: 180 },
  text: { marginTop: 10, fontSize: 14, color: colors.secondary },
  button: {
    ...layout.centred,
    width: 200,
    height: 40,
    marginTop: 24,
    borderRadius: 20,
    backgroundColor: colors.blue,
  },
  label: { fontSize: 15, color: colors.white },
});

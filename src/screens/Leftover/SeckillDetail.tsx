/*
 * Draws a course package for sale and, on top of it, the message that follows a purchase, all from
 * fixed texts. The page is built on a plain view instead of `Screen`, so it sets the status bar
 * style and leaves room for the system bars itself. The head and the two sections scroll, while
 * the price bar stays below them. `Layer` comes last to lie over everything, and the back arrow
 * can still be pressed because that layer takes no touches.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { IconButton } from '@/components/IconButton';
import { Button } from '@/shell/Button';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Blank, Layer } from './parts';

/**
 * Keys for the course rows. Both sections use the same three, which is fine because keys need to
 * be unique among siblings only.
 */
const COURSES = ['1', '2', '3'];

/** A static mock-up: only the back arrow acts. */
export default function SeckillDetail() {
  // The light status bar text is meant for the dark head, which reaches up behind it. The footer
  // must stay outside the scroll view, or it would move away with the courses. The buttons on the
  // card have no handlers, and `Layer` would keep touches from them anyway.
  return (
    <View style={[layout.fill, styles.page]}>
      <StatusBar barStyle="light-content" />
      <ScrollView style={layout.fill}>
        <View style={styles.head}>
          <View style={styles.back}>
            <IconButton label="返回" icon={images.base.white_back} onPress={go.back} />
          </View>
          <View style={styles.about}>
            <Blank style={styles.cover} />
            <View style={styles.details}>
              <Text style={styles.name}>家庭安全套餐</Text>
              <View style={layout.row}>
                <Image source={images.base.logo_icon} style={styles.logo} />
                <Text style={styles.white}>123</Text>
              </View>
              <Text style={styles.white}>
                收藏数 10{'  '}|{'  '}教程 12
              </Text>
            </View>
          </View>
          <Text style={styles.white}>简介：从厨房到阳台，一家人一起学会发现和消除身边的危险。</Text>
        </View>
        <View style={styles.separator} />
        {['必修', '选修'].map((section) => (
          <View key={section} style={styles.section}>
            <View style={layout.row}>
              <Text style={styles.heading}>{section}</Text>
              <Text style={styles.count}>2节</Text>
            </View>
            {COURSES.map((course) => (
              <View key={course} style={styles.course}>
                <Blank style={styles.picture} />
                <Text style={styles.title}>为孩子铸造一个安全的“象牙塔”</Text>
              </View>
            ))}
          </View>
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <Image source={images.my.price_gold} style={styles.coin} />
        <Text style={styles.price}>222</Text>
        <Text style={styles.unit}>Quoricoin</Text>
        <Text style={styles.former}>333 Quoricoin</Text>
        <LinearGradient colors={['#FF8A4C', colors.money]} start={[0, 0]} end={[1, 0]} style={styles.buy}>
          <Text style={styles.buyLabel}>立即购买</Text>
        </LinearGradient>
      </View>
      <Layer>
        <View style={styles.card}>
          <Image source={images.home.icon_delete} style={styles.close} />
          <Text style={styles.heading}>支付成功</Text>
          <Image source={images.my.img_paysuccess} style={styles.success} />
          <Text style={styles.note}>您购买的套餐已加入“我的课程”，快去看看吧~</Text>
          <View style={styles.buttons}>
            <Button variant="outline" title="确定" style={layout.fill} />
            <Button title="去我的课程" style={layout.fill} />
          </View>
        </View>
      </Layer>
    </View>
  );
}

/**
 * `head` and `footer` add the heights of the system bars to their own padding: with a bottom bar
 * of 34, the footer gets 10 + 34 = 44 below its content. The margin of -10 moves the back arrow
 * from 15 to 5 from the edge. `former` takes the free width and so keeps the buy button at the
 * right. `close` is positioned absolutely, so it doesn't push the card's centred content down. The
 * card's 300 minus twice 24 leaves 252 for the two buttons and the gap of 12.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  head: { paddingTop: Theme.statusBarHeight, padding: 15, backgroundColor: Theme.black },
  back: { alignSelf: 'flex-start', marginLeft: -10 },
  about: { flexDirection: 'row', marginTop: 10, marginBottom: 15 },
  cover: { width: 130, height: 90 },
  details: { flex: 1, justifyContent: 'space-between', marginLeft: 12 },
  name: { ...Theme.Semibold, fontSize: 16, color: colors.white },
  logo: { width: 20, height: 20, marginRight: 6, borderRadius: 10 },
  white: { fontSize: 13, lineHeight: 20, color: colors.white },
  separator: { height: 8, backgroundColor: colors.line },
  section: { padding: 15 },
  heading: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  count: { marginLeft: 8, fontSize: 12, color: colors.secondary },
  course: { flexDirection: 'row', marginTop: 15 },
  picture: { width: 130, height: 72 },
  title: { flex: 1, marginLeft: 10, fontSize: 15, lineHeight: 21, color: colors.title },
  footer: {
    ...layout.row,
    padding: 10,
    paddingLeft: 15,
    paddingBottom: 10 + Theme.bottomBarHeight,
    borderTopWidth: 1,
    borderTopColor: colors.line,
  },
  coin: { width: 18, height: 18 },
  price: { ...Theme.Semibold, marginLeft: 4, fontSize: 16, color: colors.money },
  unit: { marginLeft: 4, fontSize: 12, color: colors.money },
  former: {
    flex: 1,
    marginLeft: 8,
    fontSize: 12,
    color: colors.secondary,
    textDecorationLine: 'line-through',
  },
  buy: { ...layout.centred, width: 120, height: 40, borderRadius: 20 },
  buyLabel: { fontSize: 15, color: colors.white },
  card: { alignItems: 'center', width: 300, padding: 24, borderRadius: 12, backgroundColor: colors.white },
  close: { position: 'absolute', top: 12, right: 12, width: 20, height: 20 },
  success: { width: 150, height: 150, marginVertical: 12 },
  note: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: 12, marginTop: 20 },
});

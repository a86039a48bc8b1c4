import { StyleSheet, View } from 'react-native';
import { colors, layout, px2dp } from '../../base/theme';
import type { AdvertItem } from '../../services/advert';
import { openAdvert } from '../../shell/content';
import { Text } from '../../shell/Text';
import { AdvertTag, Cover, Touch } from '../cells/parts';

interface Props {
  advert: AdvertItem;
  /** Like the courses around it: with the picture first, one line of title and no count. */
  asGoods?: boolean;
  onHide: () => void;
}

/** An advert among the rows of a list. */
export const AdvertRow = ({ advert, asGoods = false, onHide }: Props) => (
  <View>
    <Touch calm style={[styles.row, asGoods && styles.turned]} onPress={() => openAdvert(advert)}>
      <View style={styles.words}>
        <View>
          <Text numberOfLines={asGoods ? 1 : 2} style={styles.title}>
            {'\u3000\u3000 '}
            {advert.title}
          </Text>
          <View style={styles.tag}>
            <AdvertTag />
          </View>
        </View>
        <Text numberOfLines={1} style={[styles.small, styles.short]}>
          {advert.forShort}
          {!asGoods && `  ${advert.advertClickNum ?? 0}阅读`}
        </Text>
      </View>
      <Cover url={advert.cover} style={asGoods ? styles.goods : styles.picture} />
    </Touch>
    <Touch style={[styles.hide, asGoods && styles.atEnd]} onPress={onHide}>
      <Text style={styles.small}>隐藏</Text>
    </Touch>
  </View>
);

const SIDE = px2dp(124);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 15 },
  turned: { flexDirection: 'row-reverse', gap: 8 },
  words: { flex: 1, justifyContent: 'space-between', paddingVertical: 2 },
  title: { fontSize: 15, lineHeight: 21, color: colors.title },
  tag: { ...layout.centred, position: 'absolute', top: 0, left: 0, height: 21 },
  small: { fontSize: 12, lineHeight: 18, color: colors.secondary },
  short: { marginRight: 40 },
  picture: { width: SIDE, height: px2dp(70) },
  goods: { width: 130, height: 72 },
  hide: { position: 'absolute', right: SIDE + 15, bottom: 2, paddingLeft: 10, paddingTop: 6 },
  atEnd: { right: 0 },
});

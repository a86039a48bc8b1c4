/*
 * Lists the goods a user owns, ten to a page, each row with its cover, author and a coloured tag
 * for its kind. `ListScreen` does the paging and passes each record to `Row`, which looks up the
 * kind by `goodsType` to get the tag's label, its colours and the page to open.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { colors, Theme } from '@/base/theme';
import { Author } from '@/components/Avatar';
import { CoverRow } from '@/components/Cover';
import { ListScreen } from '@/components/lists/ListScreen';
import { getMyGoodsListPage, type MyGoodsRecord } from '@/services/goods';
import { openContent } from '@/shell/content';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

interface Kind {
  label: string;
  /**
   * The type demands at least two colours, which `LinearGradient` needs to draw a transition.
   */
  gradient: [string, string, ...string[]];
  open: (id: Code) => void;
}

/** By `goodsType`. */
const KINDS: Partial<Record<Code, Kind>> = {
  1: {
    label: '套餐',
    gradient: ['#FFDA45', '#FFB321'],
    // What `goodsId` means depends on the kind: here and for type 3 it is passed on as a
    // `comboId`, for type 2 as the id of a course.
    open: (comboId) => go.open('PackageDetail', { comboId, type: 'lianxue' }),
  },
  2: { label: '课程', gradient: ['#7FD6F4', '#61C3FF'], open: (id) => openContent('course', id) },
  3: {
    label: '礼包',
    gradient: ['#F3B04D', '#F68733', '#E54D22'],
    open: (comboId) => go.open('GiftBag', { comboId }),
  },
};

function Row({ goods }: { goods: MyGoodsRecord }) {
  // A `goodsType` other than 1, 2 or 3 finds no kind. The row still appears with cover and title,
  // but has no tag and does nothing when pressed.
  const kind = KINDS[goods.goodsType];
  return (
    <Touch style={styles.row} onPress={kind && (() => kind.open(goods.goodsId))}>
      <View>
        <CoverRow url={goods.goodsPicUrl} title={goods.goodsName} lines={2} style={styles.cover}>
          <Author of={goods} />
        </CoverRow>
        {kind && (
          <LinearGradient
            colors={kind.gradient}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.tag}
          >
            <Text style={styles.label}>{kind.label}</Text>
          </LinearGradient>
        )}
      </View>
    </Touch>
  );
}

/** The older form of `PurchasedCourses`: all kinds in one list. */
export default function MyCourse() {
  return (
    <ListScreen
      title="我的课程"
      fetch={(page) => getMyGoodsListPage(10, page, '')}
      cell={(goods) => <Row goods={goods} />}
    />
  );
}

/**
 * The tag has no `top` or `left`, so it rests in the top left corner of the view around the cover,
 * inside the row's padding, and is drawn over the picture because it comes later. Its corner
 * radius of 4 repeats that of the cover; change them together.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: 10, paddingHorizontal: 15 },
  cover: { width: 130, height: 75, borderRadius: 4 },
  tag: { position: 'absolute', paddingHorizontal: 7, borderTopLeftRadius: 4, borderBottomRightRadius: 6 },
  label: { ...Theme.Medium, fontSize: 10, lineHeight: 16, color: colors.white },
});

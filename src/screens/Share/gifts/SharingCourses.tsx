/*
 * Lists the course packages the user has bought to give away, with a link to buy more and one to
 * the gift records. Pressing give on a row passes that stock to `useGiving`, whose dialog is
 * rendered in the footer. The list reloads on `giftsChanged`, so the counts follow gifts made from
 * other screens.
 */
import { StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Arrow } from '@/components/Arrow';
import { BarLink } from '@/components/BarLink';
import { SmallPrint } from '@/components/cells/Row';
import { CoverRow } from '@/components/Cover';
import { ServiceList } from '@/components/lists/ServiceList';
import { PicturePage } from '@/components/PicturePage';
import { useGiving } from '@/components/sharing/useGiving';
import { getMyGivePcListPage, GIVE_TYPE } from '@/services/give';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { GiveButton } from './GiveButton';

/**
 * Unlike the other picture pages of this feature, it doesn't set `scrolls`: the rows come 10 at a
 * time from `ServiceList`, which sits in a panel filling the space below the header. A row with 3
 * of 10 copies left reads "3/10", and missing counts read as 0. The heading is a string in braces
 * because `\n` written as plain JSX text would not break the line.
 */
export default function SharingCourses() {
  // No outcome callback is passed here. Each gift is sent with the bought type and its `parentId`
  // besides its id.
  const giving = useGiving();
  return (
    <PicturePage
      picture={images.share.gift_list_header}
      height={Theme.statusBarHeight + px2dp(216)}
      right={<BarLink color={colors.white} title="课程记录" onPress={() => go.open('CourseNotes')} />}
      footer={giving.dialog}
    >
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {'赠课给好友\n平安一起学'}
        </Text>
        <Touch style={styles.buy} onPress={() => go.open('Setmeal')}>
          <Text style={styles.buyText}>去采买</Text>
          <Arrow />
        </Touch>
      </View>
      <View style={styles.panel}>
        <ServiceList
          style={styles.list}
          reloadOn={['giftsChanged']}
          fetch={(page) => getMyGivePcListPage(10, page)}
          cell={(stock) => (
            <View style={styles.row}>
              <CoverRow url={stock.goodsPicUrl} title={stock.goodsName} style={styles.cover}>
                <SmallPrint>
                  可赠送数量：{stock.surplusCount ?? 0}/{stock.sumCount ?? 0}
                </SmallPrint>
                <View style={styles.action}>
                  <GiveButton
                    stock={stock}
                    usedUp="已赠完"
                    onPress={() =>
                      giving.give({ giveType: GIVE_TYPE.bought, id: stock.id, parentId: stock.parentId })
                    }
                  />
                </View>
              </CoverRow>
            </View>
          )}
        />
      </View>
    </PicturePage>
  );
}

/**
 * The header is sized from the same `px2dp(216)` as the picture behind it, so change the two
 * together. The list repeats the panel's white so that both read as one sheet under the rounded
 * corners.
 */
const styles = StyleSheet.create({
  header: {
    alignItems: 'flex-start',
    gap: 10,
    height: px2dp(216) - 68,
    paddingTop: px2dp(6),
    paddingLeft: 25,
  },
  title: { ...Theme.Semibold, fontSize: px2dp(26), lineHeight: px2dp(35), color: colors.white },
  buy: {
    ...layout.row,
    height: 30,
    paddingLeft: 16,
    paddingRight: 10,
    borderRadius: 15,
    backgroundColor: colors.white,
  },
  buyText: { ...Theme.Medium, fontSize: 14, color: colors.deepBlue },
  panel: {
    flex: 1,
    paddingTop: 14,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
  },
  list: { backgroundColor: colors.white },
  row: { paddingVertical: 10, paddingHorizontal: 15 },
  cover: { width: 130, height: 73 },
  action: { alignSelf: 'flex-end' },
});

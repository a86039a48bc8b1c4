/*
 * Shows a package with its purchase bar and, for a group buy, the groups that can be joined. The
 * groups are loaded apart from the package and turned into rows once; the page shows the first two
 * and a dialog shows them all. Pressing a row goes through join to the purchase bar's handle, so
 * joining runs through the same component as buying.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { colors, layout, px2dp } from '@/base/theme';
import { Arrow } from '@/components/Arrow';
import { SALE_TYPE } from '@/components/saleTypes';
import { getListByActivGoodsId } from '@/services/activity';
import { useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useOnLeave } from '@/shell/useOnLeave';
import { PackagePage } from '../package/PackagePage';
import { usePackage } from '../package/usePackage';
import { Purchase, type PurchaseHandle } from '../purchase/Purchase';
import { GroupListModal } from './dialogs';
import { GroupRow } from './GroupRow';
import { type TimedGroup, useGroups } from './groups';
import { SaleContent } from './SaleContent';

/** A package in a group buy or a flash sale. */
export default function CollageDetail() {
  const { comboId, activId, activGoodsId = '', activTypeId, callBack } = useParams<'CollageDetail'>();
  // Any type other than flash is treated as a group buy.
  const kind = sameCode(activTypeId, SALE_TYPE.flash) ? 'flash' : 'group';
  const loaded = usePackage(comboId, { activGoodsId });
  // Hooks can't be called conditionally, so this runs for a flash sale too. The default [] covers
  // the time before the first answer.
  const { value: groups = [], reload } = useGroups(getListByActivGoodsId, activGoodsId);
  const reloadGroups = () => void reload();
  // Filled when the details are rendered, hence the `?.` at each use.
  const purchase = useRef<PurchaseHandle>(null);
  const allGroups = useRef<Dialog>(null);
  useOnLeave(callBack);

  // Serves rows on the page and in the dialog alike. The dialog is dismissed first so that it
  // doesn't cover what joining shows next.
  const join = ({ collageGroupId }: TimedGroup) => {
    allGroups.current?.dismiss();
    purchase.current?.joinGroup(collageGroupId);
  };
  // These elements are placed twice, so a group among the first two has two mounted rows while the
  // dialog is open, each with its own countdown. With five groups the page shows two and the
  // dialog five.
  const rows = groups.map((group) => (
    <GroupRow key={group.collageGroupId} group={group} button="去拼团" onPress={join} onEnd={reloadGroups} />
  ));

  return (
    <PackagePage loaded={loaded} hasCart={false}>
      {(details) => (
        <>
          <SaleContent loaded={loaded} details={details}>
            {kind === 'group' && rows.length > 0 && (
              <View style={styles.groups}>
                <View style={layout.row}>
                  <Text style={styles.hint}>这些人刚刚开团成功，点击“去拼团”加入</Text>
                  <Touch style={styles.all} onPress={() => allGroups.current?.show()}>
                    <Text style={styles.allText}>全部</Text>
                    <Arrow />
                  </Touch>
                </View>
                {rows.slice(0, 2)}
              </View>
            )}
          </SaleContent>
          <Purchase
            ref={purchase}
            kind={kind}
            loaded={loaded}
            details={details}
            activity={{ activId, activGoodsId }}
          />
          <GroupListModal ref={allGroups} title="拼团列表">
            {rows}
          </GroupListModal>
        </>
      )}
    </PackagePage>
  );
}

const styles = StyleSheet.create({
  groups: {
    paddingHorizontal: px2dp(15),
    paddingBottom: 6,
    borderBottomWidth: 8,
    borderBottomColor: colors.ground,
  },
  hint: { flex: 1, fontSize: px2dp(13), color: colors.title },
  all: { ...layout.row, height: 44, paddingLeft: 10 },
  allText: { fontSize: 12, color: colors.secondary },
});

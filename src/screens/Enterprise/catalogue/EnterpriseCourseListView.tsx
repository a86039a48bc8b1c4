/*
 * Pages through the purchased goods, ten at a time, below a fixed heading. The rows are the same
 * `purchasedRow` that the preview screen uses, so a change to it shows in both places.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/base/theme';
import { SectionHead } from '@/components/cells/SectionHead';
import { ListScreen } from '@/components/lists/ListScreen';
import { getOrderGoodsListPage } from '@/services/purchaseOrder';
import { ReleaseRecordLink, purchasedRow } from './parts';

export default function EnterpriseCourseListView() {
  return (
    <ListScreen
      title="企业定制课"
      right={<ReleaseRecordLink />}
      bar={
        <View style={styles.heading}>
          <SectionHead title="已采购" />
        </View>
      }
      fetch={(page) => getOrderGoodsListPage(10, page)}
      cell={purchasedRow}
    />
  );
}

/**
 * The heading has no background of its own in the shared component, so the bar gives it a white
 * one here.
 */
const styles = StyleSheet.create({ heading: { backgroundColor: colors.white } });

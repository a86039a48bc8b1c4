/*
 * Lists further packages ten to a page. Rows arrive with a goodsId, which is copied to comboId
 * because the press handler reads comboId to open the package.
 */
import { SetmealItem } from '@/components/cells/cards';
import { ListScreen } from '@/components/lists/ListScreen';
import { getMoreCombos } from '@/services/goods';
import { openContent } from '@/shell/content';

export default function RelevantSetmeal() {
  return (
    <ListScreen
      title="相关套餐"
      cover
      grid={15}
      fetch={(page) => getMoreCombos(10, page)}
      cell={(item) => (
        <SetmealItem
          hidden={false}
          item={{ ...item, comboId: item.goodsId }}
          onPress={({ comboId }) => openContent('package', comboId)}
        />
      )}
    />
  );
}

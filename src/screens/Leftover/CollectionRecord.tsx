import { View } from 'react-native';
import { layout } from '@/base/theme';
import { CollectionRecordCell } from '@/components/cells/orders';
import { AutoFlatList } from '@/components/lists/PagedList';
import { NavBar } from '@/components/NavBar';

const BLANK = { goodsId: '', goodsName: '', price: '', purchaseCount: '' };

export default function CollectionRecord() {
  return (
    <View style={layout.fill}>
      <NavBar title="领取记录" />
      <AutoFlatList
        fetchData={async () => ['1', '2', '3']}
        keyExtractor={(row) => row}
        contentContainerStyle={{ padding: 15 }}
        renderItem={() => <CollectionRecordCell item={BLANK} />}
      />
    </View>
  );
}

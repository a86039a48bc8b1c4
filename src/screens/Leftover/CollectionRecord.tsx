import { View } from 'react-native';
import { layout } from '../../base/theme';
import { AutoFlatList, CollectionRecordCell, NavBar } from '../../components';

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

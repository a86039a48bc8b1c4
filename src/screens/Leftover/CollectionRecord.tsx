/*
 * Sends three fixed keys through the ordinary paged list, so the rows appear without a request.
 */
import { CollectionRecordCell } from '@/components/cells/orders';
import { AutoFlatList } from '@/components/lists/PagedList';
import { Screen } from '@/components/Screen';

/**
 * The rows share this one item, and the keys alone tell them apart.
 */
const BLANK = { goodsId: '', goodsName: '', price: '', purchaseCount: '' };

/** A static mock-up with three blank rows. */
export default function CollectionRecord() {
  return (
    <Screen title="领取记录">
      <AutoFlatList
        fetchData={async () => ['1', '2', '3']}
        keyExtractor={(row) => row}
        contentContainerStyle={{ padding: 15 }}
        renderItem={() => <CollectionRecordCell item={BLANK} />}
      />
    </Screen>
  );
}

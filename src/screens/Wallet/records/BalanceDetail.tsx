/*
 * Lists the account's records page by page and opens a record on tap.
 */
import { amountText } from '@/base/money';
import { ListScreen } from '@/components/lists/ListScreen';
import { getUserAccountListPage } from '@/services/userAccount';
import { RecordRow, rowOf } from './RecordRow';
import { openRecord, OPERATION } from './records';

/** The earlier wallet page's records. */
export default function BalanceDetail() {
  // The amount is formatted in a copy, so `rowOf` signs the formatted text while `openRecord`
  // still gets the untouched record.
  return (
    <ListScreen
      title="资产明细"
      fetch={(page) => getUserAccountListPage(10, page)}
      cell={(record) => (
        <RecordRow
          {...rowOf({ ...record, money: amountText(record.money) })}
          onPress={() => openRecord(record, [OPERATION.withdrawal])}
        />
      )}
    />
  );
}

/*
 * Shows a period bar with totals above a paged list of records. `ServiceList` asks for pages
 * through `fetch`, which passes the answer on for the rows and keeps a copy of its totals for the
 * bar. The query's account decides whether a row is drawn as a company or a personal record. All
 * state belongs to one query, which is why the parent remounts the list by key for another.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { ServiceList } from '@/components/lists/ServiceList';
import { Loading1 } from '@/components/Loading';
import type { Answer } from '@/services/request';
import type { AccountRecord, Statement } from '@/services/userAccount';
import type { CompanyRecord } from '@/services/userCompany';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { fetchRecords, periodLabel, type RecordQuery } from './query';
import { RecordRow, rowOf } from './RecordRow';
import { openRecord, OPERATION, signedAmount } from './records';

/**
 * The two shapes are told apart by `query.fundType`, not by looking at the record, so the casts in
 * `cell` hold only while the rows belong to the current query.
 */
type Row = AccountRecord | CompanyRecord;

/**
 * The operations passed to `openRecord` for personal rows; the earlier records page passes
 * `withdrawal` alone.
 */
const WITHDRAWALS = [OPERATION.withdrawal, OPERATION.withdrawalReturned, OPERATION.otherWithdrawal];

function PersonalRow({ record }: { record: AccountRecord }) {
  const { operationTypeName, fundType, companyName } = record;
  // Only a cash task reward with a known company gets the longer title "type-company". A missing
  // or empty name falls back to the plain type, so no dangling hyphen appears.
  const namesCompany =
    sameCode(record.operationType, OPERATION.taskReward) && fundType === 'rmb' && companyName;
  return (
    <RecordRow
      {...rowOf(record)}
      title={namesCompany ? `${operationTypeName}-${companyName}` : operationTypeName}
      onPress={() => openRecord(record, WITHDRAWALS)}
    />
  );
}

/**
 * Takes the sign from `operationType`, whereas `rowOf` uses `incomeType`, so the two can't share
 * that helper. It passes no `onPress`.
 */
const CompanyRow = ({ record }: { record: CompanyRecord }) => (
  <RecordRow
    title={record.operationTypeName}
    time={record.createTime}
    amount={signedAmount(record.operationType, record.money)}
    note={record.description}
  />
);

/** The rows and totals of one query. Give it a new `key` for the next, so that late answers are dropped. */
export function RecordList({ query, onPeriodPress }: { query: RecordQuery; onPeriodPress: () => void }) {
  // Undefined until a page succeeds, and the bar then shows "--". A total of 0 is still shown as
  // 0, because `??` replaces only null and undefined.
  const [totals, setTotals] = useState<Statement<Row>['customMap']>();
  // Turns true after the first request and isn't set back, so the loading overlay covers the first
  // page and not later ones.
  const [isSettled, setSettled] = useState(false);

  const fetch = async (page: number): Promise<Answer<Statement<Row>>> => {
    // `finally` runs on a rejected request too; otherwise the overlay would stay up after a
    // failure.
    const answer = await fetchRecords(query, page).finally(() => setSettled(true));
    // Other return codes leave the totals of an earlier page in place, while the answer still goes
    // to the list.
    if (answer.returnCode === '0000') setTotals(answer.data?.customMap);
    return answer;
  };

  return (
    <>
      <View style={styles.bar}>
        <Touch hitSlop={10} style={styles.period} onPress={onPeriodPress}>
          <Text style={styles.periodLabel}>{periodLabel(query)}</Text>
          <Image source={images.base.icon_down} style={styles.arrow} />
        </Touch>
        {query.direction !== '收入' && <Text style={styles.total}>支出：{totals?.expend ?? '--'}</Text>}
        {query.direction !== '支出' && <Text style={styles.total}>收入：{totals?.income ?? '--'}</Text>}
      </View>
      <ServiceList
        fetch={fetch}
        cell={(row) =>
          query.fundType === 'company' ? (
            <CompanyRow record={row as CompanyRecord} />
          ) : (
            <PersonalRow record={row as AccountRecord} />
          )
        }
        style={styles.list}
      />
      <Loading1 visible={!isSettled} />
    </>
  );
}

const styles = StyleSheet.create({
  bar: { ...layout.row, gap: 8, height: 44, paddingHorizontal: px2dp(15), backgroundColor: colors.ground },
  period: { ...layout.row, gap: 2, marginRight: 'auto' },
  periodLabel: { ...Theme.Semibold, fontSize: 15, color: colors.title },
  arrow: { width: 14, height: 14 },
  total: { flexShrink: 1, fontSize: 12, color: colors.secondary },
  list: { backgroundColor: colors.white },
});

/*
 * Lets the user browse account records by account, direction, type and month. One `query` object
 * holds all the choices, and the tabs, the type filter and the month picker change it through
 * `change`. `RecordList` fetches for that query and is keyed by `reloadKey`, so a new key mounts a
 * fresh list without the old rows and totals. The type filter lies over the list, and the picker
 * is opened from the list's own period label.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { TimeModal } from '@/components/dialogs/pickers/pickers';
import { Screen } from '@/components/Screen';
import { BadgeTabBar } from '@/components/tabs/TabBars';
import { type FundType, getRecordTypeList } from '@/services/userAccount';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';
import { useFilter } from '@/shell/useFilter';
import { isOrganisation, useUser } from '@/shell/user';
import { firstQuery, type RecordQuery } from './query';
import { RecordList } from './RecordList';
import { TypeFilter } from './TypeFilter';

/**
 * The company account must stay last: users who aren't organisations get the first two entries by
 * `slice(0, 2)`.
 */
const ACCOUNTS: { fundType: FundType; label: string }[] = [
  { fundType: 'coin', label: 'Quoricoin账户' },
  { fundType: 'rmb', label: '现金账户' },
  { fundType: 'company', label: '机构账户' },
];
/**
 * The tab bar works with positions in this array, both to mark the active tab and to report a tap,
 * so labels and values can't drift apart.
 */
const DIRECTIONS: RecordQuery['direction'][] = ['全部', '收入', '支出'];
const ROW_HEIGHT = 45;
/**
 * Where the type filter starts, just under the two rows of this screen. They add 2 × 45 = 90, so
 * with a status bar of 24 the result is 24 + 44 + 90 = 158. Another row above the list would have
 * to be counted here too.
 */
const HEADER_HEIGHT = Theme.statusBarHeight + 44 + 2 * ROW_HEIGHT;

export default function NewAssetDetail() {
  const accounts = isOrganisation(useUser('userLevel')) ? ACCOUNTS : ACCOUNTS.slice(0, 2);
  const [query, setQuery, reloadKey] = useFilter(firstQuery());
  const [isFiltering, setFiltering] = useState(false);
  // The record types depend on the account, so the account is the key. The empty fallback gives
  // the filter a list to work with before the first answer.
  const types = useAnswer(() => getRecordTypeList(query.fundType), {
    key: query.fundType,
    fallback: [],
    keepPrevious: true,
  });
  // The picker is opened through its ref, so its visibility isn't part of this screen's state.
  const periodPicker = useRef<Dialog>(null);

  // Merges the changes into the current query, so picking "收入" keeps the chosen account and month.
  // It also closes the type filter, whichever control was used; confirming the filter relies on
  // this.
  const change = (changes: Partial<RecordQuery>) => {
    setQuery({ ...query, ...changes });
    setFiltering(false);
  };

  return (
    <Screen title="资产明细">
      <View role="tablist" style={[styles.row, styles.accounts]}>
        {accounts.map(({ fundType, label }) => {
          // Drives both the highlight and `aria-selected`, so what is seen and what is read out
          // agree.
          const isChosen = fundType === query.fundType;
          return (
            <Touch
              key={fundType}
              role="tab"
              aria-selected={isChosen}
              style={[styles.account, isChosen && styles.chosen]}
              onPress={() => change({ fundType })}
            >
              <Text style={[styles.label, isChosen && styles.chosenLabel]}>{label}</Text>
            </Touch>
          );
        })}
      </View>
      <View style={styles.row}>
        <View style={styles.directions}>
          <BadgeTabBar
            labels={DIRECTIONS}
            active={DIRECTIONS.indexOf(query.direction)}
            goToPage={(index) => change({ direction: DIRECTIONS[index] })}
          />
        </View>
        <Touch style={styles.filter} onPress={() => setFiltering(!isFiltering)}>
          <Text style={[styles.label, query.types.length > 0 && styles.active]}>类型筛选</Text>
          <Image source={images.mine.icon_screen} style={styles.filterIcon} />
        </Touch>
      </View>
      <RecordList key={reloadKey} query={query} onPeriodPress={() => periodPicker.current?.show()} />
      {isFiltering && (
        <TypeFilter
          top={HEADER_HEIGHT}
          types={types}
          initial={query.types}
          onConfirm={(selected) => change({ types: selected })}
        />
      )}
      <TimeModal ref={periodPicker} onPress={(year, month) => change({ year, month })} />
    </Screen>
  );
}

/**
 * Both header rows take their height from `ROW_HEIGHT`, the same constant that positions the type
 * filter.
 */
const styles = StyleSheet.create({
  row: { ...layout.row, justifyContent: 'space-between', height: ROW_HEIGHT },
  accounts: { gap: 8, paddingHorizontal: px2dp(15) },
  account: { ...layout.centred, flexGrow: 1, height: 32, borderRadius: 16, backgroundColor: colors.ground },
  chosen: { backgroundColor: colors.blue },
  label: { fontSize: 14 },
  chosenLabel: { ...Theme.Semibold, color: colors.white },
  directions: { width: px2dp(180) },
  // Continues the tab bar's baseline and divider.
  filter: {
    ...layout.row,
    flex: 1,
    justifyContent: 'flex-end',
    gap: 2,
    height: ROW_HEIGHT,
    paddingRight: px2dp(15),
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  filterIcon: { width: 16, height: 16 },
  active: { color: colors.deepBlue },
});

/*
 * Lists profit records page by page and lets a tap on the title open a sheet for choosing the
 * period. `dateType` connects the two: `PeriodSheet` sets it, `fetch` sends it with each page, and
 * the list gets it as `reloadKey`.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { ServiceList } from '@/components/lists/ServiceList';
import { Screen } from '@/components/Screen';
import { getProfitRecord } from '@/services/userAccount';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { PeriodSheet } from './dialogs';
import { ProfitRow } from './rows';

export default function IncomeDetail() {
  // Must reach the list as `reloadKey` as well as through `fetch`. The `fetch` function is a new
  // one on every render, so its identity cannot tell the list that the period has changed.
  const [dateType, setDateType] = useState('');
  const periods = useRef<Dialog>(null);
  return (
    <Screen
      centerElement={
        <Touch hitSlop={10} style={layout.row} onPress={() => periods.current?.show()}>
          <Text style={styles.title}>收益明细</Text>
          <Image source={images.mine.icon_black_screen} style={styles.filter} />
        </Touch>
      }
    >
      <ServiceList
        cover
        reloadKey={dateType}
        style={styles.list}
        fetch={(page) => getProfitRecord(10, page, dateType, '')}
        cell={(record) => <ProfitRow title={record.purchaserName} record={record} />}
      />
      <PeriodSheet ref={periods} current={dateType} onChoose={setDateType} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  title: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  filter: { width: 16, height: 16, marginLeft: 4 },
  list: { backgroundColor: colors.white },
});

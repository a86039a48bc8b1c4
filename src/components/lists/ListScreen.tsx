import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout, px2dp } from '@/base/theme';
import { Screen } from '@/components/Screen';
import { ServiceList, type ServiceListProps } from './ServiceList';

interface Props<Row> extends Omit<ServiceListProps<Row>, 'twoColumns'> {
  title: string;
  /** Two columns, with this side padding in design units. */
  grid?: number;
  /** At the right end of the title bar. */
  right?: ReactNode;
  /** Between the title bar and the rows. */
  bar?: ReactNode;
  /** Drawn over the rows. */
  panel?: ReactNode;
}

/** A screen that is nothing but a list. */
export function ListScreen<Row>({ title, grid = 0, right, bar, panel, ...list }: Props<Row>) {
  return (
    <Screen title={title} rightElement={right}>
      {bar}
      <View style={layout.fill}>
        <ServiceList
          {...list}
          twoColumns={grid > 0}
          style={[grid ? styles.grid : styles.list, list.style]}
          contentContainerStyle={{ paddingTop: px2dp(grid), paddingHorizontal: px2dp(grid) }}
        />
        {panel}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.white },
  grid: { backgroundColor: colors.ground },
});

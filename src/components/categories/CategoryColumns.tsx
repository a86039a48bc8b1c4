/*
 * Shows a category tree as three columns side by side and reports a category when a tap completes
 * a choice. The state is the path of tapped ids, indexed by column. On each render `columnsOf`
 * derives the visible rows from the tree and that path, and a press goes through `tap` to get the
 * next path. The path starts empty and no prop can set it.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { colors, layout } from '@/base/theme';
import { EmptyList } from '@/components/lists/EmptyList';
import type { Category } from '@/services/homePage';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { COLUMNS, columnsOf, tap } from './columns';

interface Props {
  tree: Category[];
  /** Makes a parent selectable as "全部" above its children. */
  withAll?: boolean;
  /** Highlights the selection in the last column as well. */
  marksLast?: boolean;
  onChoose: (category: { categoryId: Code; categoryName: string }) => void;
  /** Called on every tap, including one that only expands a category. */
  onTap?: () => void;
}

/** The category tree, one column per level. */
export function CategoryColumns({ tree, withAll, marksLast, onChoose, onTap }: Props) {
  // Tapping '12' in column 1 while the path is ['1', '11', '111'] leaves ['1', '12'], so deeper
  // selections are dropped.
  const [path, setPath] = useState<Code[]>([]);
  // Can hold fewer than `COLUMNS` arrays; the scroll views for the rest are still rendered,
  // without rows.
  const columns = columnsOf(tree, path, withAll);
  if (!tree.length) return <EmptyList />;
  return (
    <View style={styles.columns}>
      {Array.from({ length: COLUMNS }, (_, column) => (
        <ScrollView
          // Remounts when the parent changes, which resets the scroll position.
          key={`${column} ${path[column - 1]}`}
          style={[layout.fill, column === 1 && styles.middle]}
        >
          {columns[column]?.map((entry) => {
            const { categoryId, categoryName, isAll } = entry;
            // The "全部" row has its parent's id but is compared with the path at its own column, so
            // tapping the parent does not highlight it.
            const isChosen = sameCode(categoryId, path[column]);
            return (
              <Touch
                key={categoryId}
                noFeedback
                aria-selected={isChosen}
                style={styles.row}
                onPress={() => {
                  onTap?.();
                  const next = tap(path, column, entry);
                  setPath(next.path);
                  // For the "全部" row this passes the parent's real name, not the label on screen.
                  // State is updated first, so the tapped row becomes highlighted whether or not
                  // the tap was a choice.
                  if (next.isChoice) onChoose({ categoryId, categoryName });
                }}
              >
                <View style={[styles.marker, isChosen && styles.blueMarker]} />
                <Text
                  numberOfLines={1}
                  style={[styles.name, isChosen && (marksLast || column < COLUMNS - 1) && styles.blue]}
                >
                  {isAll ? '全部' : categoryName}
                </Text>
              </Touch>
            );
          })}
        </ScrollView>
      ))}
    </View>
  );
}

const LINE = '#EFEFEF';

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row', backgroundColor: colors.white },
  middle: { borderLeftWidth: 1, borderRightWidth: 1, borderColor: LINE },
  row: { ...layout.row, height: 59, borderBottomWidth: 1, borderBottomColor: LINE },
  marker: { width: 3, height: 17 },
  blueMarker: { backgroundColor: colors.blue },
  name: { flex: 1, marginHorizontal: 12, fontSize: 14 },
  blue: { color: colors.blue },
});

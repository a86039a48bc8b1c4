import { type ComponentRef, type ReactElement, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { RowsView } from '@/components/lists/RowsView';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

export interface LetterSection<Row> {
  title: string;
  data: Row[];
}

interface Props<Row> {
  /** In display order. */
  sections: LetterSection<Row>[];
  keyExtractor: (row: Row) => string;
  /** Rows are recycled, so give a `key` to anything in them that has state. */
  renderRow: (row: Row) => ReactElement;
  titleHeight: number;
  titleIndent: number;
  /** Scrolls with the rows, above the first section. */
  header?: ReactElement;
  /** Called after a tap on the index has scrolled to its section. */
  onLetter?: (letter: string) => void;
}

type Line<Row> = { key: string; title: string } | { key: string; row: Row };

/** A virtualised list in sections, with an index of their letters at the right edge. */
export function LetterIndexList<Row>(props: Props<Row>) {
  const { sections, keyExtractor, renderRow, titleHeight, titleIndent, header, onLetter } = props;
  const list = useRef<ComponentRef<typeof RowsView>>(null);
  const lines = sections.flatMap(({ title, data }): Line<Row>[] => [
    { key: `title ${title}`, title },
    ...data.map((row) => ({ key: `row ${title} ${keyExtractor(row)}`, row })),
  ]);

  const scrollTo = (letter: string) => {
    const index = lines.findIndex((line) => 'title' in line && line.title === letter);
    list.current?.scrollToIndex({ index, animated: false });
    onLetter?.(letter);
  };

  return (
    <View style={layout.fill}>
      <RowsView
        ref={list}
        data={lines}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ key }) => key}
        getItemType={(line) => ('row' in line ? 'row' : 'title')}
        ListHeaderComponent={header}
        renderItem={({ item }) =>
          'row' in item ? (
            renderRow(item.row)
          ) : (
            <Text role="heading" style={[styles.title, { lineHeight: titleHeight, marginLeft: titleIndent }]}>
              {item.title}
            </Text>
          )
        }
      />
      <View style={styles.index}>
        {sections.map(({ title }) => (
          <Touch
            key={title}
            aria-label={`跳到${title}`}
            repeatable
            style={styles.entry}
            onPress={() => scrollTo(title)}
          >
            <Text style={styles.letter}>{title}</Text>
          </Touch>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 20, color: colors.secondary },
  index: { ...layout.cover, left: undefined, width: 26, justifyContent: 'center', pointerEvents: 'box-none' },
  // Entries shrink when the keyboard or a small screen leaves too little height.
  entry: { ...layout.centred, flexShrink: 1, height: 20 },
  letter: { fontSize: 11, lineHeight: 13, color: colors.secondary },
});

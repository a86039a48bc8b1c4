/*
 * Draws the bottom sheets in which one item is chosen. `ChoiceSheet` shows a complete answer that
 * its caller loads, while `SubjectSheet` fetches its own pages for one contract. Both use the same
 * frame with a cancel row, and both hand over the choice and then dismiss themselves. Cancelling
 * dismisses without calling `onChoose`, so the caller's choice stays as it was.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { colors, layout, Theme } from '@/base/theme';
import { EmptyList } from '@/components/lists/EmptyList';
import { ServiceList } from '@/components/lists/ServiceList';
import { getSubjects } from '@/services/companyContract';
import { Answered } from '@/shell/Answered';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import type { AnswerState } from '@/shell/useAnswer';

/**
 * The height of the list area is a multiple of this, so whole rows fit: 2 rows make 108, the
 * default 7 make 378.
 */
const ROW_HEIGHT = 54;

interface RowProps {
  label: string;
  isChosen?: boolean;
  onPress: () => void;
}

const Row = ({ label, isChosen, onPress }: RowProps) => (
  <Touch aria-selected={isChosen} style={styles.row} onPress={onPress}>
    <Text numberOfLines={1} style={[styles.label, isChosen && styles.chosen]}>
      {label}
    </Text>
  </Touch>
);

interface SheetProps {
  rows?: number;
  dismiss: () => void;
  children: ReactNode;
}

/**
 * The default also applies when `rows` is passed as undefined, which `ChoiceSheet` relies on while
 * it has no items to show.
 */
const Sheet = ({ rows = 7, dismiss, children }: SheetProps) => (
  <View style={styles.sheet}>
    <View style={{ height: rows * ROW_HEIGHT }}>{children}</View>
    <View style={styles.cancel}>
      <Row label="取消" onPress={dismiss} />
    </View>
  </View>
);

export interface ChoiceProps<Item> {
  answer: AnswerState<Item[]>;
  /**
   * Serves as the row's text, its React key and the test for the current choice. Labels must
   * therefore be unique within a list: two items with the same label would share a key and both
   * look chosen.
   */
  labelOf: (item: Item) => string;
  /** The label of the current choice. */
  chosen?: string;
  /** How many rows show before the list scrolls. */
  rows?: number;
  onChoose: (item: Item) => void;
}

export function ChoiceSheet<Item>({
  answer,
  labelOf,
  chosen,
  rows,
  onChoose,
  dismiss,
}: ChoiceProps<Item> & Shown) {
  const choose = (item: Item) => {
    onChoose(item);
    dismiss();
  };
  return (
    // The empty and failure views need the full height.
    <Sheet rows={answer.value?.length ? rows : undefined} dismiss={dismiss}>
      <Answered answer={answer}>
        {(items) =>
          !items.length ? (
            <EmptyList />
          ) : (
            <ScrollView>
              {items.map((item) => (
                <Row
                  key={labelOf(item)}
                  label={labelOf(item)}
                  isChosen={labelOf(item) === chosen}
                  onPress={() => choose(item)}
                />
              ))}
            </ScrollView>
          )
        }
      </Answered>
    </Sheet>
  );
}

/**
 * Subjects are plain strings, so the name itself is what gets chosen and compared.
 */
export type SubjectProps = Pick<ChoiceProps<string>, 'chosen' | 'onChoose'>;

/**
 * The contract comes in as an argument of `show`, not as a prop, because it is settled at the
 * moment the sheet opens. Each page request is limited to that contract.
 */
export function SubjectSheet({
  args: [contractId],
  chosen,
  onChoose,
  dismiss,
}: SubjectProps & Shown<[contractId: Code]>) {
  const choose = (subject: string) => {
    onChoose(subject);
    dismiss();
  };
  return (
    <Sheet dismiss={dismiss}>
      <ServiceList
        setType="none"
        style={styles.list}
        fetch={(page) => getSubjects(10, page, contractId)}
        cell={({ subjectName }) => (
          <Row label={subjectName} isChosen={subjectName === chosen} onPress={() => choose(subjectName)} />
        )}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: {
    ...layout.sheet,
    overflow: 'hidden',
    paddingBottom: Theme.bottomBarHeight,
  },
  list: { backgroundColor: colors.white },
  row: {
    ...layout.centred,
    height: ROW_HEIGHT,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  label: { fontSize: 15, color: colors.title },
  chosen: { color: colors.blue },
  cancel: { borderTopWidth: 8, borderTopColor: colors.ground },
});

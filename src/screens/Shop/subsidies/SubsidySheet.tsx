/*
 * Lets the user tick one subsidy or none and hands the outcome back through `onConfirm`. The tick
 * starts from the choice the sheet was shown with and lives in the sheet's own state, so taps stay
 * unknown to the caller until the bottom button is pressed. The rows come from a single `load`,
 * with loading of further pages switched off.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { sameCode } from '@/base/codes';
import { colors, layout, Theme } from '@/base/theme';
import { TitledSheet } from '@/components/dialogs/FormSheet';
import { BottomBar } from '@/components/forms/BottomBar';
import { Check } from '@/components/forms/Check';
import { AutoFlatList } from '@/components/lists/PagedList';
import type { Answer } from '@/services/request';
import type { SubsidyRecord } from '@/services/subsidy';
import { Button } from '@/shell/Button';
import type { Shown } from '@/shell/Overlay';
import { dataOrThrow } from '@/shell/pageOf';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { choiceOf, NO_SUBSIDY, type SubsidyChoice } from './choice';
import { SubsidyCard } from './SubsidyCard';

export interface SubsidySheetProps {
  /** All usable subsidies, unpaged. */
  load: () => Promise<Answer<SubsidyRecord[] | null>>;
  /**
   * Gets `NO_SUBSIDY` when the user has removed the tick.
   */
  onConfirm: (choice: SubsidyChoice) => void;
  onRules: () => void;
}

export default function SubsidySheet(props: SubsidySheetProps & Shown<[applied: SubsidyChoice]>) {
  const { args, load, onConfirm, onRules, dismiss } = props;
  // `args[0]` only seeds the state. A later change of `args` doesn't move the tick while the sheet
  // stays mounted.
  const [choice, setChoice] = useState(args[0]);

  const renderRow = ({ item }: { item: SubsidyRecord }) => {
    // Compared by record id rather than `subsidyId`, because the record is what a row stands for.
    // Pressing the ticked row clears the choice, pressing another row replaces it.
    const isChosen = sameCode(item.subsidyRecordId, choice.subsidyRecordId);
    return (
      <SubsidyCard key={item.subsidyRecordId} subsidy={item}>
        <Check
          hideLabel
          label={item.subsidyName}
          checked={isChosen}
          style={styles.check}
          onPress={() => setChoice(isChosen ? NO_SUBSIDY : choiceOf(item))}
        />
      </SubsidyCard>
    );
  };
  // Closes first, so that whatever the caller does in `onConfirm` comes after the sheet was told
  // to go.
  const confirm = () => {
    dismiss();
    onConfirm(choice);
  };
  return (
    <TitledSheet title="补贴福利" dismiss={dismiss} style={styles.sheet}>
      <Touch style={styles.rules} onPress={onRules}>
        <Text style={styles.rulesText}>规则</Text>
      </Touch>
      <AutoFlatList
        enableLoadMore={false}
        fetchData={async () => (await dataOrThrow(load())) ?? []}
        keyExtractor={({ subsidyRecordId }) => String(subsidyRecordId)}
        renderItem={renderRow}
      />
      <BottomBar>
        <Button title="确定" size="large" style={layout.fill} onPress={confirm} />
      </BottomBar>
    </TitledSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { height: Theme.screenHeight - 187, maxHeight: '100%' },
  rules: { position: 'absolute', top: 0, left: 0, padding: 15 },
  rulesText: { fontSize: 14, lineHeight: 20, color: colors.blue },
  check: { paddingHorizontal: 10, paddingVertical: 24 },
});

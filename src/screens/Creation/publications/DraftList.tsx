/*
 * Shows one kind of draft at a time. The chosen kind is the one piece of state: it marks the
 * checked chip, selects what the list below asks for, and goes to the editor together with the row
 * that was pressed. Pressing a chip replaces it, so chips and list change in the same render.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { DRAFT_KINDS, type Kind, KINDS, openEditor } from '@/components/publications/kinds';
import { PublicationList } from '@/components/publications/PublicationList';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

/** The drafts of one kind, below chips that choose the kind. */
export function DraftList() {
  const [kind, setKind] = useState<Kind>('article');
  return (
    <>
      <View role="radiogroup" style={styles.chips}>
        {DRAFT_KINDS.map((one) => (
          <Touch
            key={one}
            role="radio"
            aria-checked={one === kind}
            style={[styles.chip, one === kind && styles.chosen]}
            onPress={() => setKind(one)}
          >
            <Text style={[styles.label, one === kind && styles.white]}>{KINDS[one].label}</Text>
          </Touch>
        ))}
      </View>
      <PublicationList kind={kind} variant="draft" isDrafts={1} onOpen={(row) => openEditor(kind, row)} />
    </>
  );
}

/**
 * The radius of a chip is half its height, 13 of 26, which gives it round ends.
 */
const styles = StyleSheet.create({
  chips: { ...layout.row, gap: 10, paddingHorizontal: 15, paddingTop: 12, paddingBottom: 4 },
  chip: { ...layout.centred, width: 50, height: 26, borderRadius: 13, backgroundColor: colors.line },
  chosen: { backgroundColor: colors.blue },
  label: { fontSize: 13 },
  white: { color: colors.white },
});

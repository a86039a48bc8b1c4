/*
 * Shows a package's electives and hands the chosen ids to onDone. useElectives holds the selection
 * and calls back on a random pick, while this component counts those picks and limits them.
 * Choosing by hand is not limited, and confirming needs a complete choice.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { CombinationCell } from '@/components/cells/CombinationCell';
import { BottomBar } from '@/components/forms/BottomBar';
import { choosePrompt, useElectives } from '@/components/purchase/useElectives';
import { track } from '@/platform/analytics';
import { Answered } from '@/shell/Answered';
import { Button } from '@/shell/Button';
import { toast } from '@/shell/feedback';
import { Text } from '@/shell/Text';

/** Random picks in all, the automatic one included. */
const MAX_PICKS = 3;

interface Props {
  comboId: Code;
  electiveCount: Code | null;
  onDone: (electiveIds: Code[]) => void;
  /** Above the electives. */
  children?: ReactNode;
}

/** The electives of a package with a bottom bar: pick at random, or confirm the choice. */
export function ElectivePicker({ comboId, electiveCount, onDone, children }: Props) {
  const [picks, setPicks] = useState(0);
  // Handed to useElectives, so the count rises when a pick is made and not when the button is
  // pressed.
  const onPick = () => {
    track('packpage_obtain_helpchoose');
    setPicks((before) => before + 1);
  };
  const { list, count, ids, isComplete, toggle, pick } = useElectives(comboId, electiveCount, { onPick });
  // With 0 or 1 picks the button reads 帮我选课, with 2 it reads 再选一次, and at 3 it looks disabled. It
  // still takes presses then, to explain in a toast that the picks are used up.
  const canPick = picks < MAX_PICKS;

  return (
    <>
      <ScrollView style={layout.fill} contentContainerStyle={styles.content}>
        {children}
        <Text style={styles.prompt}>{choosePrompt(count)}</Text>
        <Answered answer={list}>
          {(courses) => (
            <View>
              {courses.map((item) => (
                <CombinationCell
                  key={item.courseId}
                  item={item}
                  electiveIds={ids}
                  electiveCount={count}
                  onPress={toggle}
                />
              ))}
            </View>
          )}
        </Answered>
      </ScrollView>
      <BottomBar>
        <Button
          title={picks < 2 ? '帮我选课' : '再选一次'}
          variant="outline"
          looksDisabled={!canPick}
          style={layout.fill}
          onPress={canPick ? pick : () => toast('次数已用完，请您手动选课')}
        />
        <Button title="我已选好" disabled={!isComplete} style={layout.fill} onPress={() => onDone(ids)} />
      </BottomBar>
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  prompt: {
    ...Theme.Semibold,
    marginVertical: 20,
    marginHorizontal: px2dp(25),
    fontSize: 15,
    color: colors.title,
  },
});

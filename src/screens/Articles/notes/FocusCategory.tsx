/*
 * Offers the Watch categories as a grid of radio buttons and acts on the chosen one. The route's
 * `id` decides what confirming does: without it the category goes to `callBack` and the screen
 * closes, with it the note is posted in that category. The choice is held as a position in the
 * loaded list, so it means nothing until the list has arrived.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { emit } from '@/base/events';
import { colors, layout, px2dp } from '@/base/theme';
import { EmptyList } from '@/components/lists/EmptyList';
import { postedNote } from '@/components/publications/kinds';
import { Screen } from '@/components/Screen';
import { postNoteToInfor } from '@/services/goodsNote';
import { getCategoryList } from '@/services/information';
import { Answered } from '@/shell/Answered';
import { go, useClose, useParams } from '@/shell/go';
import { sendOnce } from '@/shell/sendOnce';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';
import { useOnLeave } from '@/shell/useOnLeave';
import { useSubmit } from '@/shell/useSubmit';
import { Form } from '../editor/Form';
import { PublishBar } from '../publishing/PublishBar';

/** With a note's `id` it publishes that note in the chosen category; without, it hands the category back. */
export default function FocusCategory() {
  const { id, type, callBack } = useParams<'FocusCategory'>();
  const categories = useAnswer(getCategoryList);
  // The first category counts as chosen from the start, so the user can confirm without touching
  // the grid.
  const [position, setPosition] = useState(0);
  const submit = useSubmit();
  const close = useClose();
  useOnLeave(callBack);
  // Undefined while the list loads, after a failure and for an empty list. The bar below is
  // rendered in those cases too, which is why `confirm` checks it.
  const chosen = categories.value?.[position];

  const confirm = () => {
    if (!chosen) return;
    if (!id) {
      callBack?.(chosen);
      return close();
    }
    // Decides how far a successful post goes back: one screen, or past the note editor as well.
    const closesEditor = sameCode(type, 1);
    const body = { categoryId: chosen.id, categoryName: chosen.categoryName, id };
    void submit(() => sendOnce(postNoteToInfor, body, postedNote), {
      spinner: true,
      done: '发布成功，请等待审核',
      // The note may have been posted even though no answer came, so the lists reload to find out.
      onUnknownOutcome: () => emit('ChangeRefresh'),
      onSuccess: () => {
        // Without the matching type only this screen closes, and the screen below stays open.
        if (!closesEditor) return close();
        emit('ChangeRefresh');
        return go.leave(['FocusCategory', 'NewEditNote']);
      },
    });
  };

  return (
    <Screen title="选择看点类别">
      <Answered answer={categories}>
        {(list) => (
          <Form>
            <View role="radiogroup" style={styles.grid}>
              {list.map((category, index) => (
                <Touch
                  key={category.id}
                  role="radio"
                  aria-checked={index === position}
                  style={[styles.chip, index === position && styles.chosen]}
                  onPress={() => setPosition(index)}
                >
                  <Text numberOfLines={1} style={[styles.label, index === position && styles.blue]}>
                    {category.categoryName}
                  </Text>
                </Touch>
              ))}
            </View>
            {!list.length && <EmptyList />}
          </Form>
        )}
      </Answered>
      <PublishBar label={id ? '发布' : '确定'} onPublish={confirm} />
    </Screen>
  );
}

/**
 * Three chips fit in a row: 3 × 31.3% plus two gaps of 3% make 99.9%, and a fourth wraps.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: '3%', rowGap: 12, margin: px2dp(15) },
  chip: { ...layout.centred, width: '31.3%', height: 42, borderRadius: 6, backgroundColor: '#F5F6F8' },
  chosen: { backgroundColor: '#E6F4FF' },
  label: { fontSize: 14, color: '#777777' },
  blue: { color: colors.blue },
});

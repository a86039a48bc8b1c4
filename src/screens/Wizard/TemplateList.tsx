/*
 * Loads the package templates and shows each as a card with its price, course counts and a button
 * to choose it. The list keeps no choice of its own: the parent passes in the chosen and the busy
 * id and is told of a press through `onChoose`. Each card gets these props whole and compares the
 * ids with its own.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { colors, layout, px2dp } from '@/base/theme';
import { EmptyList } from '@/components/lists/EmptyList';
import { Price } from '@/components/Price';
import { getComboList } from '@/services/combo';
import type { ComboTemplate } from '@/services/comboDraft';
import { Answered } from '@/shell/Answered';
import { Button } from '@/shell/Button';
import { Text } from '@/shell/Text';
import { useAnswer } from '@/shell/useAnswer';

interface Props {
  chosenId?: Code;
  /** The template whose choice is being sent. */
  busyId?: Code;
  /**
   * Receives the whole template, not just its id, so the parent needs no lookup. It can be called
   * again for the template already chosen, as that card's button stays active.
   */
  onChoose: (template: ComboTemplate) => void;
}

function Card({ template, chosenId, busyId, onChoose }: Props & { template: ComboTemplate }) {
  // The two elective counts form a range: with 3, 2 and 5 the card reads 必修课程：3 and 可选选修课程：2~5.
  const { comboTemplateId, requiredCount, electiveCount, optionalElectiveCount } = template;
  // Codes may be text or number, so they are compared with `sameCode` and not with ===.
  const isChosen = sameCode(comboTemplateId, chosenId);
  return (
    <View style={[styles.card, isChosen && styles.chosen]}>
      <View style={layout.row}>
        <View style={styles.texts}>
          <Text style={styles.note}>{template.comboTemplateName}</Text>
          <Price size={22} fontSize={24}>
            {template.comboTemplatePrice}
          </Price>
        </View>
        <Button
          title={isChosen ? '已选' : '选用'}
          size="small"
          variant={isChosen ? 'outline' : 'filled'}
          busy={sameCode(comboTemplateId, busyId)}
          style={[styles.button, isChosen && styles.white]}
          onPress={() => onChoose(template)}
        />
      </View>
      <Text style={styles.counts}>
        必修课程：{requiredCount}
        {'   可选选修课程：'}
        {electiveCount}~{optionalElectiveCount}
      </Text>
    </View>
  );
}

/**
 * The hint stands outside Answered, so it is shown whether or not the templates have arrived. An
 * empty answer gets its own placeholder instead of a blank area.
 */
export function TemplateList(props: Props) {
  const templates = useAnswer(() => getComboList(''));
  return (
    <>
      <Text style={[styles.note, styles.hint]}>
        提示：套餐模板用于规范在Quorilex平台发布的套餐课程数量及价格，防止出现套餐定价过高或定价过低~
      </Text>
      <Answered answer={templates}>
        {(rows) =>
          rows.length ? (
            <ScrollView contentContainerStyle={styles.cards}>
              {rows.map((template) => (
                <Card key={template.comboTemplateId} template={template} {...props} />
              ))}
            </ScrollView>
          ) : (
            <EmptyList />
          )
        }
      </Answered>
    </>
  );
}

/**
 * A card has a transparent border from the start, so choosing it changes the colour alone and the
 * layout doesn't shift.
 */
const styles = StyleSheet.create({
  note: { fontSize: 12, lineHeight: 18, color: colors.secondary },
  hint: { marginHorizontal: px2dp(15), marginTop: 4, marginBottom: 12 },
  cards: { gap: 12, paddingHorizontal: px2dp(15), paddingBottom: 40 },
  card: {
    gap: 6,
    padding: 15,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 6,
    backgroundColor: '#F3F8FE',
  },
  chosen: { borderColor: colors.blue },
  texts: { flex: 1, gap: 4 },
  counts: { fontSize: 13 },
  button: { minWidth: 68 },
  white: { backgroundColor: colors.white },
});

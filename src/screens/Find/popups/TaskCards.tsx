/*
 * Shows task rewards as a row of sliding cards with a close button above them. The cards share one
 * height, taken from the reward with the most tickets, so the row does not change size between
 * slides. Slide keys include the index, which keeps two rewards with the same task name apart.
 */
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { Card } from '@/components/dialogs/cards/Card';
import { PrizeCard, Tickets } from '@/components/rewards/PrizeCard';
import { SlideRow } from '@/components/rewards/SlideRow';
import type { TaskReward } from '@/services/userTask';
import type { Shown } from '@/shell/Overlay';
import { Touch } from '@/shell/Touch';

export default function TaskCards({ args: [rewards], dismiss }: Shown<[TaskReward[]]>) {
  // Needs at least one reward, since Math.max of nothing is -Infinity; HomePopups shows the cards
  // only for a non-empty list. A reward without details counts as 0.
  const most = Math.max(...rewards.map(({ popupDetails }) => popupDetails?.length ?? 0));
  // Two tickets give 190 + 160 = 350; three would give 430 and are capped at 409.
  const height = Math.min(TALLEST, WITHOUT_TICKETS + 80 * most);
  return (
    <View style={styles.view}>
      <Touch aria-label="关闭" hitSlop={8} style={styles.close} onPress={dismiss}>
        <Image source={images.my.close_btn} style={styles.icon} />
      </Touch>
      <SlideRow
        step={WIDTH}
        height={height}
        first={0}
        slides={rewards.map(({ taskName, popupDetails }, index) => ({
          key: `${index} ${taskName}`,
          label: taskName,
          slide: (
            <Card style={[styles.card, { height }]}>
              <PrizeCard won="获得补贴" task={taskName} button="去使用" onPress={dismiss}>
                <Tickets of={popupDetails} />
              </PrizeCard>
            </Card>
          ),
        }))}
      />
    </View>
  );
}

/**
 * The slide step; a card is 10 narrower, which leaves a gap between neighbours. It must stay above
 * `styles`, which reads it while the module loads.
 */
const WIDTH = 300;
const TALLEST = 409;
const WITHOUT_TICKETS = 190;

const styles = StyleSheet.create({
  view: { alignSelf: 'stretch', paddingBottom: 40 },
  close: { alignSelf: 'center', marginBottom: 12, marginLeft: WIDTH - 38 },
  icon: { width: 28, height: 28 },
  card: {
    width: WIDTH - 10,
    paddingTop: 24,
    paddingBottom: 20,
  },
});

/*
 * Shows how a finished task turned out: the tickets for popup type 1, or a picture and the reason
 * why nothing was paid for types 2 and 3. Its button closes the card and leads on to another
 * screen, which depends on whether the task was paid.
 */
import { Image, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { Card } from '@/components/dialogs/cards/Card';
import type { CompletePopup } from '@/services/userTask';
import { go } from '@/shell/go';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { PrizeCard, Tickets } from './PrizeCard';

/**
 * `popupDetails` is used only for a paid task, as the content of the tickets.
 */
export type CompletedTaskArgs = [
  taskName: string,
  popupType: CompletePopup['popupType'],
  popupDetails?: CompletePopup['popupDetails'],
];

/** Why nothing was paid, by the type of the popup. */
const REASONS: Record<string, string> = {
  2: '您已达到该任务的补贴领取上限。',
  3: '很遗憾，该任务的补贴已发放完毕。',
};

export default function CompletedTask({ args, dismiss }: Shown<CompletedTaskArgs>) {
  const [taskName, popupType, popupDetails] = args;
  // The conversion lets type 1 match whether it comes as a number or a string. The look-up in
  // `REASONS` needs none, since object keys are strings anyway.
  const isPaid = String(popupType) === '1';
  // Missing for a paid task and for a type not listed above, and then the picture and both texts
  // are left out.
  const reason = REASONS[popupType];

  // The card is dismissed before the screen changes, so that it doesn't linger over the next one.
  const proceed = () => {
    dismiss();
    if (isPaid) go.resetToTabs(1);
    else go.open('NewMyMission');
  };
  return (
    <Card close={dismiss} style={styles.card}>
      <PrizeCard
        won={isPaid ? '获得补贴' : undefined}
        task={taskName}
        button={isPaid ? '去使用' : '去完成'}
        onPress={proceed}
      >
        {isPaid && <Tickets of={popupDetails} />}
        {reason && (
          <>
            <Image source={images.mine.img_empty} style={styles.picture} />
            <Text style={styles.text}>{reason}</Text>
            <Text style={styles.text}>快去完成其他任务，赢取更多奖励吧～</Text>
          </>
        )}
      </PrizeCard>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { width: 300, maxHeight: 409, paddingTop: 20, paddingBottom: 16 },
  picture: { width: 110, height: 110, marginTop: 12, marginBottom: 6 },
  text: { fontSize: 13, lineHeight: 20, textAlign: 'center' },
});

import { LinearGradient } from 'expo-linear-gradient';
import { FlatList, Image, ImageBackground, Pressable, StyleSheet } from 'react-native';
import { images } from '../../base/images';
import { colors, layout, Theme } from '../../base/theme';
import type { CompletePopup } from '../../services/userTask';
import { go } from '../../shell/go';
import type { Shown } from '../../shell/Overlay';
import { Text } from '../../shell/Text';
import { Card } from '../cards/Card';
import { SubsidyTicket } from './SubsidyTicket';
import { useLeaving } from './useLeaving';

export type Told = [
  taskName: string,
  popupType: CompletePopup['popupType'],
  popupDetails?: CompletePopup['popupDetails'],
];

/** Why nothing was paid, by the type of the popup. */
const REASONS: Record<string, string> = {
  2: '您已达到该任务的补贴领取上限。',
  3: '很遗憾，该任务的补贴已发放完毕。',
};

export default function CompletedTask({ args, dismiss }: Shown<Told>) {
  const [taskName, popupType, popupDetails] = args;
  const isPaid = String(popupType) === '1';
  const reason = REASONS[popupType];
  useLeaving(dismiss);

  const goOn = () => {
    dismiss();
    if (isPaid) go.resetToTabs(1);
    else go.open('NewMyMission');
  };
  return (
    <Card close={dismiss} style={[styles.card, !isPaid && styles.low]}>
      <LinearGradient colors={['#F4ECCE', '#FFFFFF']} locations={[0, 0.66]} style={layout.cover} />
      <Text style={styles.title}>
        {isPaid ? '恭喜您，' : '恭喜您！'}
        {isPaid && <Text style={[styles.title, styles.won]}>获得补贴</Text>}
      </Text>
      <Text style={styles.task}>{taskName}任务已完成</Text>
      {isPaid && (
        <FlatList
          data={popupDetails}
          renderItem={({ item }) => <SubsidyTicket subsidy={item} />}
          style={styles.list}
          contentContainerStyle={styles.tickets}
        />
      )}
      {reason && (
        <>
          <Image source={images.mine.img_empty} style={styles.picture} />
          <Text style={styles.text}>{reason}</Text>
          <Text style={styles.text}>快去完成其他任务，赢取更多奖励吧～</Text>
        </>
      )}
      <Pressable role="button" style={styles.button} onPress={goOn}>
        <ImageBackground source={images.mine.img_buttonbg} style={[styles.face, layout.centred]}>
          <Text style={styles.label}>{isPaid ? '去使用' : '去完成'}</Text>
        </ImageBackground>
      </Pressable>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { width: 300, height: 409, paddingTop: 28, paddingBottom: 20 },
  low: { height: 338 },
  title: { ...Theme.Semibold, fontSize: 22, lineHeight: 30, color: colors.title },
  won: { color: colors.money },
  task: { marginTop: 6, marginHorizontal: 20, fontSize: 14, textAlign: 'center' },
  list: { flex: 1, marginTop: 16, marginBottom: 14 },
  tickets: { gap: 10 },
  picture: { width: 110, height: 110, marginTop: 12, marginBottom: 6 },
  text: { fontSize: 13, lineHeight: 20, textAlign: 'center' },
  button: { marginTop: 'auto' },
  face: { width: 175, height: 53 },
  label: { ...Theme.Semibold, fontSize: 17, color: colors.white },
});

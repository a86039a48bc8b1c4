/*
 * Provides the inside of a congratulation card: a heading, an optional line about the task, the
 * caller's content and one button. Tickets is a ready-made piece of such content, a scrolling list
 * of subsidies. Neither part draws the card's frame or closes it; that is left to the caller,
 * through onPress.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { FlatList, ImageBackground, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import type { Subsidy } from '@/services/userTask';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { SubsidyTicket } from './SubsidyTicket';

/**
 * An empty won counts as no prize and changes the heading's punctuation, whereas the task line is
 * left out only when task is undefined.
 */
interface Props {
  /** What the user has won, if anything. */
  won?: string;
  /** The completed task. */
  task?: string;
  button: string;
  onPress: () => void;
  children: ReactNode;
}

/** The content of a congratulation card. */
export const PrizeCard = ({ won, task, button, onPress, children }: Props) => (
  <>
    <LinearGradient colors={['#F4ECCE', colors.white]} locations={[0, 0.66]} style={layout.cover} />
    <Text style={styles.title}>
      {won ? '恭喜您，' : '恭喜您！'}
      {won && <Text style={[styles.title, styles.won]}>{won}</Text>}
    </Text>
    {task !== undefined && <Text style={styles.task}>{task}任务已完成</Text>}
    {children}
    <Touch style={styles.button} onPress={onPress}>
      <ImageBackground source={images.mine.img_buttonbg} style={[styles.face, layout.centred]}>
        <Text style={styles.label}>{button}</Text>
      </ImageBackground>
    </Touch>
  </>
);

/**
 * A null or missing list is accepted and simply shows no tickets.
 */
export const Tickets = ({ of }: { of?: Subsidy[] | null }) => (
  <FlatList
    data={of}
    renderItem={({ item }) => <SubsidyTicket subsidy={item} />}
    style={styles.list}
    contentContainerStyle={styles.tickets}
  />
);

/**
 * In tickets, flexGrow stretches the content to at least the list's height, so that a few tickets
 * are centred in it while a longer list scrolls as usual.
 */
const styles = StyleSheet.create({
  title: { ...Theme.Semibold, fontSize: 22, lineHeight: 30, color: colors.title },
  won: { color: colors.money },
  task: { marginTop: 4, marginHorizontal: 20, fontSize: 14, textAlign: 'center' },
  list: { marginVertical: 8 },
  tickets: { flexGrow: 1, justifyContent: 'center', gap: 8, paddingVertical: 8 },
  button: { marginTop: 8 },
  face: { width: 175, height: 53 },
  label: { ...Theme.Semibold, fontSize: 17, color: colors.white },
});

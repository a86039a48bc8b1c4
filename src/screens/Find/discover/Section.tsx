/*
 * Frames one list of a feed with its heading and banner, and reports to the feed through
 * `FeedContext` once the list has loaded or failed.
 */
import { type ReactNode, use, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/base/theme';
import { SectionHead } from '@/components/cells/SectionHead';
import { RetryRow } from '@/components/RetryRow';
import { errorOf, isLoading, type Loaded } from '@/shell/useAnswer';
import { FeedContext } from './useSection';

interface Props {
  title: string;
  more?: () => void;
  banner?: ReactNode;
  answer: Loaded<unknown>;
  children: ReactNode;
}

/** A titled list in a feed. If the list fails to load, its heading and banner stay. */
export function Section({ title, more, banner, answer, children }: Props) {
  const { retry, onSettled } = use(FeedContext);
  // Data from an earlier load hides the error of a failed reload.
  const error = answer.value === undefined ? errorOf(answer) : undefined;
  const isSettled = !isLoading(answer);
  // Reads the latest error when called, so the effect below can depend on `isSettled` alone and
  // reports once each time loading ends.
  const report = useEffectEvent(() => onSettled(error !== undefined));
  useEffect(() => {
    if (isSettled) report();
  }, [isSettled]);

  return (
    <View>
      <SectionHead title={title} more={more} />
      {banner}
      {error === undefined ? children : <RetryRow message={error} style={styles.error} onRetry={retry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  error: {
    marginHorizontal: 15,
    padding: 15,
    borderRadius: 6,
    backgroundColor: colors.ground,
  },
});

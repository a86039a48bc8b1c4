import { type ReactNode, use, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { SectionHead } from '@/components/cells/SectionHead';
import { Button } from '@/shell/Button';
import { Text } from '@/shell/Text';
import { isLoading, type Loaded } from '@/shell/useAnswer';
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
  const error = answer.value === undefined ? (answer.refused ?? answer.failed) : undefined;
  const isSettled = !isLoading(answer);
  const report = useEffectEvent(() => onSettled(error !== undefined));
  useEffect(() => {
    if (isSettled) report();
  }, [isSettled]);

  return (
    <View>
      <SectionHead title={title} more={more} />
      {banner}
      {error === undefined ? (
        children
      ) : (
        <View style={styles.error}>
          <Text style={styles.message}>{error}</Text>
          <Button size="small" variant="outline" title="刷新" onPress={retry} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  error: {
    ...layout.row,
    gap: 10,
    marginHorizontal: 15,
    padding: 15,
    borderRadius: 6,
    backgroundColor: colors.ground,
  },
  message: { flex: 1, fontSize: 13, color: colors.secondary },
});

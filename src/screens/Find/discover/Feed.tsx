/*
 * Shows a scrolling page whose sections are mounted one after another as the reader nears the end.
 * Through the context the sections receive a version, which grows with each reload, and report
 * back when they settle. A reported failure is remembered, and coming back to the page then
 * retries.
 */
import { Children, type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { emit } from '@/base/events';
import { colors, Theme } from '@/base/theme';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { Loading } from '@/components/Loading';
import { useOnFocus } from '@/shell/useOnFocus';
import { FeedContext } from './useSection';

/** A page of independent sections. Each mounts, and so loads, only when it is about to scroll into view. */
export function Feed({ onRefresh, children }: { onRefresh?: () => void; children: ReactNode }) {
  // Drops empty children such as null or false, so they don't use up a place in the count.
  const sections = Children.toArray(children);
  const [mountedCount, setMountedCount] = useState(4);
  const [version, setVersion] = useState(0);
  const [isSettled, setSettled] = useState(false);
  const hasFailure = useRef(false);
  const viewportBottom = useRef(Theme.screenHeight);

  const onSettled = (failed: boolean) => {
    // The first section to settle, even by failing, removes the loading cover for good.
    setSettled(true);
    if (failed) hasFailure.current = true;
  };
  const reload = () => {
    hasFailure.current = false;
    setVersion(version + 1);
  };
  const refresh = () => {
    onRefresh?.();
    reload();
  };
  const retry = () => {
    // The top bar's request has probably failed too.
    emit('NewsRefresh-tab');
    reload();
  };
  // The user may have been away to sign in again.
  useOnFocus(() => {
    if (hasFailure.current) retry();
  });

  const mountNearEnd = (contentHeight: number) => {
    // Stops while more than a screen of content is left below. With a screen of 800 and the
    // viewport's bottom at 800, a height of 1500 leaves 700 and mounts one more; the growth in
    // height then triggers the next check.
    if (contentHeight - viewportBottom.current > Theme.screenHeight) return;
    setMountedCount((count) => Math.min(count + 1, sections.length));
  };
  return (
    <View style={styles.feed}>
      <ScrollView
        refreshControl={<PullToRefresh refreshing={false} onRefresh={refresh} />}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={100}
        onContentSizeChange={(_width, height) => mountNearEnd(height)}
        onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
          viewportBottom.current = contentOffset.y + layoutMeasurement.height;
          mountNearEnd(contentSize.height);
        }}
      >
        <FeedContext value={{ version, retry, onSettled }}>{sections.slice(0, mountedCount)}</FeedContext>
      </ScrollView>
      <Loading visible={!isSettled} />
    </View>
  );
}

const styles = StyleSheet.create({ feed: { flex: 1, backgroundColor: colors.white } });

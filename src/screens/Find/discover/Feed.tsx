import { Children, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { emit } from '@/base/events';
import { colors, layout, Theme } from '@/base/theme';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { Loading } from '@/components/Loading';
import { Failure } from '@/shell/Failure';
import { toast } from '@/shell/feedback';
import type { Dialog } from '@/shell/Overlay';
import { failureText } from '@/shell/useAnswer';
import { useReturn } from '../useReturn';
import { createLoads, Loads } from './sections';

/** Sections that are made, and ask for what they show, when the reader comes near. */
export function Feed({ onRefresh, children }: { onRefresh?: () => void; children: ReactNode }) {
  const sections = Children.toArray(children);
  const [loads] = useState(createLoads);
  const [made, setMade] = useState(4);
  const [failed, setFailed] = useState<string>();
  const [refreshing, setRefreshing] = useState(false);
  const cover = useRef<Dialog>(null);
  const seen = useRef(Theme.screenHeight);

  const open = () => {
    cover.current?.show();
    void loads
      .first()
      .then(
        () => setFailed(undefined),
        (error) => setFailed(failureText(error)),
      )
      .finally(() => cover.current?.dismiss());
  };
  const begin = useEffectEvent(open);
  useEffect(() => begin(), []);

  const refresh = async () => {
    setRefreshing(true);
    onRefresh?.();
    loads.again();
    const text = await loads.first().then(() => '', failureText);
    if (text) toast(text);
    await loads.all();
    setRefreshing(false);
  };
  const retry = () => {
    // What stands around the feed has hardly come either.
    emit('NewsRefresh-tab');
    loads.again();
    open();
  };
  useReturn(() => {
    if (failed !== undefined) retry();
  });

  const comeNear = (height: number) => {
    if (height - seen.current < Theme.screenHeight) setMade((count) => Math.min(count + 1, sections.length));
  };
  return (
    <View style={styles.feed}>
      <ScrollView
        refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={() => void refresh()} />}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={100}
        onContentSizeChange={(_width, height) => comeNear(height)}
        onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
          seen.current = contentOffset.y + layoutMeasurement.height;
          comeNear(contentSize.height);
        }}
      >
        <Loads value={loads}>{sections.slice(0, made)}</Loads>
      </ScrollView>
      {failed !== undefined && (
        <View style={layout.cover}>
          <Failure text={failed} retry={retry} />
        </View>
      )}
      <Loading ref={cover} />
    </View>
  );
}

const styles = StyleSheet.create({ feed: { flex: 1, backgroundColor: colors.white } });

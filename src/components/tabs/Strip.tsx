import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';

interface Props extends Pick<ScrollViewProps, 'role' | 'style' | 'contentContainerStyle'> {
  /** The place of the chosen one; -1 is none. */
  chosen: number;
  keys: string[];
  children: (index: number) => ReactNode;
}

/** A row that scrolls sideways and keeps the chosen one in sight. */
export function Strip({ chosen, keys, children, ...look }: Props) {
  const strip = useRef<ScrollView>(null);
  const width = useRef(0);
  const middles = useRef<number[]>([]);

  const show = (animated: boolean) => {
    const middle = middles.current[chosen];
    if (middle === undefined || !width.current) return;
    strip.current?.scrollTo({ x: Math.max(0, middle - width.current / 2), animated });
  };
  const follow = useEffectEvent(() => show(true));
  useEffect(() => follow(), [chosen]);

  return (
    <ScrollView
      {...look}
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
        show(false);
      }}
    >
      {keys.map((key, index) => (
        <View
          key={key}
          onLayout={({ nativeEvent: { layout } }) => {
            middles.current[index] = layout.x + layout.width / 2;
            if (index === chosen) show(false);
          }}
        >
          {children(index)}
        </View>
      ))}
    </ScrollView>
  );
}

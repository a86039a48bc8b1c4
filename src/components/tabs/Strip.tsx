/*
 * Scrolls a horizontal row so that its chosen item sits in the middle. Layout callbacks record the
 * row's width and the centre of each item in refs, and a scroll is computed from them when the
 * choice or a relevant measurement changes.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';

interface Props extends Pick<ScrollViewProps, 'role' | 'style' | 'contentContainerStyle'> {
  /** The index of the selected item; -1 for none. */
  chosen: number;
  keys: string[];
  children: (index: number) => ReactNode;
}

/** A row that scrolls sideways and keeps the selected item centred. */
export function Strip({ chosen, keys, children, ...scrollProps }: Props) {
  const strip = useRef<ScrollView>(null);
  const width = useRef(0);
  const centres = useRef<number[]>([]);

  const scrollToChosen = (animated: boolean) => {
    const centre = centres.current[chosen];
    // The row and its items report their layout separately, so this skips the scroll until both
    // numbers are known. Whichever comes last triggers it.
    if (centre === undefined || !width.current) return;
    // With a width of 360, a centre at 500 scrolls to 320, while a centre at 100 would give -80
    // and is held at 0.
    strip.current?.scrollTo({ x: Math.max(0, centre - width.current / 2), animated });
  };
  const follow = useEffectEvent(() => scrollToChosen(true));
  useEffect(() => follow(), [chosen]);

  return (
    <ScrollView
      {...scrollProps}
      ref={strip}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
        scrollToChosen(false);
      }}
    >
      {keys.map((key, index) => (
        <View
          key={key}
          onLayout={({ nativeEvent: { layout } }) => {
            centres.current[index] = layout.x + layout.width / 2;
            if (index === chosen) scrollToChosen(false);
          }}
        >
          {children(index)}
        </View>
      ))}
    </ScrollView>
  );
}

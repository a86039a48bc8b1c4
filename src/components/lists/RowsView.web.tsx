import { useEffectEvent, useId, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { ScrollView } from 'react-native';
import type { RowsViewProps } from './RowsView';
import { assignSlots, followRows, lineOffsets } from './slots';

/** How far past the viewport rows are mounted, in the scroll direction. */
const OVERSCAN = 250;
/** Extra height mounted at the start: mounting a row takes three times as long as reusing one. */
const INITIAL_EXTRA = 250;

/** A recycling list for browsers, where FlatList and FlashList re-render too much for a slow phone. */
export const RowsView = <Row,>({
  ref,
  data,
  keyExtractor,
  renderItem,
  getItemType,
  numColumns,
  onEndReached,
  ListHeaderComponent,
  ListFooterComponent,
  ...scrollProps
}: RowsViewProps<Row>) => (
  <ScrollView {...scrollProps}>
    {ListHeaderComponent}
    <Rows {...{ ref, data, keyExtractor, renderItem, getItemType, numColumns, onEndReached }} />
    {ListFooterComponent}
  </ScrollView>
);

/** A mounted element that is reused for one line after another. A line is one row, or several in a grid. */
interface Slot {
  key: number;
  line?: number;
  rowKey?: string;
  top: number;
}

function Rows<Row>(props: RowsViewProps<Row>) {
  const { ref, data, keyExtractor, renderItem, getItemType, numColumns = 1, onEndReached } = props;
  const id = useId();
  const container = useRef<HTMLDivElement>(null);
  const lastScroll = useRef({ scrollTop: 0, isUp: false });
  const heights = useRef(new Map<string, number>());
  const offsets = useRef([0]);
  const [{ slots, height }, setLayout] = useState({ slots: [] as Slot[], height: 0 });
  // A line is identified by its first row.
  const keys = data.filter((_, index) => index % numColumns === 0).map((row) => keyExtractor(row));
  const lines = followRows(slots, keys);

  const scroller = () => container.current!.parentElement!.parentElement!;
  const scrolled = () =>
    scroller().getBoundingClientRect().top - container.current!.getBoundingClientRect().top;
  const lineAt = (offset: number) => {
    const line = offsets.current.findLastIndex((top) => top <= offset);
    return Math.max(0, line);
  };
  const typeOf = (line: number) => getItemType?.(data[line * numColumns]!, line * numColumns);

  /** Gives every line near the viewport a slot. */
  const fillViewport = useEffectEvent((remeasured: boolean) => {
    const { clientHeight, scrollHeight, scrollTop } = scroller();
    if (!remeasured) lastScroll.current = { scrollTop, isUp: scrollTop < lastScroll.current.scrollTop };
    const start = scrolled() - (lastScroll.current.isUp ? OVERSCAN : 0);
    const to = Math.min(keys.length, lineAt(Math.max(start, INITIAL_EXTRA) + clientHeight + OVERSCAN) + 1);
    const assigned = assignSlots(lines, Math.min(to, lineAt(start)), to, typeOf);
    if (remeasured || assigned.some((line, key) => line !== lines[key])) {
      const known = heights.current;
      const next = assigned.map((line, key) => ({ key, line, rowKey: keys[line ?? -1] }));
      for (const { key, rowKey } of next) {
        // ResizeObserver stays silent if the slot's new line is as high as its old one.
        const previous = known.get(slots[key]?.rowKey ?? '');
        if (rowKey !== undefined && previous !== undefined && !known.has(rowKey)) known.set(rowKey, previous);
      }
      offsets.current = lineOffsets(keys, known);
      setLayout({
        slots: next.map((slot) => ({ ...slot, top: offsets.current[slot.line ?? 0]! })),
        height: offsets.current.at(-1)!,
      });
    }
    if (scrollHeight + offsets.current.at(-1)! - height - scrollTop < clientHeight * 1.1) onEndReached?.();
  });

  /** Measures the mounted lines and stacks them again. */
  const measure = useEffectEvent(() => {
    // A screen that is covered by another has no size.
    if (!scroller().clientHeight) return;
    const first = lineAt(scrolled());
    const before = offsets.current[first]!;
    for (const [key, line] of lines.entries())
      if (line !== undefined)
        heights.current.set(keys[line]!, container.current!.children[key]!.getBoundingClientRect().height);
    offsets.current = lineOffsets(keys, heights.current);
    // Keeps the visible lines in place when one above them changes its height.
    const moved = (offsets.current[first] ?? before) - before;
    if (moved) {
      scroller().scrollTop += moved;
      lastScroll.current.scrollTop += moved;
    }
    fillViewport(true);
  });

  useLayoutEffect(() => measure(), [data, slots.length]);
  useLayoutEffect(() => {
    const list = scroller();
    const scroll = () => fillViewport(false);
    list.addEventListener('scroll', scroll, { passive: true });
    // Flushed before the browser paints, or lines would overlap for a frame.
    const observer = new ResizeObserver(() => flushSync(measure));
    // Deferred: observing new nodes inside a ResizeObserver callback raises a loop error.
    const frame = requestAnimationFrame(() => {
      for (const node of [list, ...container.current!.children]) observer.observe(node);
    });
    return () => {
      cancelAnimationFrame(frame);
      list.removeEventListener('scroll', scroll);
      observer.disconnect();
    };
  }, [slots.length]);
  useImperativeHandle(ref, () => ({
    scrollToIndex: ({ index, animated }) =>
      scroller().scrollBy({
        top: offsets.current[Math.floor(index / numColumns)]! - scrolled(),
        behavior: animated ? 'smooth' : 'instant',
      }),
  }));

  const columns = [...Array(numColumns).keys()];
  // Screen readers follow this order instead of the DOM's.
  const order = slots.toSorted((one, other) => one.top - other.top).map(({ key }) => id + key);
  return (
    <div ref={container} aria-owns={order.join(' ')} style={{ position: 'relative', height }}>
      {slots.map(({ key, top }) => (
        <div
          key={key}
          id={id + key}
          style={{ ...LINE, gridTemplateColumns: `repeat(${numColumns}, minmax(0, 1fr))`, top }}
        >
          {lines[key] !== undefined &&
            columns.map((column) => {
              const index = lines[key]! * numColumns + column;
              return <Cell key={column} item={data[index]} index={index} renderItem={renderItem} />;
            })}
        </div>
      ))}
    </div>
  );
}

/** `contain` keeps a change in one line from laying out the others. */
const LINE = { position: 'absolute', display: 'grid', width: '100%', contain: 'layout style' } as const;

interface CellProps<Row> extends Pick<RowsViewProps<Row>, 'renderItem'> {
  /** Missing in a grid's incomplete last line. */
  item?: Row;
  index: number;
}

const Cell = <Row,>({ item, index, renderItem }: CellProps<Row>) =>
  item === undefined ? null : renderItem({ item, index });

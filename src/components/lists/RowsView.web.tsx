import { useEffectEvent, useId, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { ScrollView } from 'react-native';
import { hold, stack } from './holders';
import type { RowsViewProps } from './RowsView';

/** So far there are rows beyond the edge that one scrolls towards. */
const AHEAD = 250;
/** So much more is made when the list opens: making a row takes three times as long as reusing one. */
const SPARE = 250;

/**
 * The toolkit's lists draw themselves anew for each row that comes, which a browser on a slow phone is too slow for.
 * Here a row that left gives its elements to the next one, and nothing else changes.
 */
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
  ...frame
}: RowsViewProps<Row>) => (
  <ScrollView {...frame}>
    {ListHeaderComponent}
    <Rows {...{ ref, data, keyExtractor, renderItem, getItemType, numColumns, onEndReached }} />
    {ListFooterComponent}
  </ScrollView>
);

/** Elements that show one line of rows after the other. */
interface Holder {
  key: number;
  line: number;
  top: number;
}

function Rows<Row>({ ref, data, renderItem, getItemType, numColumns = 1, onEndReached }: RowsViewProps<Row>) {
  const id = useId();
  const box = useRef<HTMLDivElement>(null);
  const moving = useRef({ scrollTop: 0, isUp: false });
  const heights = useRef(new Map<Row, number>());
  const tops = useRef([0]);
  const [{ holders, end }, setShown] = useState({ holders: [] as Holder[], end: 0 });
  // A line is known by its first row.
  const lines = numColumns > 1 ? data.filter((_, index) => index % numColumns === 0) : data;

  const frame = () => box.current!.parentElement!.parentElement!;
  const scrolled = () => frame().getBoundingClientRect().top - box.current!.getBoundingClientRect().top;
  const lineAt = (height: number) =>
    Math.max(
      0,
      tops.current.findLastIndex((top) => top <= height),
    );
  const typeOf = (line: number) => getItemType?.(lines[line]!, line * numColumns);

  /** Gives every line near the screen a holder. */
  const look = useEffectEvent((isNew: boolean) => {
    const { clientHeight, scrollHeight, scrollTop } = frame();
    if (!isNew) moving.current = { scrollTop, isUp: scrollTop < moving.current.scrollTop };
    const start = scrolled() - (moving.current.isUp ? AHEAD : 0);
    const to = Math.min(lines.length, lineAt(Math.max(start, SPARE) + clientHeight + AHEAD) + 1);
    const before = holders.map(({ line }) => line).filter((line) => line < lines.length);
    const held = hold(before, Math.min(to, lineAt(start)), to, typeOf);
    if (isNew || held.some((line, key) => line !== before[key])) {
      const known = heights.current;
      for (const [key, line] of before.entries()) {
        const next = lines[held[key]!]!;
        // Nobody tells when a holder is as high with its next line as before.
        if (!known.has(next)) known.set(next, known.get(lines[line]!)!);
      }
      tops.current = stack(lines, known);
      setShown({
        holders: held.map((line, key) => ({ key, line, top: tops.current[line]! })),
        end: tops.current.at(-1)!,
      });
    }
    if (scrollHeight + tops.current.at(-1)! - end - scrollTop < clientHeight * 1.1) onEndReached?.();
  });

  /** Puts the lines below each other again, after some have changed. */
  const arrange = useEffectEvent(() => {
    // Under another page nothing has a size.
    if (!frame().clientHeight) return;
    const first = lineAt(scrolled());
    const before = tops.current[first]!;
    for (const { key, line } of holders)
      if (line < lines.length)
        heights.current.set(lines[line]!, box.current!.children[key]!.getBoundingClientRect().height);
    tops.current = stack(lines, heights.current);
    // What one looks at stays where it is when a line above it turns out higher.
    const moved = (tops.current[first] ?? before) - before;
    if (moved) {
      frame().scrollTop += moved;
      moving.current.scrollTop += moved;
    }
    look(true);
  });

  useLayoutEffect(() => arrange(), [data, holders.length]);
  useLayoutEffect(() => {
    const list = frame();
    const scroll = () => look(false);
    list.addEventListener('scroll', scroll, { passive: true });
    // Before the browser paints: lines would lie over each other for a moment.
    const watch = new ResizeObserver(() => flushSync(arrange));
    // Later, as this may run while the browser tells of sizes: it takes new nodes for an endless loop then.
    const next = requestAnimationFrame(() => {
      for (const node of [list, ...box.current!.children]) watch.observe(node);
    });
    return () => {
      cancelAnimationFrame(next);
      list.removeEventListener('scroll', scroll);
      watch.disconnect();
    };
  }, [holders.length]);
  useImperativeHandle(ref, () => ({
    scrollToIndex: ({ index, animated }) =>
      frame().scrollBy({
        top: tops.current[Math.floor(index / numColumns)]! - scrolled(),
        behavior: animated ? 'smooth' : 'instant',
      }),
  }));

  const columns = [...Array(numColumns).keys()];
  // A screen reader follows this, not the order of the holders.
  const order = holders.toSorted((one, other) => one.line - other.line).map(({ key }) => id + key);
  return (
    <div ref={box} aria-owns={order.join(' ')} style={{ position: 'relative', height: end }}>
      {holders.map(({ key, line, top }) => (
        <div
          key={key}
          id={id + key}
          style={{ ...LINE, gridTemplateColumns: `repeat(${numColumns}, minmax(0, 1fr))`, top }}
        >
          {columns.map((column) => {
            const index = line * numColumns + column;
            return <Cell key={column} item={data[index]} index={index} renderItem={renderItem} />;
          })}
        </div>
      ))}
    </div>
  );
}

/** What changes in a line concerns no other. */
const LINE = { position: 'absolute', display: 'grid', width: '100%', contain: 'layout style' } as const;

interface CellProps<Row> extends Pick<RowsViewProps<Row>, 'renderItem'> {
  /** Missing at the end. */
  item?: Row;
  index: number;
}

const Cell = <Row,>({ item, index, renderItem }: CellProps<Row>) =>
  item === undefined ? null : renderItem({ item, index });

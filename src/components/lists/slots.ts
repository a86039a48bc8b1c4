/** The offset of each line, then the total height. A line not yet measured gets the average of those above it. */
export function lineOffsets(keys: string[], heights: Map<string, number>) {
  const offsets = [0];
  let [end, sum, measured] = [0, 0, 0];
  for (const key of keys) {
    const height = heights.get(key);
    if (height !== undefined) {
      sum += height;
      measured++;
    }
    end += height ?? (measured ? sum / measured : 100);
    offsets.push(end);
  }
  return offsets;
}

/** The line that each slot shows; `undefined` is an empty slot. */
export type SlotLines = (number | undefined)[];

/** Keeps each slot with its row after rows were inserted or removed, so that the row keeps its state. */
export function followRows(slots: { line?: number; rowKey?: string }[], keys: string[]): SlotLines {
  const lines = slots.map(({ line, rowKey }) =>
    line === undefined || keys[line] === rowKey ? line : keys.indexOf(rowKey!),
  );
  // With duplicate keys, two slots could end up on one line.
  return lines.map((line, slot) => (line === -1 || lines.indexOf(line) < slot ? undefined : line));
}

/** Gives each line from `from` up to `to` a slot: an empty one, else the farthest of its type, else a new one. */
export function assignSlots(current: SlotLines, from: number, to: number, typeOf: (line: number) => unknown) {
  const next = [...current];
  const distance = (line: number) => Math.max(from - line, line - to + 1);
  const farthestLike = (line: number) =>
    next
      .filter((other) => other !== undefined)
      .filter((other) => distance(other) > 0 && typeOf(other) === typeOf(line))
      .sort((one, other) => distance(other) - distance(one))[0];
  for (let line = from; line < to; line++) {
    if (next.includes(line)) continue;
    const slot = next.indexOf(next.includes(undefined) ? undefined : farthestLike(line));
    next[slot < 0 ? next.length : slot] = line;
  }
  return next;
}

/** Where each line begins, and last where they end. One that was never shown counts as high as those before it. */
export function stack<Line>(lines: Line[], heights: Map<Line, number>) {
  const tops = [0];
  let [end, sum, known] = [0, 0, 0];
  for (const line of lines) {
    const height = heights.get(line);
    if (height !== undefined) {
      sum += height;
      known++;
    }
    end += height ?? (known ? sum / known : 100);
    tops.push(end);
  }
  return tops;
}

/**
 * The line in each holder, so that all from `from` to before `to` have one: a line that comes takes the holder of one
 * of its type that left, the farthest first.
 */
export function hold(held: number[], from: number, to: number, typeOf: (line: number) => unknown) {
  const next = [...held];
  const distance = (line: number) => Math.max(from - line, line - to + 1);
  for (let line = from; line < to; line++) {
    if (next.includes(line)) continue;
    const [free] = next
      .filter((one) => distance(one) > 0 && typeOf(one) === typeOf(line))
      .sort((one, other) => distance(other) - distance(one));
    next[free === undefined ? next.length : next.indexOf(free)] = line;
  }
  return next;
}

/** Something that can be found by its words. */
interface Sought<Row> {
  title: string;
  text: string;
  row: Row;
}

/** What holds every one of the words; those that stand in the title come first. */
export function search<Row>(words: string, items: Sought<Row>[]) {
  const all = words.toLowerCase().split(/\s+/).filter(Boolean);
  const holds = (text: string) => all.every((word) => text.toLowerCase().includes(word));
  return items
    .filter(({ title, text }) => holds(`${title}\n${text}`))
    .sort((a, b) => Number(holds(b.title)) - Number(holds(a.title)))
    .map(({ row }) => row);
}

/** A few of them, others each time. */
export const some = <Item>(items: Item[], count: number, random: () => number) =>
  items
    .map((item) => ({ item, place: random() }))
    .sort((a, b) => a.place - b.place)
    .slice(0, count)
    .map(({ item }) => item);

export interface Labelled {
  labels: string[];
}

/** What shares most labels comes first. */
export function close<Item extends Labelled>(items: Item[], to: Labelled) {
  const shared = (item: Item) => item.labels.filter((label) => to.labels.includes(label)).length;
  return items.filter((item) => item !== to).sort((a, b) => shared(b) - shared(a));
}

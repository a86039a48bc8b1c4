interface Searchable<Row> {
  title: string;
  text: string;
  row: Row;
}

/** The rows that contain all the words; matches in the title come first. */
export function search<Row>(words: string, items: Searchable<Row>[]) {
  const all = words.toLowerCase().split(/\s+/).filter(Boolean);
  const matches = (text: string) => all.every((word) => text.toLowerCase().includes(word));
  return items
    .filter(({ title, text }) => matches(`${title}\n${text}`))
    .sort((a, b) => Number(matches(b.title)) - Number(matches(a.title)))
    .map(({ row }) => row);
}

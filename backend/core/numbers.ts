/**
 * Adds up amounts, giving 0 for an empty list, and formats hundredths as decimal text.
 */
export const sumOf = <Item>(items: Item[], amountOf: (item: Item) => number) =>
  items.reduce((sum, item) => sum + amountOf(item), 0);

/** Hundredths with two decimals, "12.50". */
export const formatAmount = (hundredths: number) => (hundredths / 100).toFixed(2);

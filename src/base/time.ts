export const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** "2024-03-05": such texts sort like their days. */
export const dayText = (date: Date) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()].map(twoDigits).join('-');

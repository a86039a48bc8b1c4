export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** Milliseconds in the server's format, "2025-06-02 09:30:00", in China's time zone. */
export const formatTime = (time: number) =>
  new Date(time + 8 * HOUR).toISOString().slice(0, 19).replace('T', ' ');

/** The calendar day in China, "2025-06-02". */
export const formatDate = (time: number) => formatTime(time).slice(0, 10);

/** The inverse of `formatTime`. */
export const parseTime = (text: string) => Date.parse(`${text.replace(' ', 'T')}+08:00`);

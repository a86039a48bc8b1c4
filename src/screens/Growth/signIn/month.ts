import { dayText } from '@/base/time';

/** `month` is 1 to 12. */
export interface Month {
  year: number;
  month: number;
}

export const monthOf = (date: Date): Month => ({ year: date.getFullYear(), month: date.getMonth() + 1 });

export const addMonths = ({ year, month }: Month, count: number) =>
  monthOf(new Date(year, month - 1 + count));

export const dayIn = ({ year, month }: Month, day: number) => dayText(new Date(year, month - 1, day));

/** The month's days in weeks that begin on Sunday; the empty cells before the first are below 1. */
export function monthGrid({ year, month }: Month) {
  const lead = new Date(year, month - 1).getDay();
  const days = new Date(year, month, 0).getDate();
  return Array.from({ length: lead + days }, (_, cell) => cell - lead + 1);
}

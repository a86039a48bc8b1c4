/** The number of covers. */
export type CoverMode = 0 | 1 | 3;

/** Pictures stay in their slots when the mode changes. */
export interface Covers {
  mode: CoverMode;
  slots: (string | undefined)[];
}

/** How an article's own pictures are offered: one or two as a single cover, exactly three as three. */
export const coversOf = (pictures: string[]): Covers => ({
  mode: ([0, 1, 1, 3] as const)[pictures.length] ?? 0,
  slots: pictures,
});

export const withPicture = ({ mode, slots }: Covers, slot: number, url: string): Covers => ({
  mode,
  slots: [0, 1, 2].map((index) => (index === slot ? url : slots[index])),
});

/** The covers to send; undefined while a slot of the mode is empty. */
export function coverList({ mode, slots }: Covers) {
  const urls = slots.slice(0, mode).filter((url): url is string => !!url);
  return urls.length === mode ? urls : undefined;
}

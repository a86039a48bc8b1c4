/** Codes, flags and ids arrive as numbers or as text. */
export type Code = string | number;

/** Whether both are the same code; nothing equals a missing one. */
export const sameCode = (a: Code | null | undefined, b: Code | null | undefined) =>
  a != null && b != null && String(a) === String(b);

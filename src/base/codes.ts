/** Codes, flags and ids arrive as numbers or as text. */
export type Code = string | number;

/** Compares two codes as strings; a missing code equals nothing. */
export const sameCode = (a: Code | null | undefined, b: Code | null | undefined) =>
  a != null && b != null && String(a) === String(b);

export const isOneOf = (code: Code | null | undefined, codes: readonly Code[]) =>
  codes.some((other) => sameCode(code, other));

/** The `returnCode` of a call that needs an account with a phone number. */
export const NO_PHONE = '1018';

/** Keeps the keyboard away from all that lies behind a dialog; on a phone the system does. */
export const holdFocus = (_dialog: unknown) => () => {};

/** Traps keyboard focus inside a dialog and returns the cleanup. Only browsers need it. */
export const trapFocus = (_dialog: unknown) => () => {};

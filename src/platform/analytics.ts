/** Tells the operator's statistics what was done. Their SDK isn't part of this build. */
export const track = (_event: string, _label?: string) => {};

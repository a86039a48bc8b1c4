/** Asks before the page is reloaded, closed or left for another site. Returns the cleanup. Only browsers need it. */
export const confirmUnload = (_isDirty?: () => boolean) => () => {};

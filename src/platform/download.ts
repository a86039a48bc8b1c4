type Load = () => Promise<unknown>;

/** Downloads code that must be there even if the connection is lost. On a phone it is part of the app. */
export const download = (_load: Load) => {};

/** Does so once the screen has settled. Returns the cleanup. */
export const downloadWhenIdle = (_load: Load) => () => {};

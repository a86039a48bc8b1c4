/** Messages that reach the phone while the app is closed. Their SDK isn't part of this build. */
export const push = {
  start: () => {},
  /** Takes away what has come, and the count at the app's icon. */
  clear: () => {},
  /** Whose messages come here; "" is nobody. */
  setAlias: (_userId: string) => {},
};

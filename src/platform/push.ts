/** Push notifications. Their SDK isn't part of this build. */
export const push = {
  start: () => {},
  /** Clears delivered notifications and the app badge. */
  clear: () => {},
  /** Sets the user whose notifications this device receives; "" for nobody. */
  setAlias: (_userId: string) => {},
};

type Callback = (hasReturned: boolean) => void;

const callbacks = new Set<Callback>();
let isLost = false;

/** Whether the server can be reached, as the app's requests find out. */
export const connection = {
  lost() {
    isLost = true;
  },
  works() {
    const hasReturned = isLost;
    isLost = false;
    for (const callback of [...callbacks]) callback(hasReturned);
  },
  /** Calls back after every answer, with whether the connection had been lost. Returns the unsubscribe function. */
  onAnswer(callback: Callback) {
    callbacks.add(callback);
    return () => void callbacks.delete(callback);
  },
};

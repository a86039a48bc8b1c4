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
  /** The system says so, often before the network works. So the next answer counts as a return as well. */
  returned() {
    isLost = true;
    connection.works();
    isLost = true;
  },
  /** Calls back after every answer, with whether the connection had been lost. Returns the unsubscribe function. */
  onAnswer(callback: Callback) {
    callbacks.add(callback);
    return () => void callbacks.delete(callback);
  },
};

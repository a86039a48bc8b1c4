/** Returns a function that runs async tasks one after another; a task that fails doesn't stop the next. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(task: () => Promise<Result>) => {
    const result = last.then(task);
    last = result.catch(() => {});
    return result;
  };
}

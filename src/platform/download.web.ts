import type * as phone from './download';

const SETTLED_MS = 2000;

export const download: typeof phone.download = (load) => void load().catch(() => {});

const pending = new Set<Parameters<typeof download>[0]>();
let isRunning = false;

/** One at a time, so that they hardly delay what the user does meanwhile, and those of the newest screen first. */
async function downloadPending() {
  if (isRunning) return;
  isRunning = true;
  for (let load = [...pending].at(-1); load; load = [...pending].at(-1)) {
    pending.delete(load);
    await load().catch(() => {});
  }
  isRunning = false;
}

export const downloadWhenIdle: typeof phone.downloadWhenIdle = (load) => {
  const timer = setTimeout(() => {
    pending.add(load);
    void downloadPending();
  }, SETTLED_MS);
  return () => {
    clearTimeout(timer);
    pending.delete(load);
  };
};

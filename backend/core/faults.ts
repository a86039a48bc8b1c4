/** What goes wrong with the requests to a path. */
export interface Fault {
  /** Refuses with this message and `code`. */
  refuse?: string;
  code?: string;
  /** Fails with this HTTP status. */
  status?: number;
  /** Answers something that isn't JSON. */
  rubbish?: boolean;
  /** Ends the login of the caller. */
  endLogin?: boolean;
  /** The work is done, but the answer comes so many milliseconds later. */
  late?: number;
  /** The work is done, but no answer ever comes. */
  never?: boolean;
  /** Only the next request. */
  once?: boolean;
}

/** The faults in force; the newest wins. */
export function createFaults() {
  let faults: { path: string; fault: Fault }[] = [];
  const clear = (path?: string) => {
    faults = path === undefined ? [] : faults.filter((one) => one.path !== path);
  };
  return {
    list: () => faults,
    clear,
    /** `path` may end in "*". */
    set: (path: string, fault: Fault) => {
      clear(path);
      faults.unshift({ path, fault });
    },
    /** What happens to a request now. */
    take: (path: string): Fault => {
      const met = faults.find((one) =>
        one.path.endsWith('*') ? path.startsWith(one.path.slice(0, -1)) : path === one.path,
      );
      if (met?.fault.once) faults = faults.filter((one) => one !== met);
      return met?.fault ?? {};
    },
  };
}

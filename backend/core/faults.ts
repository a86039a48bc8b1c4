/** What goes wrong with the requests to a path. */
export interface Fault {
  /** Refuses with this message and `code`. */
  refuse?: string;
  code?: string;
  /** Fails with this HTTP status. */
  status?: number;
  /** Answers something that isn't JSON. */
  rubbish?: boolean;
  /** Succeeds, but `data` is null. */
  nullData?: boolean;
  /** Succeeds, but every field of `data` is null. A list or page keeps its rows, and their fields are null. */
  nullFields?: boolean;
  /** Ends the caller's login. */
  endLogin?: boolean;
  /** The request takes effect, but its answer is delayed by this many milliseconds. */
  late?: number;
  /** The request takes effect, but is never answered. */
  never?: boolean;
  /** Applies to the next request only. */
  once?: boolean;
}

function withNullFields(data: unknown): unknown {
  if (Array.isArray(data)) return data.map(withNullFields);
  if (!data || typeof data !== 'object') return null;
  return Object.fromEntries(
    Object.entries(data).map(([key, value]) => [key, key === 'rows' ? withNullFields(value) : null]),
  );
}

/** The `data` of a successful answer after the fault has been applied. */
export function faultyData(data: unknown, fault: Fault) {
  if (fault.nullData) return null;
  return fault.nullFields ? withNullFields(data) : data;
}

/** The active faults. Where several match a path, the newest wins. */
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
    /** The fault for a request that has just arrived; a `once` fault is used up by this. */
    take: (path: string): Fault => {
      const match = faults.find((one) =>
        one.path.endsWith('*') ? path.startsWith(one.path.slice(0, -1)) : path === one.path,
      );
      if (match?.fault.once) faults = faults.filter((one) => one !== match);
      return match?.fault ?? {};
    },
  };
}

export type Faults = ReturnType<typeof createFaults>;

import { useState } from 'react';

interface Permission {
  allowed: () => Promise<boolean>;
  /** Shows the system prompt. */
  ask: () => Promise<boolean>;
}

/** Asks for a permission unless it is granted. `isAsking` is true while the system prompt shows. */
export function usePermission() {
  const [isAsking, setAsking] = useState(false);
  const obtain = async (permission: Permission) => {
    if (await permission.allowed()) return true;
    setAsking(true);
    return permission.ask().finally(() => setAsking(false));
  };
  return { isAsking, obtain };
}

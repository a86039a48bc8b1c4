import { useOnLeave } from '@/shell/useOnLeave';
import { usePresence } from '@/shell/usePresence';

/** Calls back when the screen closes. The returned function calls back again for an answer that came after that. */
export function useCallBackOnLeave(callBack?: () => void) {
  const { isMounted } = usePresence();
  useOnLeave(callBack);
  return () => {
    if (!isMounted()) callBack?.();
  };
}

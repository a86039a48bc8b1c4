import { useEffect } from 'react';
import { toast } from './feedback';

/** Toasts a message, such as a load's error, whenever it appears or changes. */
export function useToast(message?: string) {
  useEffect(() => {
    if (message) toast(message);
  }, [message]);
}

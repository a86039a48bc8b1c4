import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useId } from 'react';
import { create } from 'zustand';

/** The visible dialogs, in the order in which they opened. */
const useDialogs = create<{ open: { id: string; screen?: string; rank: number }[] }>(() => ({ open: [] }));

/** Whether no other dialog of the screen covers this one. Two modal siblings would hide each other from VoiceOver. */
export function useIsTopmost(isVisible: boolean, rank: number) {
  const id = useId();
  const screen = use(NavigationRouteContext)?.key;
  useEffect(() => {
    if (!isVisible) return undefined;
    useDialogs.setState(({ open }) => ({ open: [...open, { id, screen, rank }] }));
    return () => useDialogs.setState(({ open }) => ({ open: open.filter((one) => one.id !== id) }));
  }, [isVisible, id, screen, rank]);
  return useDialogs(({ open }) => {
    const byRank = open.filter((one) => one.screen === screen).sort((a, b) => a.rank - b.rank);
    return byRank.at(-1)?.id === id;
  });
}

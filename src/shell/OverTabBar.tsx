import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useLayoutEffect } from 'react';
import { create } from 'zustand';

const useSlot = create<{ dialogs: ReactNode }>(() => ({ dialogs: null }));

/** Renders a tab's dialogs outside the tab, where they cover the tab bar too. They close when the tab is left. */
export function OverTabBar({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  useLayoutEffect(() => {
    if (!isFocused) return undefined;
    useSlot.setState({ dialogs: children });
    return () => useSlot.setState({ dialogs: null });
  }, [isFocused, children]);
  return null;
}

/** Where `OverTabBar` renders: after the tab navigator. */
export const TabDialogs = () => useSlot(({ dialogs }) => dialogs);

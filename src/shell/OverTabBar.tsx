import { useIsFocused } from '@react-navigation/native';
import { Fragment, type ReactNode, useId, useLayoutEffect } from 'react';
import { create } from 'zustand';
import { HideDialogs } from './Overlay';
import { useUser } from './user';

/** The children of each mounted `OverTabBar`. */
const useSlots = create<Record<string, ReactNode>>(() => ({}));

/** Renders a tab's dialogs outside the tab, where they cover the tab bar too. They show only while it is focused. */
export function OverTabBar({ children }: { children: ReactNode }) {
  const id = useId();
  const isFocused = useIsFocused();
  useLayoutEffect(() => {
    useSlots.setState({ [id]: <HideDialogs value={!isFocused}>{children}</HideDialogs> });
    return () => useSlots.setState({ [id]: null });
  }, [id, isFocused, children]);
  return null;
}

/** Where `OverTabBar` renders: after the tab navigator. */
export function TabDialogs() {
  // The tabs outlive a login, but an open dialog must not reach the next user.
  const userId = useUser('userId');
  return Object.entries(useSlots()).map(([id, dialogs]) => (
    <Fragment key={`${userId} ${id}`}>{dialogs}</Fragment>
  ));
}

import type { StatusBarStyle } from 'react-native';
import { create } from 'zustand';

/** The status bar's text colour for the selected tab. */
export const useTheme = create<{ barStyle: StatusBarStyle }>(() => ({ barStyle: 'light-content' }));

export const updateStatusBarStyle = (barStyle: StatusBarStyle) => useTheme.setState({ barStyle });

import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Theme } from '@/base/theme';

/** Where the system's bar at the bottom of the screen begins. */
const SCREEN_END = Theme.screenHeight - Theme.bottomBarHeight;

/** How much of a scroll view the system's bar covers: the space to leave at its end. Call `measure` in its `onLayout`. */
export function useCoveredHeight() {
  const [covered, setCovered] = useState(0);
  const measure = ({ currentTarget }: LayoutChangeEvent) =>
    // A browser gives no target, and has no such bar.
    currentTarget?.measureInWindow((_x, y, _width, height) =>
      setCovered(Math.max(0, y + height - SCREEN_END)),
    );
  return { covered, measure };
}

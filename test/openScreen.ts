import type { ComponentType } from 'react';
import { screens } from '@/app/screens';
import { go } from '@/shell/go';
import { openApp } from './app';

/** Opens a test's own component as a screen of the signed-in app, under the route `ABC`. */
export function openScreen(Screen: ComponentType) {
  screens.ABC = async () => ({ default: Screen });
  return openApp({ as: 'learner', at: () => go.push('ABC') });
}

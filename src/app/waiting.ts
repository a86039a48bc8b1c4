import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { useEvent } from '@/base/events';
import type { AdvertItem } from '@/services/advert';
import { showAdvert } from '@/shell/content';
import { go, navigator } from '@/shell/go';
import type { RouteName, Tab } from '@/shell/routes';
import { useOnFocus } from '@/shell/useOnFocus';

/** Navigation that waits for the tab bar to mount, or (`tab`) for a login. Each entry is used once. */
export const waiting: {
  link?: string;
  page?: { name: RouteName; params: object };
  advert?: AdvertItem;
  tab?: Tab;
} = {};

function take<Key extends keyof typeof waiting>(key: Key) {
  const value = waiting[key];
  delete waiting[key];
  return value;
}

export function forgetWaiting() {
  for (const key of Object.keys(waiting)) delete waiting[key as keyof typeof waiting];
}

/** A deep link carries an article's id after "&id=". */
function openLink(link: string) {
  const id = link.split('&id=')[1];
  if (id && go.hasTabs()) go.open('ArticleDetail', { comboId: id });
}

/** Does nothing until the tab bar is mounted. */
export function openWaiting() {
  if (!go.hasTabs()) return;
  const link = take('link');
  if (link) openLink(link);
  const page = take('page');
  if (page) navigator.dispatch(StackActions.push(page.name, page.params));
  const advert = take('advert');
  if (advert) showAdvert(advert);
}

export function useWaiting() {
  useEffect(() => {
    // Deferred, so that the browser's history records the tab bar before the page above it.
    const timer = setTimeout(openWaiting);
    return () => clearTimeout(timer);
  }, []);
  useEvent('NewsRefresh', () => {
    const tab = take('tab');
    if (tab) go.tab(tab);
  });
  // Back without a login: a later one, asked for by another screen, must return to that screen.
  useOnFocus(() => void take('tab'));
}

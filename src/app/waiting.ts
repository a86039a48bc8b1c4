import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { useEvent } from '@/base/events';
import type { AdvertItem } from '@/services/advert';
import { showAdvert } from '@/shell/content';
import { go, navigator } from '@/shell/go';
import type { RouteName, Tab } from '@/shell/routes';

/** What waits until the tab bar stands, or until somebody has signed in. Each is used once. */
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

/** A link from outside names an article behind "&id=". */
export function openLink(link: string) {
  const id = link.split('&id=')[1];
  if (id && go.hasTabs()) go.open('ArticleDetail', { comboId: id });
}

/** Opens what has waited, once the tab bar stands. */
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
  useEffect(openWaiting, []);
  useEvent('NewsRefresh', () => {
    const tab = take('tab');
    if (tab) go.tab(tab);
  });
}

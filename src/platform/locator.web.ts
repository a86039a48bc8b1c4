import type { Located, locator as Locator } from './locator';

export type { Located, Place } from './locator';

const ANSWER_KEY = 'location';

const stored = () => JSON.parse(sessionStorage.getItem(ANSWER_KEY) ?? 'null') as Located | null;

async function choose(title: string, address?: string) {
  const { simulateApp } = await import('./simulateApp.web');
  const answer = await simulateApp<Located>({
    app: '定位',
    color: '#4A9AFA',
    title,
    address,
    answers: {
      '允许，我在杭州': { city: '杭州市', latitude: 30.2794, longitude: 120.1312 },
      '允许，我在上海': { city: '上海市', latitude: 31.2286, longitude: 121.4552 },
      '允许，但定位失败': 'failed',
      拒绝: 'denied',
    },
  });
  sessionStorage.setItem(ANSWER_KEY, JSON.stringify(answer));
  return answer;
}

const prompt = () => choose('允许 Quorilex 获取你的位置吗？');

/** The user picks a position near the sample stores; it lasts until the tab closes. */
export const locator: typeof Locator = {
  allowed: async () => (stored() ?? 'denied') !== 'denied',
  ask: async () => (await prompt()) !== 'denied',
  current: async () => stored() ?? prompt(),
  openSettings: () => {
    // `AppState` takes this event as the return from the settings.
    void choose('系统设置', 'app-settings:').then(() =>
      document.dispatchEvent(new Event('visibilitychange')),
    );
  },
};

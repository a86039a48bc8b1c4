import type { Handlers } from '../core/call';

const HOT = 8;

export const label: Handlers = {
  // What most articles, videos, courses and packages are about.
  'GET /label/hotRecommend': ({ records: { information, courses, packages } }) => {
    const counts = new Map<string, number>();
    for (const one of [...information, ...courses, ...packages].flatMap(({ labels }) => labels))
      counts.set(one, (counts.get(one) ?? 0) + 1);
    return [...counts]
      .sort(([, a], [, b]) => b - a)
      .slice(0, HOT)
      .map(([name]) => name);
  },
};

import type * as services from '@/services/combo';
import type { Handlers } from '../core/call';
import { withAdverts } from '../domain/adverts';
import { redeemPackage } from '../domain/codes';
import { distinctCoversFirst } from '../domain/recommendations';
import { comboRow } from '../domain/rows';

export const combo: Handlers<typeof services> = {
  'GET /combo/exchangeCombo': (call) => redeemPackage(call, call.user(), call.text('redeemCode')),

  'GET /combo/labelList': ({ records }) =>
    [...new Set(records.packages.flatMap(({ labels }) => labels.slice(0, 1)))].map((label, index) => ({
      id: index + 1,
      label,
    })),

  // Despite its name, `labelIds` is the text of one label.
  'GET /combo/listPage': ({ records, text, page }) => {
    const label = text('labelIds');
    return page(records.packages.filter(({ labels }) => !label || labels.includes(label)).map(comboRow));
  },

  'GET /combo/companyListPage': ({ records, page }) =>
    page(distinctCoversFirst(records.packages.filter(({ labels }) => labels.includes('企业'))).map(comboRow)),

  // Hand-picked packages come first.
  'GET /combo/recommendedCombos': ({ records, page }) => {
    const { rows, total } = page(
      records.packages.toSorted((a, b) => b.isHandpick.localeCompare(a.isHandpick)).map(comboRow),
    );
    return { rows: withAdverts(records, rows, 3, 5), total };
  },
};

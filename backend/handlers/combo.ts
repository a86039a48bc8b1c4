import type { Combo } from '@/services/combo';
import type { Handlers } from '../core/call';
import { withAdverts } from '../domain/rows';
import type { Package } from '../records/packages';
import { varied } from './recommended';

export const comboRow = (combo: Package): Combo => ({
  comboId: combo.comboId,
  comboName: combo.comboName,
  picUrlList: combo.picUrlList,
  isHandpick: combo.isHandpick,
  comboTemplatePrice: combo.comboTemplatePrice / 100,
  originalPrice: combo.originalPrice / 100,
});

export const combo: Handlers = {
  'GET /combo/labelList': ({ records }) =>
    [...new Set(records.packages.map(({ labels }) => labels[0]))].map((label, index) => ({
      id: index + 1,
      label,
    })),

  // Asks for a label by its text.
  'GET /combo/listPage': ({ records, text, page }) => {
    const label = text('labelIds');
    return page(records.packages.filter(({ labels }) => !label || labels.includes(label)).map(comboRow));
  },

  'GET /combo/companyListPage': ({ records, page }) =>
    page(varied(records.packages.filter(({ labels }) => labels.includes('企业'))).map(comboRow)),

  // Those that were picked by hand come first.
  'GET /combo/recommendedCombos': ({ records, page }) => {
    const { rows, total } = page(
      records.packages.toSorted((a, b) => b.isHandpick.localeCompare(a.isHandpick)).map(comboRow),
    );
    return { rows: withAdverts(records, rows, 3, 5), total };
  },
};

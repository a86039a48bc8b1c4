/*
 * Loads a package's details and its course list as two separate answers that the same events
 * reload. The details pass through a mapping that adds a cover and a sale end before a page sees
 * them.
 */
import type { Code } from '@/base/codes';
import type { EventName } from '@/base/events';
import { settlePayments } from '@/components/checkout/payments';
import { getComboCourse, getComboDetails, type PackageDetailRecord } from '@/services/combo';
import { mapData } from '@/shell/mapData';
import { useAnswer } from '@/shell/useAnswer';
import { useOnFocus } from '@/shell/useOnFocus';
import { localTime } from '../sales/clock';

export interface PackageDetails extends PackageDetailRecord {
  /**
   * The first picture, or an empty string if the package has none.
   */
  cover: string;
  /** The end of a flash sale on this device's clock. */
  saleEndsAt: number;
}

interface Options {
  activGoodsId?: Code;
  /** Called for every answer that carries details. */
  onLoad?: (details: PackageDetailRecord) => void;
}

const reloadOn: EventName[] = ['NewsRefresh', 'PackageDetail', 'giftsChanged'];

/** A package's details and courses. A failed reload keeps what is shown. */
export function usePackage(comboId: Code, { activGoodsId = '', onLoad }: Options) {
  const load = () =>
    mapData(getComboDetails(comboId, activGoodsId), (record): PackageDetails => {
      // Runs inside the mapping, so the callback gets the plain record before the page gets the
      // mapped one, on reloads too.
      onLoad?.(record);
      return {
        ...record,
        cover: record.picUrlList?.[0] ?? '',
        saleEndsAt: localTime(record.activGoods?.endSeckillTime, record.activGoods?.nowTime),
      };
    });
  const details = useAnswer(load, {
    key: `${comboId} ${activGoodsId}`,
    reloadOn,
    keepOnError: true,
    requires: ({ comboName }) => comboName,
  });
  // Keyed by the package alone, as the courses don't depend on activGoodsId.
  const courses = useAnswer(() => getComboCourse(comboId), { key: comboId, reloadOn, keepOnError: true });
  // Runs when the page gains focus, and a failure is only logged.
  useOnFocus(() => void settlePayments().catch(console.debug));
  const reload = () => Promise.all([details.reload(), courses.reload()]);
  return { comboId, details, courses, reload };
}

export type LoadedPackage = ReturnType<typeof usePackage>;

import type { Code } from '@/base/codes';
import type { EventName } from '@/base/events';
import { getComboCourse, getComboDetails, type PackageDetailRecord } from '@/services/combo';
import { useAnswer } from '@/shell/useAnswer';
import { localTime } from './clock';

export interface PackageDetails extends PackageDetailRecord {
  cover: string;
  /** The end of a flash sale on this device's clock. */
  saleEndsAt: number;
}

interface Options {
  activGoodsId?: Code;
  /** Called for every answer that carries details. */
  onLoad?: (details: PackageDetailRecord) => void;
}

const reloadOn: EventName[] = ['NewsRefresh', 'PackageDetail'];

/** A package's details and courses. A failed reload keeps what is shown. */
export function usePackage(comboId: Code, { activGoodsId = '', onLoad }: Options) {
  const load = async () => {
    const answer = await getComboDetails(comboId, activGoodsId);
    const { data } = answer;
    if (data) onLoad?.(data);
    const details: PackageDetails | null = data && {
      ...data,
      cover: data.picUrlList?.[0] ?? '',
      saleEndsAt: localTime(data.activGoods?.endSeckillTime, data.activGoods?.nowTime),
    };
    return { ...answer, data: details };
  };
  const details = useAnswer(load, {
    key: `${comboId} ${activGoodsId}`,
    reloadOn,
    keepOnError: true,
    requires: ({ comboName }) => comboName,
  });
  const courses = useAnswer(() => getComboCourse(comboId), { key: comboId, reloadOn, keepOnError: true });
  const reload = () => {
    void details.reload();
    void courses.reload();
  };
  return { comboId, details, courses, reload };
}

export type LoadedPackage = ReturnType<typeof usePackage>;

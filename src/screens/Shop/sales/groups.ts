import type { Code } from '@/base/codes';
import type { CollageGroup } from '@/services/activity';
import type { Answer } from '@/services/request';
import { mapData } from '@/shell/mapData';
import { useAnswer } from '@/shell/useAnswer';
import { localTime } from './clock';

export const GROUP_STATUS = { open: 2, beingJoined: 3, complete: 4 };

/** A group with its end on this device's clock. */
export interface TimedGroup extends CollageGroup {
  endsAt: number;
}

const withLocalEnd = (group: CollageGroup): TimedGroup => ({
  ...group,
  endsAt: localTime(group.endTime, group.nowTime),
});

export function useGroups(
  fetchGroups: (activGoodsId: Code) => Promise<Answer<CollageGroup[]>>,
  activGoodsId: Code,
) {
  const load = () => mapData(fetchGroups(activGoodsId), (groups) => groups.map(withLocalEnd));
  return useAnswer(load, {
    key: activGoodsId,
    fallback: [],
    reloadOn: ['NewsRefresh', 'giftsChanged'],
    keepOnError: true,
    // Joining a group without an id would found a new one.
    requires: (groups) => groups.every(({ collageGroupId }) => collageGroupId),
  });
}

/*
 * Loads the groups for an activity's goods and adds to each an end time converted with the
 * server's own current time, so countdowns don't depend on the device clock being right.
 */
import type { Code } from '@/base/codes';
import type { CollageGroup } from '@/services/activity';
import type { Answer } from '@/services/request';
import { useAnswer } from '@/shell/useAnswer';
import { localTime } from './clock';

export const GROUP_STATUS = { open: 2, beingJoined: 3, complete: 4 };

/** A group with its end on this device's clock. */
export interface TimedGroup extends CollageGroup {
  endsAt: number;
}

export function useGroups(
  fetchGroups: (activGoodsId: Code) => Promise<Answer<CollageGroup[]>>,
  activGoodsId: Code,
) {
  const load = async () => {
    const answer = await fetchGroups(activGoodsId);
    const timed = (group: CollageGroup): TimedGroup => ({
      ...group,
      endsAt: localTime(group.endTime, group.nowTime),
    });
    // Missing data becomes an empty list; the answer's other fields pass through unchanged.
    return { ...answer, data: (answer.data ?? []).map(timed) };
  };
  return useAnswer(load, { key: activGoodsId, keepOnError: true });
}

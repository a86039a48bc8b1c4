import { useState } from 'react';
import { type Code, sameCode } from '@/base/codes';
import { emit } from '@/base/events';
import { useReward } from '@/components/rewards/rewards';
import { TASK } from '@/components/rewards/taskTypes';
import { track } from '@/platform/analytics';
import { postCollectAdd } from '@/services/collect';
import { passes } from '@/shell/access';
import type { Content } from '@/shell/content';
import { useUser } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';

interface Kind {
  collectType: string;
  /** The analytics event. */
  event?: string;
  /** The type of the tasks that collecting may complete. */
  task?: number;
}

const KINDS: Record<Content, Kind> = {
  course: { collectType: '1', event: 'coursepage_collect', task: TASK.collectCourse },
  package: { collectType: '2', event: 'packpage_collect', task: TASK.collectPackage },
  article: { collectType: '3', event: 'articlepag_collect' },
  video: { collectType: '4' },
};

interface Collectable {
  kind: Content;
  id: Code;
  name: string;
  /** The server's flag: 0 not collected, else collected. */
  collected?: Code | null;
  /** The server has taken the change; runs even if the user has left. */
  onChange?: (collected: boolean) => void;
}

/** Adds an item to the user's collection, or removes it. */
export function useCollect({ kind, id, name, collected: serverFlag, onChange }: Collectable) {
  const submit = useSubmit();
  const reward = useReward();
  // The local toggle overrides the server's flag until the user, the item or that flag changes.
  const record = `${useUser('userId')} ${id} ${serverFlag}`;
  const [toggled, setToggled] = useState<{ record: string; collected: boolean }>();
  const collected = toggled?.record === record ? toggled.collected : !sameCode(serverFlag ?? 0, 0);

  const toggle = () => {
    const { collectType, event, task } = KINDS[kind];
    if (event) track(event);
    if (!passes('signedIn')) return;
    void submit(() => postCollectAdd({ collectType, objId: id, type: collected ? 2 : 1, objName: name }), {
      done: collected ? '取消成功' : '收藏成功',
      onSuccess: () => {
        emit('collectionChanged');
        onChange?.(!collected);
      },
      onSuccessIfMounted: (medal) => {
        setToggled({ record, collected: !collected });
        if (!collected) reward({ medal, task });
      },
    });
  };
  return { collected, toggle };
}

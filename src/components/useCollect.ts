import { useState } from 'react';
import { type Code, sameCode } from '@/base/codes';
import { reward } from '@/components/rewards/rewards';
import { track } from '@/platform/analytics';
import { postCollectAdd } from '@/services/collect';
import { passes } from '@/shell/access';
import type { Content } from '@/shell/content';
import { useUser } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';

interface Kind {
  collectType: string;
  /** What the operator counts, and the tasks that this may complete. */
  event?: string;
  task?: number;
}

const KINDS: Record<Content, Kind> = {
  course: { collectType: '1', event: 'coursepage_collect', task: 14 },
  package: { collectType: '2', event: 'packpage_collect', task: 15 },
  article: { collectType: '3', event: 'articlepag_collect' },
  video: { collectType: '4' },
};

interface Collectable {
  kind: Content;
  id: Code;
  name: string;
  /** As the server's record has it: 0 not collected, else collected. */
  collected?: Code;
}

/** Puts what a page shows into the user's collection, or takes it out. */
export function useCollect({ kind, id, name, collected: served = 0 }: Collectable) {
  const submit = useSubmit();
  // What the user has just done counts until the record is read anew, is another's or is read by another.
  const record = `${useUser('userId')} ${id} ${served}`;
  const [done, setDone] = useState<{ record: string; collected: boolean }>();
  const collected = done?.record === record ? done.collected : !sameCode(served, 0);

  const toggle = () => {
    const { collectType, event, task } = KINDS[kind];
    if (event) track(event);
    if (!passes('signedIn')) return;
    void submit(() => postCollectAdd({ collectType, objId: id, type: collected ? 2 : 1, objName: name }), {
      done: collected ? '取消成功' : '收藏成功',
      then: (medal) => {
        setDone({ record, collected: !collected });
        if (!collected) reward({ medal, task });
      },
    });
  };
  return { collected, toggle };
}

import { type ReactNode, useState } from 'react';
import { Empty } from '@/components/Empty';
import { Screen } from '@/components/Screen';
import { useUser } from '@/shell/user';

/** Wraps an editor, so that its address doesn't open it for a user who may not publish. */
export function CreatorsOnly({ title, children }: { title: string; children: ReactNode }) {
  const mayPublish = useUser('creationCenter') === '1';
  // An editor stays open when the login ends, so that nothing typed is lost.
  const [wasAllowed, setAllowed] = useState(mayPublish);
  if (mayPublish && !wasAllowed) setAllowed(true);
  if (wasAllowed) return children;
  return (
    <Screen title={title}>
      <Empty message="暂无权限" />
    </Screen>
  );
}

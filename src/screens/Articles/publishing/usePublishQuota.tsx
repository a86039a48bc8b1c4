import { useRef } from 'react';
import { postGetpublishedNum } from '@/services/user';
import { toast } from '@/shell/feedback';
import type { Dialog } from '@/shell/Overlay';
import { errorOf, useAnswer } from '@/shell/useAnswer';
import { useReloadOnReturn } from '@/shell/useOnFocus';
import { QuotaModal } from './dialogs';

/** The one-click publishing quota; `onTasks` is the dialog's "去做任务". Render `dialog` last. */
export function usePublishQuota(onTasks: () => void) {
  const modal = useRef<Dialog>(null);
  const quota = useAnswer(postGetpublishedNum, { keepOnError: true });
  const { value, reload } = quota;
  // Tasks raise it while the form waits below them.
  useReloadOnReturn(reload);
  const used = Number(value?.usedCount ?? 0);
  const total = Number(value?.totalCount ?? 0);

  /** Whether so many articles may be published; if not, says why. */
  const allows = (count: number) => {
    if (!value) {
      toast(errorOf(quota) ?? '加载中');
      void reload();
    } else if (total - used < count) modal.current?.show();
    return total - used >= count;
  };
  return {
    allows,
    label: `一键发布(${used}/${total})`,
    dialog: <QuotaModal ref={modal} onTasks={onTasks} />,
  };
}

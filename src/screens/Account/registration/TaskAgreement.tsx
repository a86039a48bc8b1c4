import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { Code } from '@/base/codes';
import { TaskModal } from '@/components/dialogs/cards/cards';
import { playOnce } from '@/platform/sound';
import { getApiProtocol, PROTOCOL_TYPE } from '@/services/basics';
import { toast } from '@/shell/feedback';
import type { Dialog } from '@/shell/Overlay';
import type { Submit } from '@/shell/useSubmit';

export interface TaskAgreementHandle {
  /** Shows the agreement and plays its recording. */
  open: () => void;
}

interface Props {
  ref: Ref<TaskAgreementHandle>;
  /** The form's own, so that its button is busy while the agreement loads. */
  submit: Submit;
  onConfirm: (taskProtocolId: Code) => void;
}

/** The agreement for cash tasks, which can be confirmed once its recording has ended. */
export function TaskAgreement({ ref, submit, onConfirm }: Props) {
  const [id, setId] = useState<Code>('');
  const [heard, setHeard] = useState(false);
  const dialog = useRef<Dialog<[content: string]>>(null);
  const stopAudio = useRef<() => void>(undefined);

  const open = () =>
    submit(() => getApiProtocol(PROTOCOL_TYPE.task), {
      requires: (agreement) => agreement.content,
      onSuccessIfMounted: (agreement) => {
        setId(agreement.id);
        setHeard(false);
        dialog.current?.show(agreement.content);
        stopAudio.current?.();
        stopAudio.current = playOnce(agreement.fileUrl ?? '', {
          ended: () => setHeard(true),
          failed: () => {
            dialog.current?.dismiss();
            toast('录音加载失败，请稍后再试');
          },
        });
      },
    });
  useImperativeHandle(ref, () => ({ open: () => void open() }));
  useEffect(() => () => stopAudio.current?.(), []);

  return <TaskModal ref={dialog} unlocked={heard} quiteBtn={() => onConfirm(id)} />;
}

import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { Code } from '@/base/codes';
import { TaskModal } from '@/components/dialogs/cards/htmlCards';
import { playOnce } from '@/platform/sound';
import { getApiProtocol } from '@/services/basics';
import { toast } from '@/shell/feedback';
import type { Dialog } from '@/shell/Overlay';
import { useSubmit } from '@/shell/useSubmit';

export interface Gate {
  /** Shows the agreement and reads it out. */
  open: () => void;
}

interface Props {
  ref: Ref<Gate>;
  /** Gets the id of the agreement that was heard to its end. */
  onConfirm: (taskProtocolId: Code) => void;
}

/** The agreement on tasks that pay money: it can be confirmed once it has been heard. */
export function TaskAgreement({ ref, onConfirm }: Props) {
  const [id, setId] = useState<Code>('');
  const [heard, setHeard] = useState(false);
  const dialog = useRef<Dialog<[content: string]>>(null);
  const silence = useRef<() => void>(undefined);
  const submit = useSubmit();

  const open = () =>
    submit(() => getApiProtocol('2'), {
      then: (agreement) => {
        setId(agreement.id);
        setHeard(false);
        dialog.current?.show(agreement.content);
        silence.current?.();
        silence.current = playOnce(agreement.fileUrl ?? '', {
          ended: () => setHeard(true),
          failed: () => {
            dialog.current?.dismiss();
            toast('录音加载失败，请稍后再试');
          },
        });
      },
    });
  useImperativeHandle(ref, () => ({ open: () => void open() }));
  useEffect(() => () => silence.current?.(), []);

  return <TaskModal ref={dialog} unlocked={heard} quiteBtn={() => onConfirm(id)} />;
}

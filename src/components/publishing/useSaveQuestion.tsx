import { useRef } from 'react';
import { notice } from '@/components/dialogs/notices/notices';
import type { Dialog } from '@/shell/Overlay';
import { useLeaveGuard } from '@/shell/useLeaveGuard';

interface Question {
  title?: string;
  text?: string;
  /** Has a close icon, which keeps the form open. */
  closable?: boolean;
  /** Runs before the question opens. */
  onAsk?: () => void;
  /** The question stays open until `dismiss` hides it, or `close` closes the screen. */
  onSave: (dismiss: () => void, close: () => void) => void;
}

const SaveModal = notice<Question & { close: () => void }, [discard: () => void]>(
  { fadeOut: 170, rank: 'sheet' },
  ({ title = '是否保存编辑的内容？', text, closable = true, onSave, close, args: [discard], dismiss }) => ({
    title,
    text,
    closable,
    buttons: [
      { label: '取消', press: discard },
      { label: '保存', press: () => onSave(dismiss, close) },
    ],
  }),
);

/** Offers to save before an editor with content is left. Render `question` last; `leave` skips it. */
export function useSaveQuestion(isDirty: boolean, props: Question) {
  const modal = useRef<Dialog<[discard: () => void]>>(null);
  const isOpen = useRef(false);
  const leave = useLeaveGuard(isDirty, (proceed) => {
    // The back key closes an open question.
    if (isOpen.current) return modal.current?.dismiss();
    isOpen.current = true;
    props.onAsk?.();
    return modal.current?.show(proceed);
  });
  const onClose = () => {
    isOpen.current = false;
  };
  return {
    leave,
    question: <SaveModal ref={modal} {...props} close={() => leave()} onClose={onClose} />,
    /** The question is open: a save that ends now must not open the next page over it. */
    isAsking: () => isOpen.current,
  };
}

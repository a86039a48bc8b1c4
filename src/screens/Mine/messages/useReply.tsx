/*
 * Keeps the message being answered and gives the screen a function that opens the input box for a
 * message, and the box itself. Sending checks the text, posts it against that message's objId and
 * closes the box on success.
 */
import { useRef, useState } from 'react';
import { validateComment } from '@/components/comments/rules';
import { InputLayer } from '@/components/dialogs/entry/InputLayer';
import { postToComment } from '@/services/comment';
import type { UserMessage } from '@/services/message';
import { toast } from '@/shell/feedback';
import type { Dialog } from '@/shell/Overlay';
import { useSubmit } from '@/shell/useSubmit';

/** Replying to the comment of a message. The screen renders `replyBox` last. */
export function useReply({ closesWithKeyboard = false } = {}) {
  const layer = useRef<Dialog<[hint: string]>>(null);
  const [message, setMessage] = useState<UserMessage>();
  const submit = useSubmit();

  const send = (content: string, close: () => void) => {
    const problem = validateComment(content);
    // A problem ends the attempt here: nothing is posted and close isn't called.
    if (problem) return toast(problem);
    void submit(() => postToComment({ content, commentId: message?.objId }), {
      keepKeyboard: true,
      done: '评论成功',
      onSuccessIfMounted: close,
    });
  };
  const handleKeyboardHide = () => {
    // The text is needed again if it doesn't arrive.
    if (closesWithKeyboard && !submit.busy) layer.current?.dismiss();
  };
  return {
    reply: (to: UserMessage, hint: string) => {
      // The message is stored as the box opens, so a later send uses the comment the user tapped.
      setMessage(to);
      layer.current?.show(hint);
    },
    replyBox: (
      <InputLayer
        ref={layer}
        autoFocus={false}
        busy={submit.busy}
        onSend={send}
        onKeyboardHide={handleKeyboardHide}
      />
    ),
  };
}

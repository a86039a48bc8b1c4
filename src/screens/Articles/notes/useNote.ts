import { useState } from 'react';
import type { Code } from '@/base/codes';
import { emit } from '@/base/events';
import { toast } from '@/shell/feedback';
import { useSubmit } from '@/shell/useSubmit';
import { isFilled, NO_WRITING, useWriting, type Writing } from '../editor/useWriting';
import { createNoteSaver, type NoteSaver, type NoteTarget } from './noteSaver';

/**
 * The text of a note and its saving. `stored` is what the server has; `unsaved` is what an earlier editor has left,
 * whose saver knows what may have been stored all the same.
 */
export function useNote(
  target: NoteTarget,
  stored = NO_WRITING,
  unsaved?: { text: Writing; saver: NoteSaver },
) {
  const [saver] = useState(() => unsaved?.saver ?? createNoteSaver(target, stored));
  const writing = useWriting(unsaved?.text ?? stored);
  const submit = useSubmit();

  /** Saves under the spinner, then goes on with the note's id. */
  const save = (onSaved: (id: Code) => void) => {
    const text = writing.read();
    if (!isFilled(text)) return toast('标题和内容不能为空');
    void submit(() => saver.save(text), {
      spinner: true,
      onSuccess: () => emit('reload'),
      onSuccessIfMounted: onSaved,
    });
  };
  return { writing, saver, save };
}

import { useState } from 'react';
import type { Code } from '@/base/codes';
import { emit } from '@/base/events';
import { toast } from '@/shell/feedback';
import { useSubmit } from '@/shell/useSubmit';
import { isFilled, NO_WRITING, useWriting, type Writing } from '../editor/useWriting';
import { createNoteSaver, type NoteTarget } from './noteSaver';

/** The text of a note and its saving. `stored` is what the server has; `unsaved` is the text of a failed save. */
export function useNote(target: NoteTarget, stored = NO_WRITING, unsaved?: Writing) {
  const [saver] = useState(() => createNoteSaver(target, stored, unsaved));
  const writing = useWriting(unsaved ?? stored);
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

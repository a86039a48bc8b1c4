import { useEffect, useEffectEvent } from 'react';
import { type Code, sameCode } from '@/base/codes';
import { emit, useEvent } from '@/base/events';
import { confirmUnload } from '@/platform/unload';
import { isSilent } from '@/shell/failureText';
import { toast } from '@/shell/feedback';
import { useOnLeave } from '@/shell/useOnLeave';
import type { Writing } from '../editor/useWriting';
import type { NoteSaver, NoteTarget } from './noteSaver';
import type { useNote } from './useNote';

interface UnsavedNote {
  userId: string;
  goodsId: Code;
  text: Writing;
  /** Identifies the note, and knows its id as soon as it has one. */
  saver: NoteSaver;
  /** The save that began when the editor closed; undefined once it has failed. */
  saving?: Promise<void>;
}

/** Closed notes that the server doesn't have yet. They wait for their next opening, until the app ends. */
let unsaved: UnsavedNote[] = [];

const forget = (saver: NoteSaver) => {
  unsaved = unsaved.filter((note) => note.saver !== saver);
};

/** What an earlier editor of this note has left. A new note that is still being saved is another one. */
export const unsavedNote = (userId: string, { id, goodsId = '' }: NoteTarget) =>
  unsaved.find(
    (note) =>
      note.userId === userId &&
      (id
        ? sameCode(note.saver.id(), id)
        : !note.saver.id() && !note.saving && sameCode(note.goodsId, goodsId)),
  );

function save(note: UnsavedNote) {
  const fail = (error?: unknown) => {
    note.saving = undefined;
    if (!isSilent(error)) toast('笔记保存失败，内容已保留，请重新打开');
  };
  return note.saver.saveChanges(note.text).then((answer) => {
    if (answer && answer.returnCode !== '0000') return fail();
    forget(note.saver);
    if (answer) emit('reload');
  }, fail);
}

/** Saves a changed note when its editor closes, whichever way. */
export function useSaveOnLeave(
  userId: string,
  { goodsId = '' }: NoteTarget,
  { writing, saver }: ReturnType<typeof useNote>,
) {
  /** Keeps the text, unless it is empty. */
  const keep = () => {
    forget(saver);
    const text = writing.read();
    if (!text.title && !text.content) return undefined;
    const note: UnsavedNote = { userId, goodsId, text, saver };
    unsaved.push(note);
    return note;
  };
  useOnLeave(() => {
    const note = keep();
    if (note) note.saving = save(note);
  });

  const hasChanges = () => !saver.isSaved(writing.read());
  // Should somebody else sign in, the editor closes without saving.
  useEvent('loginEnded', () => {
    if (hasChanges()) keep();
  });

  // A browser that reloads or closes the page would cut the request off.
  const isDirty = useEffectEvent(hasChanges);
  useEffect(() => confirmUnload(() => isDirty()), []);
}

import { useEffect, useEffectEvent } from 'react';
import { emit, useEvent } from '@/base/events';
import { confirmUnload } from '@/platform/unload';
import { toast } from '@/shell/feedback';
import { useOnLeave } from '@/shell/useOnLeave';
import type { Writing } from '../editor/useWriting';
import type { NoteTarget } from './noteSaver';
import type { useNote } from './useNote';

/** Texts whose save failed after their editor had closed. They wait for its next opening, until the app ends. */
const unsaved = new Map<string, Writing>();

/** The newest save of each closed editor. */
const closingSaves = new Map<string, Promise<void>>();

const keyOf = (userId: string, { id, goodsId }: NoteTarget) => `${userId} ${id || `new ${goodsId ?? ''}`}`;

export const unsavedText = (userId: string, target: NoteTarget) => unsaved.get(keyOf(userId, target));

/** A note is loaded only after this, or its editor would show the text from before that save. */
export const closingSave = (userId: string, target: NoteTarget) => closingSaves.get(keyOf(userId, target));

/** Saves a changed note when its editor closes, whichever way. */
export function useSaveOnLeave(
  userId: string,
  target: NoteTarget,
  { writing, saver }: ReturnType<typeof useNote>,
) {
  const save = async () => {
    const text = writing.read();
    // A new note may have got its id while its editor was open.
    for (const id of [target.id, saver.id()]) unsaved.delete(keyOf(userId, { ...target, id }));
    if (!text.title && !text.content) return;
    const answer = await saver.saveChanges(text).catch(() => ({ returnCode: '' }));
    if (!answer) return;
    if (answer.returnCode === '0000') return emit('reload');
    unsaved.set(keyOf(userId, { ...target, id: saver.id() }), text);
    toast('笔记保存失败，内容已保留，请重新打开');
  };
  useOnLeave(() => void closingSaves.set(keyOf(userId, target), save()));

  // Should somebody else sign in, the editor closes without saving.
  useEvent('loginEnded', () => {
    const text = writing.read();
    if (!saver.isSaved(text)) unsaved.set(keyOf(userId, { ...target, id: saver.id() }), text);
  });

  // A browser that reloads or closes the page would cut the request off.
  const hasChanges = useEffectEvent(() => !saver.isSaved(writing.read()));
  useEffect(() => confirmUnload(() => hasChanges()), []);
}

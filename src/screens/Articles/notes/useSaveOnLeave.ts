import { useEffect, useEffectEvent, useRef } from 'react';
import { emit, useEvent } from '@/base/events';
import { confirmUnload } from '@/platform/unload';
import { toast } from '@/shell/feedback';
import { useOnLeave } from '@/shell/useOnLeave';
import type { Writing } from '../editor/useWriting';
import type { NoteTarget } from './noteSaver';
import type { Unsaved, useNote } from './useNote';

/** Notes whose save failed after their editor had closed. They wait for its next opening, until the app ends. */
let unsaved: (Unsaved & { key: string })[] = [];

/** The newest save of each closed editor. */
const closingSaves = new Map<string, Promise<void>>();

const keyOf = (userId: string, { id, goodsId }: NoteTarget) => `${userId} ${id || `new ${goodsId ?? ''}`}`;

export const unsavedNote = (userId: string, target: NoteTarget) =>
  unsaved.find(({ key }) => key === keyOf(userId, target));

/** A note is loaded only after this, or its editor would show the text from before that save. */
export const closingSave = (userId: string, target: NoteTarget) => closingSaves.get(keyOf(userId, target));

/** Saves a changed note when its editor closes, whichever way. */
export function useSaveOnLeave(
  userId: string,
  target: NoteTarget,
  { writing, saver }: ReturnType<typeof useNote>,
) {
  // Another new note may fail to be saved while this editor is open; its text must stay.
  const kept = useRef(unsavedNote(userId, target));
  const keep = (text?: Writing) => {
    unsaved = unsaved.filter((one) => one !== kept.current);
    kept.current = text && { key: keyOf(userId, { ...target, id: saver.id() }), text, saver };
    if (kept.current) unsaved.push(kept.current);
  };
  const save = async () => {
    const text = writing.read();
    keep();
    if (!text.title && !text.content) return;
    const answer = await saver.saveChanges(text).catch(() => ({ returnCode: '' }));
    if (!answer) return;
    if (answer.returnCode === '0000') return emit('reload');
    keep(text);
    toast('笔记保存失败，内容已保留，请重新打开');
  };
  useOnLeave(() => void closingSaves.set(keyOf(userId, target), save()));

  // Should somebody else sign in, the editor closes without saving.
  useEvent('loginEnded', () => {
    const text = writing.read();
    if (!saver.isSaved(text)) keep(text);
  });

  // A browser that reloads or closes the page would cut the request off.
  const hasChanges = useEffectEvent(() => !saver.isSaved(writing.read()));
  useEffect(() => confirmUnload(() => hasChanges()), []);
}

import type { Code } from '@/base/codes';
import { createQueue } from '@/base/queue';
import { getNoteMyListPage, type NoteRecord, postNoteAdd, postUpdateNote } from '@/services/goodsNote';
import { type Answer, RequestFailure } from '@/services/request';
import { UNEXPECTED_ANSWER } from '@/shell/failureText';
import { pageOf } from '@/shell/pageOf';
import { sendOnce } from '@/shell/sendOnce';
import { addedRow } from '@/shell/traces';
import { NO_WRITING, type Writing } from '../editor/useWriting';

export interface NoteTarget {
  /** Empty for a new note. */
  id?: Code;
  goodsId?: Code;
  goodsType?: Code;
}

const isSameText = (a: Writing, b: Writing) => a.title === b.title && a.content === b.content;

/** An answer without the new note's id counts as lost. */
async function add(record: NoteRecord) {
  const answer = await postNoteAdd(record);
  if (answer.returnCode === '0000' && !answer.data) throw new RequestFailure(UNEXPECTED_ANSWER);
  return answer;
}

function addOnce(record: NoteRecord) {
  const newNote = addedRow(
    () => pageOf(getNoteMyListPage(10, 1, record.goodsId, record.goodsType)),
    ({ id }) => id,
    ({ id, noteTitle }) => ((noteTitle ?? '') === record.noteTitle ? id : undefined),
  );
  return sendOnce(add, record, newNote);
}

/** Adds a note once and updates it from then on. Saves run one after another, so the second knows the first's id. */
export function createNoteSaver({ id = '', goodsId = '', goodsType = '' }: NoteTarget, saved = NO_WRITING) {
  /** `unconfirmed` was sent without an answer, so nobody knows whether the server has it or `saved`. */
  const note: { id: Code; saved: Writing; unconfirmed?: Writing } = { id, saved };
  const enqueue = createQueue();
  const isSaved = (text: Writing) => !note.unconfirmed && isSameText(text, note.saved);

  /** The answer's data is the id under which the note is published. */
  async function send(text: Writing): Promise<Answer<Code>> {
    // Only the same text is recognised, should the server have the note already.
    if (!note.id && note.unconfirmed && !isSameText(text, note.unconfirmed)) await send(note.unconfirmed);
    const { unconfirmed } = note;
    note.unconfirmed = text;
    const record = { goodsId, goodsType, noteContent: text.content, noteTitle: text.title };
    const answer = await (note.id ? postUpdateNote({ ...record, id: note.id }) : addOnce(record));
    if (answer.returnCode === '0000') {
      note.id ||= answer.data ?? '';
      note.saved = text;
      note.unconfirmed = undefined;
    } else note.unconfirmed = note.id ? unconfirmed : undefined;
    return { ...answer, data: answer.data || note.id };
  }

  return {
    id: () => note.id,
    isSaved,
    save: (text: Writing) => enqueue(() => send(text)),
    /** Resolves to undefined when there was nothing to send. */
    saveChanges: (text: Writing) => enqueue(async () => (isSaved(text) ? undefined : send(text))),
  };
}

export type NoteSaver = ReturnType<typeof createNoteSaver>;

import type { Code } from '@/base/codes';
import { createQueue } from '@/base/queue';
import { getNoteDetail, getNoteMyListPage, postNoteAdd, postUpdateNote } from '@/services/goodsNote';
import { type Answer, RequestFailure } from '@/services/request';
import { UNEXPECTED_ANSWER } from '@/shell/failureText';
import { dataOrThrow, pageOf } from '@/shell/pageOf';
import { NO_WRITING, type Writing } from '../editor/useWriting';

export interface NoteTarget {
  /** Empty for a new note. */
  id?: Code;
  goodsId?: Code;
  goodsType?: Code;
}

const isSameText = (a: Writing, b?: Writing) => a.title === b?.title && a.content === b.content;

/** The id of the user's latest note with this text, else empty. A failure must throw, or the note is added twice. */
async function findStored(text: Writing, goodsId: Code, goodsType: Code) {
  const notes = await pageOf(getNoteMyListPage(10, 1, goodsId, goodsType));
  const row = notes.find(({ noteTitle }) => noteTitle === text.title);
  if (!row) return '';
  return (await dataOrThrow(getNoteDetail(row.id)))?.noteContent === text.content ? row.id : '';
}

/** Adds a note once and updates it from then on. Saves run one after another, so the second knows the first's id. */
export function createNoteSaver({ id = '', goodsId = '', goodsType = '' }: NoteTarget, saved = NO_WRITING) {
  /** `unconfirmed` is a text that was sent without a successful answer. */
  const note: { id: Code; saved?: Writing; unconfirmed?: Writing } = { id, saved };
  const enqueue = createQueue();

  /** The answer's data is the id under which the note is published. */
  async function send(text: Writing): Promise<Answer<Code>> {
    // An add that timed out may have been stored all the same.
    if (!note.id && note.unconfirmed) note.id = await findStored(note.unconfirmed, goodsId, goodsType);
    note.unconfirmed = text;
    const body = { goodsId, goodsType, noteContent: text.content, noteTitle: text.title };
    const before = note.saved;
    // Without an answer nobody knows which text the server has.
    note.saved = undefined;
    const answer = await (note.id ? postUpdateNote({ ...body, id: note.id }) : postNoteAdd(body));
    note.saved = answer.returnCode === '0000' ? text : before;
    if (answer.returnCode === '0000') {
      note.id ||= answer.data ?? '';
      if (!note.id) throw new RequestFailure(UNEXPECTED_ANSWER);
    }
    return { ...answer, data: answer.data || note.id };
  }

  return {
    id: () => note.id,
    isSaved: (text: Writing) => isSameText(text, note.saved),
    save: (text: Writing) => enqueue(() => send(text)),
    /** Resolves to undefined when there was nothing to send. */
    saveChanges: (text: Writing) =>
      enqueue(async () => (isSameText(text, note.saved) ? undefined : send(text))),
  };
}

export type NoteSaver = ReturnType<typeof createNoteSaver>;

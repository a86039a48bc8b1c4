import type { Code } from '@/base/codes';
import { createQueue } from '@/base/queue';
import { getNoteDetail, getNoteMyListPage, postNoteAdd, postUpdateNote } from '@/services/goodsNote';
import { type Answer, RequestFailure } from '@/services/request';
import { dataOf } from '@/shell/dataOf';
import { UNEXPECTED_ANSWER } from '@/shell/failureText';
import { NO_WRITING, type Writing } from '../editor/useWriting';

export interface NoteTarget {
  /** Empty for a new note. */
  id?: Code;
  goodsId?: Code;
  goodsType?: Code;
}

const isSameText = (a: Writing, b: Writing) => a.title === b.title && a.content === b.content;

/** The id of the user's newest note if it has this text, else empty. */
async function idOfNewest(text: Writing, goodsId: Code, goodsType: Code) {
  const row = (await dataOf(getNoteMyListPage(1, 1, goodsId, goodsType)))?.rows?.[0];
  if (row?.noteTitle !== text.title) return '';
  return (await dataOf(getNoteDetail(row.id)))?.noteContent === text.content ? row.id : '';
}

/**
 * Adds a note once and updates it from then on. Saves run one after another, so the second knows the first's id.
 * `unconfirmed` is a text that was sent without a successful answer.
 */
export function createNoteSaver(
  { id = '', goodsId = '', goodsType = '' }: NoteTarget,
  saved = NO_WRITING,
  unconfirmed?: Writing,
) {
  const note = { id, saved, unconfirmed };
  const enqueue = createQueue();

  /** The answer's data is the id under which the note is published. */
  async function send(text: Writing): Promise<Answer<Code>> {
    // An add that timed out may have been stored all the same.
    if (!note.id && note.unconfirmed) note.id = await idOfNewest(note.unconfirmed, goodsId, goodsType);
    note.unconfirmed = text;
    const body = { goodsId, goodsType, noteContent: text.content, noteTitle: text.title };
    const answer = await (note.id ? postUpdateNote({ ...body, id: note.id }) : postNoteAdd(body));
    if (answer.returnCode === '0000') {
      note.saved = text;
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

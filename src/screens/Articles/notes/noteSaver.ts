import type { Code } from '@/base/codes';
import { postNoteAdd, postUpdateNote } from '@/services/goodsNote';
import { type Answer, RequestFailure } from '@/services/request';
import { UNEXPECTED_ANSWER } from '@/shell/failureText';
import { NO_WRITING, type Writing } from '../parts/useWriting';

export interface NoteTarget {
  /** Empty for a new note. */
  id?: Code;
  goodsId?: Code;
  goodsType?: Code;
}

const isSameText = (a: Writing, b: Writing) => a.title === b.title && a.content === b.content;

/** Adds a note once and updates it from then on. Saves run one after another, so the second knows the first's id. */
export function createNoteSaver({ id = '', goodsId = '', goodsType = '' }: NoteTarget, saved = NO_WRITING) {
  const note = { id, saved };
  let last: Promise<unknown> = Promise.resolve();

  const enqueue = <Result>(task: () => Promise<Result>) => {
    const result = last.then(task);
    last = result.catch(() => {});
    return result;
  };

  /** The answer's data is the id under which the note is published. */
  async function send(text: Writing): Promise<Answer<Code>> {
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

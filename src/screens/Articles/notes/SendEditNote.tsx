/*
 * Edits a note on its way to becoming an article and hands its text and id to the course screen.
 * The outer component settles which text to start from and whether an id is kept; the inner one
 * owns the writing and its saves. Both the next step and saving from the question go through save.
 */
import { type Code, sameCode } from '@/base/codes';
import { BarLink } from '@/components/BarLink';
import { AuditStatus } from '@/components/publications/audit';
import { CreatorsOnly } from '@/components/publishing/CreatorsOnly';
import { useSaveQuestion } from '@/components/publishing/useSaveQuestion';
import { Screen } from '@/components/Screen';
import { go, useParams } from '@/shell/go';
import type { Writing } from '../editor/useWriting';
import { DRAFT_QUESTION } from '../publishing/dialogs';
import { LoadedPost } from './LoadedPost';
import { NoteFields } from './NoteFields';
import { useNote } from './useNote';

function NoteEditor({ id, text }: { id?: Code; text?: Writing }) {
  const { writing, save } = useNote({ id, goodsId: '', goodsType: 1 }, text);
  const { leave, question, isAsking } = useSaveQuestion(writing.isStarted, {
    ...DRAFT_QUESTION,
    onSave: (dismiss) => saveAndLeave(dismiss),
  });
  function saveAndLeave(keepWriting: () => void) {
    // Closing the question uncovers the fields of an incomplete note; save is still called.
    if (!writing.isComplete) keepWriting();
    save(() => leave());
  }
  // The text is read once the save has ended, and the saved id is placed last so that it wins.
  const next = () =>
    save((noteId) => isAsking() || go.open('MineRelatedCourses', { ...writing.read(), id: noteId }));
  return (
    <Screen rightElement={<BarLink title="下一步" onPress={next} />}>
      <NoteFields writing={writing} />
      {question}
    </Screen>
  );
}

/** Writes a note that becomes an article, or reworks one that was published. */
export default function SendEditNote() {
  const { id, auditStatus } = useParams<'SendEditNote'>();
  // An approved post stays as it is; its text starts a new note.
  const noteId = sameCode(auditStatus, AuditStatus.approved) ? undefined : id;
  return (
    <CreatorsOnly title="">
      {id ? (
        <LoadedPost id={id}>{(text) => <NoteEditor id={noteId} text={text} />}</LoadedPost>
      ) : (
        <NoteEditor />
      )}
    </CreatorsOnly>
  );
}

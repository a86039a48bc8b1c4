/*
 * Lets the user write a note, saves it and carries its id on to the category choice. The text and
 * its saver come from useNote, and leaving with a started note first raises the save question.
 * Saving from that question ends in a notice that leads to the list of notes.
 */
import { useRef } from 'react';
import { BarLink } from '@/components/BarLink';
import { useSaveQuestion } from '@/components/publishing/useSaveQuestion';
import { Screen } from '@/components/Screen';
import { passes } from '@/shell/access';
import { go, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { NoteFields } from './NoteFields';
import { NoteSavedModal } from './NoteSavedModal';
import { useNote } from './useNote';

/** Writes a note that becomes a Watch post. */
export default function NewEditNote() {
  const { writing, saver, save } = useNote(useParams<'NewEditNote'>());
  const savedNotice = useRef<Dialog>(null);
  const { leave, question, isAsking } = useSaveQuestion(writing.isStarted, {
    title: '保存笔记',
    text: '您是否要保存未发布的笔记？',
    onSave: (dismiss) => {
      if (!writing.isComplete) dismiss();
      save(() => {
        dismiss();
        savedNotice.current?.show();
      });
    },
  });

  // isAsking is read when the save ends, so a slow save opens nothing over a question raised
  // meanwhile.
  const publish = () =>
    passes('creator') && save(() => isAsking() || go.open('FocusCategory', { id: saver.id(), type: 1 }));
  const openNotes = () => leave(() => go.replace('MyNote', { goodsId: '', goodsType: '' }));

  return (
    <Screen title="我的笔记" rightElement={<BarLink title="发布" onPress={publish} />}>
      <NoteFields writing={writing} />
      {question}
      <NoteSavedModal ref={savedNotice} onOpen={openNotes} />
    </Screen>
  );
}

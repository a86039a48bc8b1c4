/*
 * Edits one note, new or stored, and leads on to sharing and publishing it. A stored note is
 * fetched first and the editor mounts with the result; a new one starts empty. The share button
 * saves before the menu appears, because both choices in the menu need the note's id and detail.
 * The detail is fetched once and then kept in state for the course row, the card and the
 * publishing page.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, px2dp } from '@/base/theme';
import { CoverRow } from '@/components/Cover';
import { IconButton } from '@/components/IconButton';
import { Screen } from '@/components/Screen';
import { getNoteDetail, type NoteDetail } from '@/services/goodsNote';
import { passes } from '@/shell/access';
import { dataOf } from '@/shell/dataOf';
import { go, useParams } from '@/shell/go';
import { type Dialog, dialog } from '@/shell/Overlay';
import { useAnswer } from '@/shell/useAnswer';
import { useUser } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';
import type { Writing } from '../editor/useWriting';
import { WhenLoaded } from '../editor/WhenLoaded';
import { NoteFields } from './NoteFields';
import type { ShareCardProps } from './NoteShareCard';
import type { ShareMenuProps } from './NoteShareMenu';
import { useNote } from './useNote';
import { unsavedNote, useSaveOnLeave } from './useSaveOnLeave';

const TITLE = '我的笔记';
const COURSE = '1';

const NoteShareMenu = dialog<ShareMenuProps>(() => import('./NoteShareMenu'), {
  place: 'full',
  fadeOut: 1,
  backdrop: 'transparent',
  tap: 'close',
});
const NoteShareCard = dialog<ShareCardProps, [note: Writing]>(() => import('./NoteShareCard'), {
  place: 'full',
  fadeOut: 200,
});

function NoteEditor({ stored }: { stored?: NoteDetail }) {
  const params = useParams<'EditNote'>();
  // Read once: a text kept after the login has ended still belongs to its author.
  const [userId] = useState(useUser('userId'));
  // Present from the start for a stored note. For a new one it stays undefined until the menu, or
  // a choice in it, has loaded it.
  const [detail, setDetail] = useState(stored);
  const submit = useSubmit();
  const menu = useRef<Dialog>(null);
  const card = useRef<Dialog<[note: Writing]>>(null);

  // A course's note keeps its course when it is opened from the list of all notes.
  const target = stored?.goodsId ? { id: params.id, goodsId: stored.goodsId, goodsType: COURSE } : params;
  const storedText = { title: stored?.noteTitle ?? '', content: stored?.noteContent ?? '' };
  const note = useNote(target, storedText, unsavedNote(userId, target));
  useSaveOnLeave(userId, target, note);

  // The QR code and the course are known only once the note exists.
  const loadDetail = async () => {
    // Reuses a detail that is already there. If the request gives no data the state stays
    // undefined, and `withDetail` asks again when a choice is made.
    const loaded = detail ?? (await dataOf(getNoteDetail(note.saver.id())));
    if (loaded) setDetail(loaded);
  };
  const showMenu = () => {
    // The menu doesn't wait for the request, which only gives the later choices a head start.
    menu.current?.show();
    void loadDetail();
  };
  // Runs `next` at once when the detail is known, otherwise after fetching it under a spinner.
  // `next` takes the detail as an argument because `detail` in this closure is still undefined
  // right after `setDetail`.
  const withDetail = (next: (loaded: NoteDetail) => void) => {
    if (detail) next(detail);
    else
      void submit(() => getNoteDetail(note.saver.id()), {
        spinner: true,
        requires: ({ id }) => id,
        onSuccessIfMounted: (loaded) => {
          setDetail(loaded);
          next(loaded);
        },
      });
  };
  const publish = () => {
    // Comes first, so that a user who doesn't pass causes no request.
    if (!passes('creator')) return;
    withDetail(({ goodsId, goodsName }) => {
      // A note without a course passes empty strings. The publishing page takes an empty `goodsId`
      // as leave to pick a course there.
      const course = { goodsId: goodsId ?? '', goodsName: goodsName ?? '' };
      // `read()` gives the text at this moment, including typing that hasn't rendered this page.
      go.open('MineRelatedCourses', { ...note.writing.read(), ...course, id: note.saver.id() });
    });
  };
  // The card gets the text here but its QR code through the `detail` prop, hence the detour
  // through `withDetail`.
  const showCard = () => withDetail(() => card.current?.show(note.writing.read()));

  const share = <IconButton label="分享" icon={images.base.share_icon} onPress={() => note.save(showMenu)} />;
  const course = !!detail?.goodsName && (
    <View style={styles.course}>
      <CoverRow title={detail.goodsName} lines={3} url={detail.goodsPicUrl} style={styles.cover} />
    </View>
  );
  return (
    <Screen title={TITLE} rightElement={share}>
      <NoteFields writing={note.writing} header={course} />
      <NoteShareMenu ref={menu} onPublish={publish} onShare={showCard} />
      <NoteShareCard ref={card} qrcode={detail?.qrcode} />
    </Screen>
  );
}

/**
 * The editor copies `stored` into state when it mounts, so it must not mount before the record is
 * there.
 */
const StoredNote = ({ id }: { id: Code }) => {
  const userId = useUser('userId');
  const load = async () => {
    // Else the editor would show the text from before the save that is still running.
    await unsavedNote(userId, { id })?.saving;
    return getNoteDetail(id);
  };
  const note = useAnswer(load, { key: id, requires: (detail) => detail.id });
  return (
    <WhenLoaded title={TITLE} answer={note}>
      {(stored) => <NoteEditor stored={stored} />}
    </WhenLoaded>
  );
};

/** The editor of the list of notes. It saves when it closes. */
export default function EditNote() {
  const { id } = useParams<'EditNote'>();
  // The list opens a new note with the id '', which is falsy, so nothing is fetched for it.
  return id ? <StoredNote id={id} /> : <NoteEditor />;
}

const styles = StyleSheet.create({
  course: {
    marginVertical: 8,
    marginHorizontal: px2dp(15),
    padding: 10,
    borderRadius: 6,
    backgroundColor: colors.ground,
  },
  cover: { width: 130, height: 73 },
});

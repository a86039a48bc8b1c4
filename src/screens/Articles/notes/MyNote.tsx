/*
 * Lists the user's notes and switches between two modes. Normally a press opens a note and the
 * bottom bar shows the count and a button for a new one; in manage mode a press ticks the row and
 * the bar deletes what is ticked. `ServiceList` fetches and owns the rows and reports them through
 * `onRowsChange`, which feeds the selection. Deleting doesn't touch the rows directly but emits an
 * event on which the list reloads.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { type Code, NO_PHONE } from '@/base/codes';
import { emit } from '@/base/events';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { BarLink } from '@/components/BarLink';
import { BottomBar } from '@/components/forms/BottomBar';
import { CheckMark } from '@/components/forms/Check';
import { useSelection } from '@/components/forms/useSelection';
import { ServiceList } from '@/components/lists/ServiceList';
import { MedalFloatIaImage } from '@/components/MedalFloatIaImage';
import { Screen } from '@/components/Screen';
import { getNoteDel, getNoteMyListPage, type NoteRow } from '@/services/goodsNote';
import { toast } from '@/shell/feedback';
import { go, useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { usePresence } from '@/shell/usePresence';
import { useSubmit } from '@/shell/useSubmit';
import { DeleteBar } from '../DeleteBar';

interface RowProps {
  /**
   * Supplies the title and time; a note without a title gets a placeholder.
   */
  note: NoteRow;
  /** Undefined outside the manage mode. */
  checked?: boolean;
  onPress: () => void;
}

/**
 * `checked` has three states: undefined makes the row a plain button without a mark, while false
 * and true make it a checkbox.
 */
const Row = ({ note, checked, onPress }: RowProps) => (
  <Touch
    role={checked === undefined ? 'button' : 'checkbox'}
    aria-checked={checked}
    style={styles.row}
    onPress={onPress}
  >
    {checked !== undefined && <CheckMark size={18} checked={checked} />}
    <View style={layout.fill}>
      <Text numberOfLines={1} style={styles.title}>
        {note.noteTitle || '无标题'}
      </Text>
      <Text style={styles.time}>{note.createTime}</Text>
    </View>
  </Touch>
);

/** The user's notes: all, or those about one course. */
export default function MyNote() {
  // Opened without a course, the page asks for notes with an empty `goodsId` and type '0'. Both
  // values also go to the editor, so a note written from a course's list is opened with that
  // course.
  const { goodsId = '', goodsType = '0' } = useParams<'MyNote'>();
  // A copy of the list's rows, needed here for the selection and to know whether there is anything
  // to manage.
  const [notes, setNotes] = useState<NoteRow[]>([]);
  const [total, setTotal] = useState<Code>(0);
  const [isManaging, setManaging] = useState(false);
  const selection = useSelection(notes, ({ id }) => id);
  const submit = useSubmit();
  const { isFocused } = usePresence();

  // Looks at each answer on its way to the list and returns it unchanged.
  const fetchPage = async (page: number) => {
    const answer = await getNoteMyListPage(10, page, goodsId, goodsType);
    // A failed page leaves the last count standing; a successful one without data sets it to 0.
    if (answer.returnCode === '0000') setTotal(answer.data?.total ?? 0);
    // The list also reloads on events while another screen may be in front, and then the user must
    // not be sent away.
    if (answer.returnCode === NO_PHONE && isFocused()) go.replace('TouristNewBindPhone');
    return answer;
  };
  // An empty id opens the editor for a new note.
  const edit = (id: Code) => go.open('EditNote', { id, goodsId, goodsType });
  // Entering manage mode needs at least one note. Leaving it is possible even with none, as after
  // deleting them all.
  const toggleManaging = () =>
    isManaging || notes.length ? setManaging(!isManaging) : toast('您没有笔记可删除');
  const remove = () => {
    if (!selection.ids.length) return toast('请选择需要删除的笔记');
    // The ids travel as one string: 3 and 7 are sent as "3,7".
    void submit(() => getNoteDel(selection.ids.join(',')), {
      done: '删除成功',
      // One of the names in `reloadOn`, so this makes the list fetch its rows again.
      onSuccess: () => emit('reload'),
      // The notes may be gone although no answer came. The ticks are kept here, since only a
      // success clears them.
      onUnknownOutcome: () => emit('reload'),
      onSuccessIfMounted: selection.clear,
    });
  };

  return (
    <Screen
      title="我的笔记"
      rightElement={
        <BarLink
          title={isManaging ? '完成' : '管理'}
          color={isManaging ? colors.blue : colors.text}
          onPress={toggleManaging}
        />
      }
    >
      <ServiceList
        cover
        fetch={fetchPage}
        reloadOn={['reload', 'NewsRefresh']}
        onRowsChange={setNotes}
        cell={(note) =>
          isManaging ? (
            <Row note={note} checked={selection.has(note)} onPress={() => selection.toggle(note)} />
          ) : (
            <Row note={note} onPress={() => edit(note.id)} />
          )
        }
      />
      {isManaging ? (
        <DeleteBar variant="filled" selection={selection} busy={submit.busy} onDelete={remove} />
      ) : (
        <BottomBar>
          <Text style={styles.count}>共{total}个笔记</Text>
          <Touch aria-label="写笔记" onPress={() => edit('')}>
            <Image source={images.articles.note_add} style={styles.add} />
          </Touch>
        </BottomBar>
      )}
      <MedalFloatIaImage page="MyNote" />
    </Screen>
  );
}

/**
 * Shared by the button and the count: the count's left margin of 40 + 12 = 52 makes up for the
 * button on its right, so the centred text doesn't lean to the left.
 */
const ADD_SIZE = 40;

const styles = StyleSheet.create({
  row: {
    ...layout.row,
    gap: 12,
    marginTop: 10,
    marginHorizontal: px2dp(15),
    padding: 15,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  title: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  time: { marginTop: 8, fontSize: 12, color: colors.secondary },
  count: { flex: 1, marginLeft: ADD_SIZE + 12, fontSize: 13, textAlign: 'center', color: colors.secondary },
  add: { width: ADD_SIZE, height: ADD_SIZE },
});

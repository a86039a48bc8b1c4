/*
 * Lets the user tick phone contacts and invite them in one batch. The contact list supplies both
 * the full set and the rows left by a search; the ticks are held here, so they survive a change of
 * search. Leaving the screen triggers the caller's `callBack`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type Contact, sectionsOf } from '@/components/contacts/contactIndex';
import { ContactRow, ContactSectionList } from '@/components/contacts/ContactSectionList';
import { BottomBar } from '@/components/forms/BottomBar';
import { Check, CheckMark } from '@/components/forms/Check';
import { postAddBatch } from '@/services/userShare';
import { Button } from '@/shell/Button';
import { useParams } from '@/shell/go';
import { Touch } from '@/shell/Touch';
import { useOnLeave } from '@/shell/useOnLeave';
import { usePresence } from '@/shell/usePresence';
import { useSubmit } from '@/shell/useSubmit';

export default function FriendMailListView() {
  const { callBack } = useParams<'FriendMailListView'>();
  // Not `useSelection`: ticks outlast a search, while "全选" adds only the rows that it shows.
  const [ticked, setTicked] = useState(new Set<Contact>());
  const submit = useSubmit();
  const { isMounted } = usePresence();
  useOnLeave(callBack);

  // `delete` returns false when the contact wasn't ticked, which is the cue to add it. The set is
  // copied first because React skips a render when state keeps the same object.
  const toggle = (contact: Contact) => {
    const next = new Set(ticked);
    if (!next.delete(contact)) next.add(contact);
    setTicked(next);
  };
  const invite = (all: Contact[]) => {
    // Filters the full list, so contacts ticked before a search are sent even when hidden. Passing
    // through `sectionsOf` puts the batch in section order rather than tick order.
    const batch = sectionsOf(all.filter((contact) => ticked.has(contact)))
      .flatMap(({ data }) => data)
      .map(({ name, phone }) => ({ friendUserName: name, friendUserPhoneNo: phone }));
    void submit(() => postAddBatch(batch), {
      done: '邀请成功',
      refused: '邀请失败',
      failed: '邀请失败',
      // If the user has left meanwhile, the friend list reloaded too early.
      onSuccess: () => isMounted() || callBack?.(),
    });
  };

  return (
    <ContactSectionList
      titleIndent={48}
      renderRow={(contact) => (
        <Touch noFeedback role="checkbox" aria-checked={ticked.has(contact)} onPress={() => toggle(contact)}>
          <ContactRow contact={contact} leading={<CheckMark checked={ticked.has(contact)} />} />
        </Touch>
      )}
      renderFooter={(all, shown) => {
        // Compared with the full list, not the search result: with 3 contacts and 2 shown,
        // selecting all ticks 2 and the box stays clear. The size check keeps an empty list from
        // counting as fully ticked, since 0 equals 0.
        const isAllTicked = ticked.size > 0 && ticked.size === all.length;
        return (
          <BottomBar style={styles.bar}>
            <Check
              label="全选"
              checked={isAllTicked}
              onPress={() => setTicked(new Set(isAllTicked ? [] : [...ticked, ...shown]))}
            />
            <Button title="邀请" busy={submit.busy} style={styles.button} onPress={() => invite(all)} />
          </BottomBar>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 60, paddingHorizontal: 20 },
  button: { width: 110 },
});

/*
 * Gives one course gift to a phone contact chosen from the list, then announces the change so that
 * gift lists reload.
 */
import { emit } from '@/base/events';
import { ContactRow, ContactSectionList } from '@/components/contacts/ContactSectionList';
import { ExpiredPage } from '@/components/ExpiredPage';
import { getPhoneGive } from '@/services/give';
import { Button } from '@/shell/Button';
import { useParams } from '@/shell/go';
import { useSubmit } from '@/shell/useSubmit';

const announceGift = () => emit('giftsChanged');

export default function MailListView() {
  const { giveType, id } = useParams<'MailListView'>();
  const submit = useSubmit();
  // Without an id there is no gift to send.
  if (!id) return <ExpiredPage title="通讯录好友" />;

  // The request is announced even when its outcome is unknown, since the gift may have gone out.
  // While it runs, the button on each row is disabled.
  const give = (phone: string) =>
    void submit(() => getPhoneGive(giveType, id, phone), {
      done: '赠送成功',
      onSuccess: announceGift,
      onUnknownOutcome: announceGift,
    });
  return (
    <ContactSectionList
      renderRow={(contact) => (
        <ContactRow contact={contact}>
          <Button title="赠送" size="small" disabled={submit.busy} onPress={() => give(contact.phone)} />
        </ContactRow>
      )}
    />
  );
}

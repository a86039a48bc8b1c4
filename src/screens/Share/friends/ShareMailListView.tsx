/*
 * Shares content with phone contacts by SMS. One press asks for the task's reward and opens the
 * composer with the prepared text; incomplete route parameters lead to the expired page instead.
 */
import { ContactRow, ContactSectionList } from '@/components/contacts/ContactSectionList';
import { ExpiredPage } from '@/components/ExpiredPage';
import { useReward } from '@/components/rewards/rewards';
import { composeSms } from '@/platform/sms';
import { Button } from '@/shell/Button';
import { useParams } from '@/shell/go';
import { sharedContent } from './sharedContent';

export default function ShareMailListView() {
  const content = sharedContent(useParams<'ShareMailListView'>());
  const reward = useReward();
  if (!content) return <ExpiredPage title="通讯录好友" />;

  // `content` is known to be present here, because the early return above has handled the
  // undefined case.
  const share = (phone: string) => {
    // Asked for up front: the SMS app doesn't report whether the message was sent.
    reward({ task: content.task });
    void composeSms(phone, content.smsShareBody);
  };
  return (
    <ContactSectionList
      renderRow={(contact) => (
        <ContactRow contact={contact}>
          <Button title="分享" size="small" onPress={() => share(contact.phone)} />
        </ContactRow>
      )}
    />
  );
}

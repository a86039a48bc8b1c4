import { View } from 'react-native';
import { layout, Theme } from '@/base/theme';
import { PermissionNote } from '@/components/pictures/PermissionNote';
import { contacts } from '@/platform/contacts';
import { ask } from '@/shell/feedback';
import { usePermission } from '@/shell/usePermission';
import { usePresence } from '@/shell/usePresence';

interface Texts {
  /** Shown on Android while the system asks; the prompt of iOS carries its own explanation. */
  title: string;
  purpose: string;
  /** The alert on Android after a refusal. */
  refusal: string;
  advice: string;
}

/** Gets the permission to read the address book. Render `note` last. */
export function useContactsPermission({ title, purpose, refusal, advice }: Texts) {
  const { isAsking, obtain } = usePermission();
  const { isFocused } = usePresence();

  const request = async () => {
    const isAllowed = await obtain(contacts);
    if (!isAllowed && Theme.isANDROID && isFocused()) void ask(refusal, advice, '确定');
    return isAllowed;
  };

  const note = isAsking && Theme.isANDROID && (
    <View style={[layout.cover, { backgroundColor: Theme.black30 }]}>
      <PermissionNote title={title} purpose={purpose} />
    </View>
  );
  return { request, note };
}

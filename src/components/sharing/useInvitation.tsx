/*
 * Opens the invitation card in one of two states, depending on whether the user already has a
 * referrer. The card is reached through a ref, so `open` needs `dialog` to be rendered.
 */
import { useRef } from 'react';
import { getUserMySuperior, type Superior } from '@/services/userShare';
import { type Dialog, dialog } from '@/shell/Overlay';
import { user } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';

const InvitationBinding = dialog<object, [superior?: Superior]>(() => import('./InvitationCard'), {
  place: 'centre',
  fadeOut: 170,
  tap: 'hideKeyboard',
});

/** Binding the friend who invited the user, or showing that friend. The screen renders `dialog` last. */
export function useInvitation() {
  const card = useRef<Dialog<[superior?: Superior]>>(null);
  const submit = useSubmit();
  const open = () => {
    // Without a referrer the card opens at once with no argument; otherwise the friend is fetched
    // first and passed to it.
    if (!user('referrerId')) card.current?.show();
    else {
      void submit(getUserMySuperior, {
        requires: (superior) => superior,
        onSuccessIfMounted: (superior) => card.current?.show(superior),
      });
    }
  };
  return { open, dialog: <InvitationBinding ref={card} /> };
}

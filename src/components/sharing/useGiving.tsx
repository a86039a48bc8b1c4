/*
 * Lets the user give a gift in one of two ways from a bottom sheet: a contact is picked on another
 * screen, while WeChat first needs a link from the server. `give` opens the sheet through its ref,
 * so it does nothing until `dialog` is rendered.
 */
import { useRef } from 'react';
import type { Outcome } from '@/platform/outcome';
import { type GiftLink, postUrlInfo } from '@/services/media';
import { go } from '@/shell/go';
import { type Dialog, dialog } from '@/shell/Overlay';
import { usePresence } from '@/shell/usePresence';
import { useSubmit } from '@/shell/useSubmit';
import type { Gift, GiftMethodProps } from './GiftMethods';
import { sharePage } from './sharePage';

const methodSheet = (belowTitle: boolean) =>
  dialog<GiftMethodProps, [Gift]>(() => import('./GiftMethods'), {
    place: 'bottom',
    fadeOut: 200,
    belowTitle,
  });
/**
 * Both variants are created once, outside the hook: a dialog created during render would be a new
 * component type each time, and React would remount it.
 */
const GiftMethodSheet = methodSheet(false);
const SheetBelowTitle = methodSheet(true);

/** Gives one copy to a contact or by a WeChat link. The screen renders `dialog` last. */
export function useGiving(onShared?: (outcome: Outcome) => void, { belowTitle = false } = {}) {
  const sheet = useRef<Dialog<[Gift]>>(null);
  const submit = useSubmit();
  const { isFocused } = usePresence();

  const share = async ({ title, content, coverUrl, url }: GiftLink) => {
    // The link arrives after a request, and by then another screen may cover this one even though
    // it is still mounted.
    if (!isFocused()) return;
    const page = { title, description: content, thumbImageUrl: coverUrl, webpageUrl: url };
    const outcome = await sharePage('wechat', page);
    // `sharePage` reports a missing app itself, so `onShared` hears only of the other outcomes.
    if (outcome !== 'missing') onShared?.(outcome);
  };
  const byWeChat = (gift: Gift) =>
    void submit(() => postUrlInfo({ type: 1, ...gift }), {
      requires: (link) => link.url,
      onSuccessIfMounted: (link) => void share(link),
    });

  const Sheet = belowTitle ? SheetBelowTitle : GiftMethodSheet;
  return {
    give: (gift: Gift) => sheet.current?.show(gift),
    dismiss: () => sheet.current?.dismiss(),
    dialog: (
      <Sheet
        ref={sheet}
        toContact={({ giveType, id }) => go.open('MailListView', { giveType, id })}
        byWeChat={byWeChat}
      />
    ),
  };
}

/*
 * The caller must render `dialog`, because `ask` reaches it through a ref and does nothing until
 * it is mounted.
 */
import { useRef } from 'react';
import { emit } from '@/base/events';
import { ActivationCodeModal } from '@/components/dialogs/entry/entries';
import { getAdoptTask } from '@/services/userTask';
import type { Dialog } from '@/shell/Overlay';
import { useSubmit } from '@/shell/useSubmit';

/** Asks for an activation code and adopts its task group; every open task screen then reloads. */
export function useActivationCode({
  onSubmit,
  onAdopted,
}: { onSubmit?: () => void; onAdopted?: () => void } = {}) {
  const entry = useRef<Dialog>(null);
  const submit = useSubmit();
  const adopt = (code: string) => {
    onSubmit?.();
    void submit(() => getAdoptTask(code), {
      spinner: true,
      done: '兑换成功',
      onSuccess: () => emit('ChangeReload'),
      onSuccessIfMounted: onAdopted,
      // A lost answer may still mean an adopted group, so the lists reload here too, but
      // `onAdopted` isn't called and no success is claimed.
      onUnknownOutcome: () => emit('ChangeReload'),
    });
  };
  return {
    ask: () => entry.current?.show(),
    dialog: <ActivationCodeModal ref={entry} successBtn={adopt} />,
  };
}

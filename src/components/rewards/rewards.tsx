import { createRef } from 'react';
import { orientation } from '@/platform/orientation';
import type { EarnedMedal } from '@/services/userMedal';
import { getCompletePopup } from '@/services/userTask';
import { dataOf } from '@/shell/dataOf';
import { onceBlurred } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { usePresence } from '@/shell/usePresence';
import { user } from '@/shell/user';
import type { CompletedTaskArgs } from './CompletedTask';
import { MissModal, ObtainMedalModal, ShareMedalModal } from './dialogs';
import type { NewMedalArgs } from './NewMedal';

const medalDialog = createRef<Dialog<NewMedalArgs>>();
const poster = createRef<Dialog<[medal: EarnedMedal]>>();
const taskDialog = createRef<Dialog<CompletedTaskArgs>>();

const openDialogs = new Set<'medal' | 'poster' | 'task'>();

/** For rewards that come unasked, which must not cover another. */
export const isRewardOpen = () => openDialogs.size > 0;

interface Earned {
  /** The action's answer: some actions earn a medal. */
  medal?: EarnedMedal | null;
  /** The type of the tasks that the action may complete. */
  task?: number;
}

function onOpened(name: 'medal' | 'task') {
  openDialogs.add(name);
  // The cards are taller than a full-screen video.
  orientation.portrait();
  onceBlurred(() => {
    for (const dialog of [medalDialog, poster, taskDialog]) dialog.current?.dismiss();
  });
}

/**
 * Returns a function to call after a successful action. It shows the medal earned, or else the task completed,
 * but only while this screen is focused. Failures are silent.
 */
export function useReward() {
  const { isFocused } = usePresence();

  const showCompletedTask = async (task: number) => {
    const popup = await dataOf(getCompletePopup(6, task));
    if (!popup || !Number(popup.popupType) || !isFocused()) return;
    taskDialog.current?.show(popup.taskName, popup.popupType, popup.popupDetails);
    onOpened('task');
  };

  return ({ medal, task }: Earned) => {
    if (!isFocused()) return;
    if (medal?.medalUrl) {
      medalDialog.current?.show(
        medal.medalUrl,
        medal.medalName ?? '',
        medal.medalDesc2 ?? medal.haveTime ?? '',
      );
      onOpened('medal');
    } else if (task && user('token')) void showCompletedTask(task);
  };
}

/** Rendered once, beside the navigator. */
export const Rewards = () => (
  <>
    <ObtainMedalModal
      ref={medalDialog}
      onClose={() => openDialogs.delete('medal')}
      shareBtn={(medalUrl, medalName, medalDesc2) => {
        openDialogs.add('poster');
        poster.current?.show({ medalUrl, medalName, medalDesc2 });
      }}
    />
    <ShareMedalModal ref={poster} onClose={() => openDialogs.delete('poster')} />
    <MissModal ref={taskDialog} onClose={() => openDialogs.delete('task')} />
  </>
);

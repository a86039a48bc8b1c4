import { createRef } from 'react';
import type { EarnedMedal } from '@/services/userMedal';
import { getCompletePopup } from '@/services/userTask';
import { dataOf } from '@/shell/dataOf';
import { navigator } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { user } from '@/shell/user';
import type { Told } from './CompletedTask';
import { MissModal, ObtainMedalModal, ShareMedalModal } from './dialogs';
import type { NewMedalArgs } from './NewMedal';

const medalDialog = createRef<Dialog<NewMedalArgs>>();
const poster = createRef<Dialog<[medal: EarnedMedal]>>();
const taskDialog = createRef<Dialog<Told>>();

// They go with the page over which they came up.
navigator.addListener('state', () => {
  for (const dialog of [medalDialog, poster, taskDialog]) dialog.current?.dismiss();
});

interface Deed {
  /** What the server answered: some actions earn a medal. */
  medal?: EarnedMedal | null;
  /** The type of the tasks that this action may complete. */
  task?: number;
}

/**
 * What follows when the user has done something: the medal that it has earned comes up, or else the task that
 * it has completed. Nobody waits for this, and when it fails nobody hears of it.
 */
export function reward({ medal, task }: Deed) {
  const { medalUrl, medalName = '', medalDesc2, haveTime = '' } = medal ?? {};
  if (medalUrl) medalDialog.current?.show(medalUrl, medalName, medalDesc2 ?? haveTime);
  else if (task && user('token')) void askForTask(task);
}

async function askForTask(task: number) {
  const popup = await dataOf(getCompletePopup(6, task));
  if (Number(popup?.popupType))
    taskDialog.current?.show(popup!.taskName, popup!.popupType, popup!.popupDetails);
}

/** Stands beside the navigator, so that rewards come up over every page. */
export const Rewards = () => (
  <>
    <ObtainMedalModal
      ref={medalDialog}
      shareBtn={(medalUrl, medalName, medalDesc2) =>
        poster.current?.show({ medalUrl, medalName, medalDesc2 })
      }
    />
    <ShareMedalModal ref={poster} />
    <MissModal ref={taskDialog} />
  </>
);

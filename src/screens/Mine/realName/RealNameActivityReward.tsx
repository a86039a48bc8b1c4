/*
 * Lets the user pick one prize from the server's list and claims it. A successful claim refreshes
 * the stored user and closes the screen.
 */
import { PrizePicker } from '@/components/rewards/PrizePicker';
import { getUserAttestationList, postUserAttestationReceivePrize } from '@/services/prizePool';
import { toast } from '@/shell/feedback';
import { useClose } from '@/shell/go';
import { asPage } from '@/shell/pageOf';
import { fetchUserInfo } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';

/** The server sends the whole list for every page. */
async function fetchPrizes(page: number) {
  const answer = await asPage(getUserAttestationList());
  // Later pages are answered with no rows, otherwise the picker would get the same prizes again on
  // page 2.
  return page === 1 ? answer : { ...answer, data: { rows: [] } };
}

/** Lets a verified user choose one free course. */
export default function RealNameActivityReward() {
  const submit = useSubmit();
  const close = useClose();
  return (
    <PrizePicker
      single
      title="课程奖励"
      count={1}
      fetch={fetchPrizes}
      idOf={({ prizeId }) => prizeId}
      busy={submit.busy}
      onClaim={([prize]) => {
        // The selection can be empty, and then nothing is sent.
        if (!prize) return toast('请选择一门课程');
        void submit(() => postUserAttestationReceivePrize({ prizeId: prize.prizeId }), {
          done: '领取成功',
          // Runs even if the user has left, whereas `close` would then hit another screen.
          onSuccess: () => void fetchUserInfo(),
          onSuccessIfMounted: close,
        });
      }}
    />
  );
}

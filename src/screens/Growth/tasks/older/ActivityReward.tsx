import { useState } from 'react';
import { emit } from '@/base/events';
import { PrizePicker } from '@/components/rewards/PrizePicker';
import { getPrizePool, postReceivePrize, type PrizeItem, type PrizePool } from '@/services/activity';
import { useClose, useParams } from '@/shell/go';
import { useSubmit } from '@/shell/useSubmit';

const NO_POOL: PrizePool = { prizePoolType: '', prizePoolName: '', prizePoolId: '', activId: '' };

/** The prize pool of the newbie tasks. The server judges how many prizes may be claimed. */
export default function ActivityReward() {
  const { prizeSize = 1 } = useParams<'ActivityReward'>();
  const [{ prizePoolType, prizePoolName, prizePoolId, activId }, setPool] = useState(NO_POOL);
  const submit = useSubmit();
  const close = useClose();

  const fetch = async (page: number) => {
    const answer = await getPrizePool(10, page);
    if (answer.returnCode === '0000' && answer.data) setPool(answer.data);
    return { ...answer, data: answer.data?.prizePageInfo ?? { rows: [] } };
  };
  const claim = (prizeList: PrizeItem[]) =>
    submit(() => postReceivePrize({ prizePoolType, prizePoolName, prizePoolId, activId, prizeList }), {
      done: '领取成功',
      onSuccess: () => emit('ChangeReload'),
      onSuccessIfMounted: close,
    });

  return (
    <PrizePicker
      title="活动奖励"
      count={prizeSize}
      fetch={fetch}
      idOf={({ prizeInfoId }) => prizeInfoId}
      busy={submit.busy}
      onClaim={(prizes) => void claim(prizes)}
    />
  );
}

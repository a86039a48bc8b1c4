/*
 * Turns cash into coins, with an explanation from the server below the button.
 */
import { getSysIntro } from '@/services/basics';
import { useAnswer } from '@/shell/useAnswer';
import { Note } from '../parts/WalletPage';
import { CASH_TO_COINS, MoveMoney } from './MoveMoney';

const EXCHANGE_RULES = 1;

export default function Exchange() {
  // The form doesn't wait for this text; until it arrives the note shows only its opening words.
  const rules = useAnswer(() => getSysIntro(EXCHANGE_RULES));
  return (
    <MoveMoney {...CASH_TO_COINS} coin title="充值" heading="转出至钱包" button="确认充值">
      <Note>
        充值说明：{'\n'}
        {rules.value?.content}
      </Note>
    </MoveMoney>
  );
}

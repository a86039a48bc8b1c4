/*
 * Puts a single pay button into `AmountSheet`; a press calls `quite` and nothing else here, while
 * the close icon calls `dismiss`.
 */
import type { Code } from '@/base/codes';
import { Button } from '@/shell/Button';
import type { Shown } from '@/shell/Overlay';
import { AmountSheet } from './AmountSheet';

interface Props extends Shown<[balance: Code, due: Code]> {
  quite: () => void;
}

export default function PayOnlySheet({ args: [balance, due], quite, dismiss }: Props) {
  return (
    <AmountSheet balance={balance} due={due} dismiss={dismiss}>
      <Button title="立即支付" size="large" onPress={quite} />
    </AmountSheet>
  );
}

/*
 * Declares the wallet's dialogs, and types the callbacks and arguments that their openers pass.
 */
import type { Code } from '@/base/codes';
import { notice } from '@/components/dialogs/notices/notices';
import type { WithdrawFeePreview } from '@/services/userWithdraw';
import { dialog } from '@/shell/Overlay';
import type { IncomeSheetArgs } from './IncomeSheet';

/**
 * The import stands in a function, so this reference alone doesn't load the card.
 */
export const WithdrawalModal = dialog<{ quiteBtn?: () => void }, [preview: WithdrawFeePreview]>(
  () => import('./FeeCard'),
  { place: 'centre', fadeOut: 275 },
);

/**
 * `IncomeSheetArgs` is shared with the sheet, which reads the arguments by position.
 */
export const IncomeModal = dialog<{ changeBtn?: (type: number) => void }, IncomeSheetArgs>(
  () => import('./IncomeSheet'),
  { place: 'bottom', fadeOut: 275 },
);

/** Explains the fee on the operating income in a withdrawal. */
export const ReasonModal = notice<object, [operatingIncome: Code]>(
  { fadeOut: 275 },
  ({ args: [amount], dismiss }) => ({
    text: `您在本平台经营所得的金额，提现时会产生9.5%的服务费。\n本笔含经营所得${amount}元`,
    buttons: [{ label: '知道了', press: dismiss }],
  }),
);

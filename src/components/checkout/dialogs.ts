/*
 * Declares the checkout dialogs that open as centred cards or bottom sheets. Each entry pairs a
 * loader, which imports the component when called, with one of two shared option sets and its own
 * additions. The components' props are imported as types only, so this module doesn't load the
 * components itself.
 */
import type { Code } from '@/base/codes';
import { dialog, type Options } from '@/shell/Overlay';
import type { CoinSheetProps } from './CoinSheet';
import type { EnterPasswordProps } from './EnterPassword';
import type { SetPasswordProps } from './SetPassword';

const card = { place: 'centre', fadeOut: 274 } satisfies Options;
const sheet = { place: 'bottom', fadeIn: 419, fadeOut: 150 } satisfies Options;

export const PayModal = dialog<EnterPasswordProps>(() => import('./EnterPassword'), {
  ...card,
  rank: 'password',
  keepsKeyboard: true,
});

export const SetPwdModal = dialog<SetPasswordProps>(() => import('./SetPassword'), {
  ...card,
  rank: 'setPassword',
  keepsKeyboard: true,
});

export const ConsumptionModal = dialog<object, [amount: Code]>(() => import('./Consumption'), card);

/**
 * The amount due is an argument of the opening call, whereas the account data and the callbacks
 * are props.
 */
export const ChargeGoldModal = dialog<CoinSheetProps, [due: Code]>(() => import('./CoinSheet'), {
  ...sheet,
  rank: 'sheet',
  remembers: true,
});

/** Only pays: it doesn't look at whether the balance suffices. */
export const GoldModal = dialog<{ quite: () => void }, [balance: Code, due: Code]>(
  () => import('./PayOnlySheet'),
  { ...sheet, tap: 'close' },
);

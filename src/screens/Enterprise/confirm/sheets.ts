/*
 * Declares the three sheets of the order confirmation as bottom dialogs with a common look, their
 * code loaded by dynamic import.
 */
import type { Code } from '@/base/codes';
import type { ContractRecord, ServiceFeeRule } from '@/services/companyContract';
import { dialog } from '@/shell/Overlay';
import type { ChoiceProps, SubjectProps } from './ChoiceSheet';

const options = { place: 'bottom', fadeOut: 200, backdrop: 'rgba(0,0,0,0.5)' } as const;
/**
 * The loader has to yield a `default`, while the sheets are named exports, hence the wrapping.
 */
const choices = async () => ({ default: (await import('./ChoiceSheet')).ChoiceSheet });

export const ContractModal = dialog<ChoiceProps<ContractRecord>>(choices, options);
export const RuleModal = dialog<ChoiceProps<ServiceFeeRule>>(choices, options);
export const SubjectModal = dialog<SubjectProps, [contractId: Code]>(
  async () => ({ default: (await import('./ChoiceSheet')).SubjectSheet }),
  options,
);

/*
 * Lists the caller's contracts, the service fee rules and the invoice subjects of one contract.
 */
import type * as services from '@/services/companyContract';
import type { Handlers } from '../core/call';
import { contractsOf, requireContract } from '../domain/companyAccounts';
import { FEE_RULES } from '../records/companyOrders';

export const companyContract: Handlers<typeof services> = {
  // The login decides whose contracts these are, not the `companyId` that was sent.
  'GET /companyContract/jointResList': ({ records, user }) =>
    contractsOf(records, user()).map((contract) => ({
      ...contract,
      jointRes: `${contract.contractNo} ${contract.contractName}`,
    })),

  'GET /companyContract/selectServiceFeeRules': () => FEE_RULES,

  'GET /companyContract/page/subjects': ({ records, text, user, page }) => {
    // The contract is looked up among the user's own before its subjects are read, so a foreign
    // `contractId` gets no list.
    const { id } = requireContract(records, user(), text('contractId'));
    // A contract without recorded subjects gives an empty page, not an error.
    return page((records.invoiceSubjects[id] ?? []).map((subjectName) => ({ subjectName })));
  },
};

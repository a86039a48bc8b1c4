/*
 * Seeds two contracts that share one buyer, organisation 501, and an empty list of offline
 * top-ups. The orders in companyOrders.ts refer to the contracts by the ids 801 and 802, so these
 * must stay in step.
 */
import type { ContractRecord } from '@/services/companyContract';

interface Contract extends Omit<ContractRecord, 'jointRes'> {
  id: string;
  companyIdA: string;
  companyIdB: string;
}

/** A payment that an organisation made outside the app, credited once its vouchers have been reviewed. */
interface OfflineTopUp {
  orderNo: string;
  userId: string;
  companyId: string;
  contractId: string;
  channel: string;
  accountNo: string;
  vouchers: string[];
  /** Hundredths. */
  amount: number;
  reviewedAt: number;
  credited: boolean;
}

const BUYER = { companyIdA: '501', companyNameA: '苏州安衡精密制造有限公司' };

export function seedContracts() {
  // prettier-ignore
  const contracts: Contract[] = [
    { ...BUYER, id: '801', contractNo: 'AH-PX-0312', contractName: '员工安全培训合同', companyIdB: '502', companyNameB: '杭州知安教育科技有限公司' },
    { ...BUYER, id: '802', contractNo: 'AH-TG-0618', contractName: '品牌推广服务合同', companyIdB: '503', companyNameB: '上海明川文化传播有限公司' },
  ];
  // The assertion gives the empty list its element type, so that records can be added later.
  return { contracts, offlineTopUps: [] as OfflineTopUp[] };
}

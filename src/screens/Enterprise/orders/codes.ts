import { type Code, sameCode } from '@/base/codes';

const STATUS_TEXTS: Record<Code, string> = { 1: '待支付', 2: '进行中', 3: '已完成', 4: '已关闭' };

export const statusText = (status: Code) => STATUS_TEXTS[status] ?? '';
/** The purchase screens write "已完成" with a trailing space. */
export const purchaseStatusText = (status: Code) => (sameCode(status, 3) ? '已完成 ' : statusText(status));
export const isUnpaid = (status: Code) => sameCode(status, 1);

/** The `type` of a detail screen that shows one part of a composite order. */
export const COMPOSITE = '综合';

export const isPaidType = (orderType: Code) => sameCode(orderType, 1);
/** A promotion that the platform runs itself has no supplier and no contract. */
export const hasSupplier = (orderType: Code) => !sameCode(orderType, 2);

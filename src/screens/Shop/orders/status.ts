/*
 * Defines the status codes of goods orders with their names, and formats a countdown, giving no
 * text for negative seconds.
 */
import type { Code } from '@/base/codes';
import { twoDigits } from '@/base/time';

export const ORDER_STATUS = { cancelled: -1, unpaid: 0, paid: 1, completed: 2 };

/**
 * `Partial`, because an unlisted code yields undefined instead of a name.
 */
export const STATUS_NAMES: Partial<Record<Code, string>> = {
  [ORDER_STATUS.cancelled]: '已取消',
  [ORDER_STATUS.unpaid]: '待付款',
  [ORDER_STATUS.paid]: '已支付',
  [ORDER_STATUS.completed]: '已完成',
};

/** Seconds as "14:59". */
export const transTime = (seconds: number) =>
  seconds < 0 ? '' : `${twoDigits((seconds % 3600) / 60)}:${twoDigits(seconds % 60)}`;

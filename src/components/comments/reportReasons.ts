/** In the order of their `reportType`, which counts from 1. */
export const REPORT_REASONS = ['淫秽色情', '营销广告', '网络暴力', '违法信息', '虚假谣言', '养老诈骗'];

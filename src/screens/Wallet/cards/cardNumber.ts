export const lastFour = (bankNo?: string | null) => String(bankNo ?? '').slice(-4);

const ISSUERS: [prefix: string, bankAndKind: string][] = [
  ['621098', '邮储银行·绿卡通'],
  ['622848', '农业银行·金穗通宝卡(银联卡)'],
  ['622588', '招商银行·一卡通(银联卡)'],
  ['621483', '招商银行·银联IC普卡'],
  ['622202', '工商银行·E时代卡'],
  ['621700', '建设银行·龙卡通'],
  ['62451804', '工商银行·牡丹贷记卡'],
  ['627066', '平安银行'],
];

/** The bank that issued a card, by its first six digits. */
export const getname = (bankNo: string) =>
  ISSUERS.find(([prefix]) => prefix === bankNo.slice(0, 6))?.[1].split('·')[0];

/** Each code gives its package to one user. */
interface RedeemCode {
  code: string;
  comboId: string;
  usedBy?: string;
}

export const seedRedeemCodes = () => ({
  redeemCodes: [
    { code: 'SAFE2024', comboId: '5008' },
    { code: 'SAFE2025', comboId: '5011' },
  ] as RedeemCode[],
});

/** The server's names are crossed: the card's front travels in `cardContraryUrl`, its back in `cardFrontUrl`. */
export type RealNameAttestation = Record<'idName' | 'idNo' | 'cardContraryUrl' | 'cardFrontUrl', string>;

/** The first thing that is wrong with the form, if any. */
export function attestationProblem({ idName, idNo, cardContraryUrl, cardFrontUrl }: RealNameAttestation) {
  if (!idName) return '请输入您的姓名';
  if (!idNo) return '请输入您的身份证号';
  if (!/^(\d{15}|\d{17}[\dXx])$/.test(idNo)) return '您的身份证号不合法';
  if (!cardContraryUrl) return '请上传身份证正面';
  return cardFrontUrl ? undefined : '请上传身份证反面';
}

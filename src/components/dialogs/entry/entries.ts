import { dialog } from '@/shell/Overlay';

interface Given {
  /** Gets the code as it was typed. */
  successBtn: (code: string) => void;
}
interface Words {
  title: string;
  placeholder: string;
}

const entry = <Props extends Given = Given>(words: Words & { small?: true }) =>
  dialog<Props, [], typeof words>(
    () => import('./CodeEntry'),
    { place: 'centre', fadeOut: 170, tap: 'hideKeyboard' },
    words,
  );

export const ActivationCodeModal = entry({
  title: '填写激活码获取新任务',
  placeholder: '请输入激活码',
  small: true,
});
export const ExchangeModal = entry<Given & Partial<Words>>({
  title: '请输入套餐兑换码',
  placeholder: '请输入兑换码',
});
export const CarNumberModal = entry({ title: '输入车牌号获取增值服务', placeholder: '请输入车牌号' });

/*
 * Builds the code dialogs from one template, so they share loading, placement and tap behaviour
 * and differ in their texts and width.
 */
import { dialog } from '@/shell/Overlay';

interface EntryProps {
  /** Gets the code as it was typed. */
  successBtn: (code: string) => void;
}
interface Texts {
  title: string;
  placeholder: string;
}

const entry = <Props extends EntryProps = EntryProps>(texts: Texts & { small?: true }) =>
  dialog<Props, [], typeof texts>(
    () => import('./CodeEntry'),
    { place: 'centre', fadeOut: 170, tap: 'hideKeyboard' },
    texts,
  );

export const ActivationCodeModal = entry({
  title: '填写激活码获取新任务',
  placeholder: '请输入激活码',
  small: true,
});
/**
 * Unlike its siblings, its type also lets a screen pass `title` and `placeholder`.
 */
export const ExchangeModal = entry<EntryProps & Partial<Texts>>({
  title: '请输入套餐兑换码',
  placeholder: '请输入兑换码',
});
export const CarNumberModal = entry({ title: '输入车牌号获取增值服务', placeholder: '请输入车牌号' });

/*
 * Builds a one-button notice whose press runs the onDone its user passes.
 */
import { notice } from '@/components/dialogs/notices/notices';

export const RewritingModal = notice<{ onDone: () => void }>({ fadeOut: 170 }, ({ onDone }) => ({
  title: '温馨提示',
  text: '文章生成中，请稍后到草稿箱查看。',
  buttons: [{ label: '我知道了', press: onDone }],
}));

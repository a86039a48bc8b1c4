/*
 * Copies text and says in a toast whether that worked.
 */
import { copy } from '@/platform/clipboard';
import { toast } from '@/shell/feedback';

export const copyText = async (text: string) => toast((await copy(text)) ? '复制成功' : '复制失败');

import { links } from '@/platform/links';
import { toast } from '@/shell/feedback';

/** Opens the dialler with a number, or says that it can't. */
export async function dial(phone: string | null | undefined, prefix = 'tel:') {
  const address = `${prefix}${phone}`;
  const report = () => toast('无法拨打电话');
  if (phone && (await links.canOpen(address))) await links.open(address).catch(report);
  else report();
}

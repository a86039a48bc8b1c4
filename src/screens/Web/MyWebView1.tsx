/*
 * Shows a page at a configured address and opens a package when the page asks for it with a
 * message like {"type":"comboDetail","id":12}. Other messages are ignored.
 */
import { TEST_ACTIVITY_URL } from '@/base/config';
import { messageOf } from '@/components/web/messageOf';
import { Page } from '@/components/web/Page';
import { go } from '@/shell/go';

export default function MyWebView1() {
  const onMessage = (text: string) => {
    const { type, id } = messageOf(text);
    if (type === 'comboDetail' && id != null) go.open('PackageDetail', { comboId: id });
  };
  return <Page title="隐私协议" url={TEST_ACTIVITY_URL} onMessage={onMessage} />;
}

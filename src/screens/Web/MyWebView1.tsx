import { TEST_ACTIVITY_URL } from '@/base/config';
import { go } from '@/shell/go';
import { messageOf } from './messageOf';
import { Page } from './Page';

export default function MyWebView1() {
  const onMessage = (text: string) => {
    const { type, id } = messageOf(text);
    if (type === 'comboDetail' && id != null) go.open('PackageDetail', { comboId: id });
  };
  return <Page title="隐私协议" url={TEST_ACTIVITY_URL} onMessage={onMessage} />;
}

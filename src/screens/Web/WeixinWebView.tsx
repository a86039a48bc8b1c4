import { sameCode } from '@/base/codes';
import { OFFICIAL_ACCOUNT_URL } from '@/base/config';
import { messageOf } from '@/components/web/messageOf';
import { Page } from '@/components/web/Page';
import { toast } from '@/shell/feedback';
import { useClose, useParams } from '@/shell/go';
import { useUser } from '@/shell/user';

/** Binds the WeChat official account that articles are synced to. */
export default function WeixinWebView() {
  const { callBack } = useParams<'WeixinWebView'>();
  const close = useClose();
  const userId = useUser('userId');

  const onMessage = (text: string) => {
    const { type, result, msg } = messageOf(text);
    if (type !== '公众号') return;
    if (sameCode(result, 1)) {
      callBack?.(result!);
      close();
    } else {
      // Gives the page a moment to show its own result.
      setTimeout(() => {
        toast(String(msg || '绑定失败'));
        close();
      }, 1000);
    }
  };
  return <Page url={`${OFFICIAL_ACCOUNT_URL}?userId=${userId}`} onMessage={onMessage} />;
}

/*
 * Shows the web page of an advert and exchanges messages with it. The page is sent 'app' once it
 * has loaded, and 'shared' followed by 'app' when WeChat reports on a share. In return it can name
 * a flash sale or group buy, which opens CollageDetail. `loadCount` is the page's key, so raising
 * it loads the page afresh.
 */
import { useEffect, useRef, useState } from 'react';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { IconButton } from '@/components/IconButton';
import { SALE_TYPE } from '@/components/saleTypes';
import { sharePage } from '@/components/sharing/sharePage';
import type { ShareTarget } from '@/components/sharing/ShareSheet';
import { ShareModal2 } from '@/components/sharing/sheets';
import { messageOf } from '@/components/web/messageOf';
import { Page } from '@/components/web/Page';
import type { WebPage } from '@/platform/WebFrame';
import { wechat } from '@/platform/wechat';
import { toast } from '@/shell/feedback';
import { go, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';

/** Shows an advert's web page. */
export default function MyWebView() {
  const { url, item } = useParams<'MyWebView'>();
  const page = useRef<WebPage>(null);
  const sheet = useRef<Dialog>(null);
  const [loadCount, setLoadCount] = useState(1);

  const announceApp = () => page.current?.send('app');
  // Subscribes once and hands back the unsubscriber as cleanup. The ref is read when a message is
  // sent, so a remounted page is still reached and one that is gone is skipped.
  useEffect(
    () =>
      wechat.onShared(() => {
        page.current?.send('shared');
        // Reminds the page that it runs inside the app.
        setTimeout(announceApp, 100);
      }),
    [],
  );

  // What is shared comes from the advert's `item`: its own link, not the `url` on display. A page
  // opened without an item can't be shared.
  const share = (target: ShareTarget) => {
    if (!item) return toast('这个页面不能分享');
    const { title = '', cover: thumbImageUrl, link: webpageUrl = '' } = item;
    void sharePage(target, { title, description: 'Quorilex客户端', thumbImageUrl, webpageUrl });
  };

  const onMessage = (text: string) => {
    const { activTypeId, comboId, activGoodsId, activId = '' } = messageOf(text);
    const isFlashSale = sameCode(activTypeId, SALE_TYPE.flash);
    // Text that is not JSON arrives here as an empty record and is dropped for want of a
    // `comboId`. So is a record of another type, such as `activTypeId` 7.
    if (comboId == null || !(isFlashSale || sameCode(activTypeId, SALE_TYPE.group))) return;
    // The remaining stock of a flash sale may have changed.
    const callBack = () => isFlashSale && setLoadCount((before) => before + 1);
    // The type is known to be present, as it matched one of the two above.
    go.open('CollageDetail', { comboId, activTypeId: activTypeId!, activGoodsId, activId, callBack });
  };

  return (
    <Page
      // Remounting reloads `url`, even if the page has navigated elsewhere.
      key={loadCount}
      ref={page}
      url={url}
      button={
        <IconButton label="分享" icon={images.my.icon_share_blue} onPress={() => sheet.current?.show()} />
      }
      onLoad={announceApp}
      onMessage={onMessage}
    >
      <ShareModal2 ref={sheet} onPress={share} />
    </Page>
  );
}

import { useEffect, useRef, useState } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { layout } from '@/base/theme';
import { ShareModal2 } from '@/components/sharing/sheets';
import type { WebPage } from '@/platform/WebFrame';
import { wechat } from '@/platform/wechat';
import { weibo } from '@/platform/weibo';
import { toast } from '@/shell/feedback';
import { go, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { messageOf } from './messageOf';
import { Page } from './Page';

/** The page of an advert. */
export default function MyWebView() {
  const { url, item } = useParams<'MyWebView'>();
  const page = useRef<WebPage>(null);
  const sheet = useRef<Dialog>(null);
  const [visit, setVisit] = useState(1);

  const greet = () => page.current?.tell('app');
  useEffect(
    () =>
      wechat.onShared(() => {
        page.current?.tell('shared');
        // Whatever the page makes of that, it is still in the app.
        setTimeout(greet, 100);
      }),
    [],
  );

  const share = (target: string) => {
    if (!item) return toast('这个页面不能分享');
    const { title = '', cover: thumbImageUrl, link: webpageUrl = '' } = item;
    const shared = { title, description: 'Quorilex客户端', thumbImageUrl, webpageUrl };
    if (target === '微博') void weibo.share(shared);
    else void wechat.sharePage({ ...shared, scene: target === '1' ? 0 : 1 });
  };

  const hear = (text: string) => {
    const { activTypeId, comboId, activGoodsId, activId = '' } = messageOf(text);
    const isSeckill = sameCode(activTypeId, 5);
    if (comboId == null || !(isSeckill || sameCode(activTypeId, 4))) return;
    // What is left of a seckill has changed meanwhile.
    const callBack = () => isSeckill && setVisit((before) => before + 1);
    go.open('CollageDetail', { comboId, activTypeId: activTypeId!, activGoodsId, activId, callBack });
  };

  const button = (
    <Pressable
      role="button"
      aria-label="分享"
      style={[layout.centred, styles.share]}
      onPress={() => sheet.current?.show()}
    >
      <Image source={images.my.icon_share_blue} style={styles.icon} />
    </Pressable>
  );
  return (
    <Page
      // A new frame begins at the address again, wherever the page has gone since.
      key={visit}
      ref={page}
      url={url}
      button={button}
      onLoad={greet}
      onMessage={hear}
    >
      <ShareModal2 ref={sheet} onPress={share} />
    </Page>
  );
}

const styles = StyleSheet.create({
  share: { alignSelf: 'flex-end', width: 44, height: 44 },
  icon: { width: 24, height: 24 },
});

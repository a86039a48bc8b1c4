import { type ReactNode, useState } from 'react';
import { layout } from '@/base/theme';
import { ExpiredPage } from '@/components/ExpiredPage';
import { Screen } from '@/components/Screen';
import { WebFrame, type WebFrameProps } from '@/platform/WebFrame';
import { Failure } from '@/shell/Failure';

interface Props extends Omit<WebFrameProps, 'source' | 'style' | 'noScroll'> {
  title?: string;
  /** At the right of the title. */
  button?: ReactNode;
  url?: string;
  /** Dialogs. */
  children?: ReactNode;
}

/** A server's record may hold any text: "javascript:" would run it, and "data:" show it as a page of ours. */
const isWebAddress = (url?: string): url is string => /^\s*(https?:\/)?\//i.test(url ?? '');

/** A web page below a title bar. */
export function Page({ title, button, url, children, ...frame }: Props) {
  const [hasFailed, setFailed] = useState(false);
  if (!isWebAddress(url)) return <ExpiredPage title={title} />;
  return (
    <Screen title={title} rightElement={button}>
      {hasFailed ? (
        <Failure text="网页打开失败，请检查网络设置" retry={() => setFailed(false)} />
      ) : (
        <WebFrame {...frame} source={{ uri: url }} style={layout.fill} onError={() => setFailed(true)} />
      )}
      {children}
    </Screen>
  );
}

import type { ReactNode } from 'react';
import { layout } from '@/base/theme';
import { ExpiredPage } from '@/components/ExpiredPage';
import { Screen } from '@/components/Screen';
import { WebFrame, type WebFrameProps } from '@/platform/WebFrame';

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
export const Page = ({ title, button, url, children, ...frame }: Props) =>
  isWebAddress(url) ? (
    <Screen title={title} rightElement={button}>
      <WebFrame {...frame} source={{ uri: url }} style={layout.fill} />
      {children}
    </Screen>
  ) : (
    <ExpiredPage title={title} />
  );

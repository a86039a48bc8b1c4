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

/** A web page below a title bar. */
export const Page = ({ title, button, url, children, ...frame }: Props) =>
  url ? (
    <Screen title={title} rightElement={button}>
      <WebFrame {...frame} source={{ uri: url }} style={layout.fill} />
      {children}
    </Screen>
  ) : (
    <ExpiredPage title={title} />
  );

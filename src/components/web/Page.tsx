import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { NavBar } from '@/components/NavBar';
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
export const Page = ({ title, button, url, children, ...frame }: Props) => (
  <View style={[layout.fill, styles.page]}>
    <NavBar title={title} rightElement={button} />
    <WebFrame {...frame} source={{ uri: url || 'about:blank' }} style={layout.fill} />
    {children}
  </View>
);

const styles = StyleSheet.create({ page: { backgroundColor: colors.white } });

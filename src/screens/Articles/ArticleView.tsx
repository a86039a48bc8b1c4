/*
 * Lays out a title, whatever the caller puts below it, and an HTML body whose web view grows with
 * its content, all inside the editors' `Form`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, px2dp, Theme } from '@/base/theme';
import { AutoHeightWebView } from '@/components/web/AutoHeightWebView';
import { Text } from '@/shell/Text';
import { Form } from './editor/Form';

interface Props {
  /**
   * Plain text: markup in it would show literally.
   */
  title: string;
  /**
   * An HTML fragment, placed inside a div as it stands.
   */
  content: string;
  /** Between the title and the body. */
  children?: ReactNode;
}

/** An unpublished article, to be read only. */
export const ArticleView = ({ title, content, children }: Props) => (
  <Form>
    <View style={styles.article}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
      <AutoHeightWebView size={17} content={`<div>${content}</div>`} />
    </View>
  </Form>
);

const styles = StyleSheet.create({
  article: { gap: 14, paddingHorizontal: px2dp(15), paddingTop: 10 },
  title: { ...Theme.Medium, fontSize: 24, lineHeight: 34, color: colors.title },
});

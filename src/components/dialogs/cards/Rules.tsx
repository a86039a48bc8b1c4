/*
 * Renders an HTML string in a web view that is as tall as its content, inside a scroll view whose
 * size the caller limits through `style`.
 */
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AutoHeightWebView } from '@/components/web/AutoHeightWebView';

interface Props {
  content?: string;
  style?: StyleProp<ViewStyle>;
}

/** HTML from the server in a box that scrolls. */
export const Rules = ({ content = '', style }: Props) => (
  <ScrollView style={style} contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
    <AutoHeightWebView content={content} />
  </ScrollView>
);

const styles = StyleSheet.create({ page: { paddingBottom: 12 } });

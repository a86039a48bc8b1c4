import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AutoHeightWebView } from '../AutoHeightWebView';

interface Props {
  content?: string;
  style?: StyleProp<ViewStyle>;
}

/** HTML from the server in a box that scrolls. */
export const Rules = ({ content = '', style }: Props) => (
  <ScrollView style={style} showsVerticalScrollIndicator={false}>
    {/* The page would keep what a mouse does over it to itself. */}
    <View style={styles.page}>
      <AutoHeightWebView content={content} />
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({ page: { paddingBottom: 12, pointerEvents: 'none' } });

import { StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import { Text } from '@/shell/Text';

const LINE = '欢迎访问 demo.example.com';

export default function AnimatedPage() {
  return (
    <View style={[layout.fill, styles.page]}>
      <Text>{LINE}</Text>
      <Text style={styles.right}>{LINE}</Text>
      <Text style={styles.down}>{LINE}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: Theme.statusBarHeight, backgroundColor: colors.white },
  right: { left: 100 },
  down: { top: 50 },
});

/*
 * Renders the rules of teen mode as a bulleted list, shared by the introduction and the
 * confirmation page.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/base/theme';
import { Text } from '@/shell/Text';

const RULES = [
  '在“青少年模式”下，我们精选了一批适合未成年人观看的优质内容，而且无法在Quorilex进行消费，提现、充值、评论、分享、创作等操作。',
  '每日22时至次日6时将无法使用Quorilex，每日累计使用时长超过40分钟，需要输入监护密码才能继续使用。',
];

/**
 * Returns a bare array, so the parent lays out the rows. The texts are the keys and must differ.
 */
export const Rules = () =>
  RULES.map((rule) => (
    <View key={rule} style={styles.rule}>
      <View style={styles.bullet} />
      <Text style={styles.text}>{rule}</Text>
    </View>
  ));

const styles = StyleSheet.create({
  rule: { flexDirection: 'row', gap: 10, marginBottom: 14 },
  bullet: { width: 6, height: 6, marginTop: 9, borderRadius: 3, backgroundColor: colors.blue },
  text: { flex: 1, lineHeight: 23 },
});

/*
 * Links to the tasks that earn more publishing quota.
 */
import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

/**
 * Separate from the link so that the quota dialog's button can open the same page: ReleaseArticle
 * passes it to `usePublishQuota`.
 */
export const openTasks = () => go.open('NewMyMission', {});

export const TasksLink = () => (
  <View style={styles.tasks}>
    <Text style={styles.hint}>完成任务可获得更多次数，</Text>
    <Touch role="link" hitSlop={10} onPress={openTasks}>
      <Text style={[styles.hint, styles.link]}>去做任务</Text>
    </Touch>
  </View>
);

const styles = StyleSheet.create({
  tasks: { ...layout.row, justifyContent: 'center', marginTop: 10 },
  hint: { fontSize: 12, color: colors.secondary },
  link: { color: colors.blue },
});

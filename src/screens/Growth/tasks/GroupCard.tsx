import { StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { jump } from '@/components/jump';
import { TASK_RULE_TYPE, TASK_STATUS, type TaskGroup, type TaskRule } from '@/services/userTask';
import { Text } from '@/shell/Text';
import { AssistantNotice, OrangeButton, OrangeGradient } from './parts';
import { wholePercent } from './progress';
import { TASK_TARGETS } from './targets';

interface SectionProps {
  section: TaskRule;
  isOpen: boolean;
  grey: boolean;
}

function Section({ section, isOpen, grey }: SectionProps) {
  const { taskRuleName, skipUrl, describes, taskStatus, userTaskList } = section;
  const isPlaceholder = sameCode(section.taskRuleId, -1);
  return (
    <View style={styles.section}>
      <View style={styles.line}>
        <Text style={styles.sectionName}>{taskRuleName}</Text>
        {isPlaceholder && (
          <Text style={styles.note}>
            {sameCode(taskStatus, TASK_STATUS.completed) ? '已完成' : '活动暂未开始'}
          </Text>
        )}
        {isOpen && !sameCode(skipUrl, -1) && (
          <OrangeButton title="去完成" onPress={() => jump(TASK_TARGETS[skipUrl])} />
        )}
      </View>
      {isPlaceholder && <Text style={styles.note}>{describes}</Text>}
      {userTaskList?.map((task) => (
        <View key={task.taskName} style={styles.task}>
          <Text style={styles.taskName}>{task.taskName}</Text>
          <View style={styles.line}>
            <OrangeGradient flat={grey ? '#DEDEDE' : undefined} style={styles.badge}>
              <Text style={[styles.badgeText, grey && styles.greyBadgeText]}>{task.astrictWayName}</Text>
            </OrangeGradient>
            <Text numberOfLines={1} style={[layout.fill, styles.note]}>
              {task.describes}
            </Text>
            {sameCode(task.taskStatus, TASK_STATUS.completed) ? (
              <Text style={styles.note}>已完成</Text>
            ) : (
              <Text style={styles.pending}>待完成</Text>
            )}
          </View>
        </View>
      ))}
    </View>
  );
}

interface Props {
  group: TaskGroup;
  /** On the tab of completed groups. */
  grey: boolean;
  onAssist: () => void;
}

export function GroupCard({ group, grey, onAssist }: Props) {
  const isEnterprise = sameCode(group.taskRuleType, TASK_RULE_TYPE.enterprise);
  const isOpen = sameCode(group.taskStatus, TASK_STATUS.open);
  const percent = wholePercent(group.finishCount, group.taskSum);
  const tint = { color: grey ? '#A4A4A4' : '#F06B3A' };
  return (
    <View style={[styles.card, grey && styles.greyCard]}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {group.taskGroupName}
        </Text>
        {isEnterprise && isOpen && <OrangeButton title="AI辅助" style={styles.assist} onPress={onAssist} />}
        <Text style={[styles.tag, tint]}>{isEnterprise ? '企业' : '常规'}</Text>
      </View>
      <View style={styles.progress}>
        <Text style={styles.progressLabel}>任务总进度</Text>
        <View style={styles.track}>
          <OrangeGradient
            flat={grey ? colors.secondary : undefined}
            style={[styles.fill, { width: `${grey ? 100 : percent}%` }]}
          />
        </View>
        <Text style={[styles.percent, tint]}>{percent}%</Text>
      </View>
      {isEnterprise && sameCode(group.taskStatus, TASK_STATUS.assisted) ? (
        <AssistantNotice />
      ) : (
        group.userTaskArryList?.map((section) => (
          <Section key={section.taskRuleName} section={section} isOpen={isOpen} grey={grey} />
        ))
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginHorizontal: px2dp(12),
    marginBottom: 12,
    padding: 10,
    borderRadius: 12,
    backgroundColor: '#FFEFE2',
  },
  greyCard: { backgroundColor: '#EFEFEF' },
  line: { ...layout.row, gap: 6 },
  name: { ...Theme.Semibold, flexShrink: 1, fontSize: 16, lineHeight: 28, color: colors.title },
  assist: { height: 22, paddingHorizontal: 9 },
  tag: {
    marginLeft: 'auto',
    paddingHorizontal: 8,
    borderRadius: 4,
    fontSize: 11,
    lineHeight: 20,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  progress: { ...layout.row, justifyContent: 'space-between', gap: 5, marginBottom: 4 },
  progressLabel: { flexShrink: 0, fontSize: 11, color: colors.text },
  track: { flexShrink: 1, width: px2dp(241), height: 13, borderRadius: 7, backgroundColor: colors.white },
  fill: { height: 13, borderRadius: 7 },
  percent: { ...Theme.Semibold, flexShrink: 0, fontSize: 12 },
  section: { gap: 4, padding: 12, borderRadius: 8, backgroundColor: colors.white },
  sectionName: { ...Theme.Semibold, flex: 1, fontSize: 15, lineHeight: 26, color: colors.title },
  task: { gap: 5, marginTop: 6 },
  taskName: { fontSize: 14, color: colors.text },
  badge: { height: 16, paddingHorizontal: 5, borderRadius: 3 },
  badgeText: { fontSize: 10, lineHeight: 16, color: colors.white },
  greyBadgeText: { color: colors.text },
  note: { fontSize: 12, color: colors.secondary },
  pending: { fontSize: 12, color: '#F06B3A' },
});

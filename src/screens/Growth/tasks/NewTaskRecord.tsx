import { StyleSheet } from 'react-native';
import { sameCode } from '@/base/codes';
import { colors } from '@/base/theme';
import { ListScreen } from '@/components/lists/ListScreen';
import { getUserTaskRecordList, TASK_RULE_TYPE, type TaskRecordRow } from '@/services/userTask';
import { useFilter } from '@/shell/useFilter';
import { RecordRow, regularRecord } from './RecordRow';
import { TaskTabs } from './TaskTabs';

const TABS = [
  { label: '常规任务', value: TASK_RULE_TYPE.regular },
  { label: '企业任务', value: TASK_RULE_TYPE.enterprise },
];

const enterpriseRecord = ({ taskName, companyName, finishTime, describes, accountStatus }: TaskRecordRow) => (
  <RecordRow
    oneLine
    name={[taskName, companyName].filter(Boolean).join('-')}
    time={finishTime}
    reward={describes}
    note={sameCode(accountStatus, 0) ? '入账中' : '已入账'}
  />
);

export default function NewTaskRecord() {
  const [ruleType, setRuleType, reloadKey] = useFilter(TASK_RULE_TYPE.regular);
  return (
    <ListScreen
      title="任务记录"
      bar={
        <TaskTabs
          tabs={TABS}
          value={ruleType}
          onChoose={setRuleType}
          color={colors.deepBlue}
          idleColor="#898989"
          style={styles.tabs}
        />
      }
      fetch={(page) => getUserTaskRecordList(10, page, ruleType)}
      reloadKey={reloadKey}
      cell={ruleType === TASK_RULE_TYPE.regular ? regularRecord : enterpriseRecord}
    />
  );
}

const styles = StyleSheet.create({
  tabs: {
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
});

import { StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { colors, layout } from '@/base/theme';
import { ListScreen } from '@/components/lists/ListScreen';
import { getUserTaskRecordList, type TaskRecordRow } from '@/services/userTask';
import { Tab } from './parts';
import { RecordRow, regularRecord } from './RecordRow';
import { useReloadingTabs } from './useReloadingTabs';

const [ENTERPRISE, REGULAR] = [1, 2];
const TAB_LOOK = { color: colors.deepBlue, idleColor: '#898989', style: layout.fill };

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
  const ruleType = useReloadingTabs<number>(REGULAR);
  return (
    <ListScreen
      title="任务记录"
      bar={
        <View role="tablist" style={styles.tabs}>
          <Tab label="常规任务" {...TAB_LOOK} {...ruleType.propsOf(REGULAR)} />
          <Tab label="企业任务" {...TAB_LOOK} {...ruleType.propsOf(ENTERPRISE)} />
        </View>
      }
      fetch={(page) => getUserTaskRecordList(10, page, ruleType.value)}
      reloadKey={ruleType.reloadKey}
      cell={ruleType.value === REGULAR ? regularRecord : enterpriseRecord}
    />
  );
}

const styles = StyleSheet.create({
  tabs: {
    ...layout.row,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
});

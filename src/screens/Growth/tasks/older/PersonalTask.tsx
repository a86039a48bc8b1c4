import { StyleSheet } from 'react-native';
import { sameCode } from '@/base/codes';
import { colors } from '@/base/theme';
import { NewbieRuleModal } from '@/components/dialogs/cards/cards';
import { useRules } from '@/components/dialogs/cards/useRules';
import { jump } from '@/components/jump';
import { getNewbieTask, getNewbieTaskLoad, type NewbieTasks } from '@/services/activity';
import { Answered } from '@/shell/Answered';
import { Button } from '@/shell/Button';
import { go } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';
import { exactPercent } from '../progress';
import { OLDER_TASK_TARGETS } from '../targets';
import { useActivationCode } from '../useActivationCode';
import { useFreshTasks } from '../useFreshTasks';
import { CardTitle, ProgressPage, TaskLine } from './ProgressPage';

const BLUE = { color: colors.deepBlue };
const GREY = { color: '#F6F6F6', titleStyle: { color: colors.secondary } };

const PRIZE = { claimed: 1, waiting: 2 };

function RewardButton({ isPrize, prizeSize }: NewbieTasks) {
  if (!Number(isPrize)) return <Button title="领取奖励" {...GREY} style={styles.reward} />;
  const open = () => go.open('ActivityReward', { prizeSize: Number(prizeSize) });
  return (
    <Button
      title={sameCode(isPrize, PRIZE.claimed) ? '已领取奖励' : '待领取奖励'}
      {...BLUE}
      style={styles.reward}
      onPress={sameCode(isPrize, PRIZE.waiting) ? open : undefined}
    />
  );
}

/** The tasks of a new user. */
export default function PersonalTask() {
  useFreshTasks();
  const tasks = useAnswer(getNewbieTask, { reloadOn: ['ChangeReload'], keepOnError: true });
  const rules = useRules('newbieTasks', NewbieRuleModal);
  const counts = useAnswer(getNewbieTaskLoad, { reloadOn: ['ChangeReload'], keepOnError: true });
  const activation = useActivationCode({ onAdopted: () => go.replace('MyMission') });
  const percent = exactPercent(counts.value?.completedTask, counts.value?.totalTask);
  return (
    <ProgressPage
      percent={percent}
      filled={percent}
      summary="完成全部任务即可获得新手任务奖励"
      onRules={rules.show}
      onAdopt={activation.ask}
      onRecords={() => go.open('PersonTaskRecord')}
      dialogs={
        <>
          {rules.dialog}
          {activation.dialog}
        </>
      }
    >
      <CardTitle title="新手任务" />
      <Answered answer={tasks}>
        {(value) => (
          <>
            {value.activGoodsList?.map((task) => (
              <TaskLine key={task.taskName} task={task}>
                <Button
                  size="small"
                  {...(Number(task.isComplete) ? { title: '已完成', ...GREY } : { title: '去完成', ...BLUE })}
                  onPress={() => jump(OLDER_TASK_TARGETS[task.skipUrl])}
                />
              </TaskLine>
            ))}
            <RewardButton {...value} />
          </>
        )}
      </Answered>
    </ProgressPage>
  );
}

const styles = StyleSheet.create({ reward: { alignSelf: 'center', width: 136, marginVertical: 24 } });

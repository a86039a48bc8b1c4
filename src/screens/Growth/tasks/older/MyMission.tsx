import { useEffect, useEffectEvent, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { UserDefaults } from '@/base/storage';
import { colors, layout, px2dp } from '@/base/theme';
import { GuideModal, RuleModal } from '@/components/dialogs/cards/cards';
import { useRules } from '@/components/dialogs/cards/useRules';
import { jump } from '@/components/jump';
import { track } from '@/platform/analytics';
import { getUserTaskInHand, TASK_STATUS, type TaskInHand } from '@/services/userTask';
import { Answered } from '@/shell/Answered';
import { Button } from '@/shell/Button';
import { spinner } from '@/shell/feedback';
import { go } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { tracked } from '@/shell/tracked';
import { useAnswer } from '@/shell/useAnswer';
import { usePresence } from '@/shell/usePresence';
import { AssistantNotice, OrangeButton } from '../parts';
import { exactPercent, wholePercent } from '../progress';
import { OLDER_TASK_TARGETS } from '../targets';
import { useActivationCode } from '../useActivationCode';
import { useFreshTasks } from '../useFreshTasks';
import { CARD_TOP, CardTitle, ProgressPage, TaskLine } from './ProgressPage';

const isAssisted = ({ taskStatus }: TaskInHand) => sameCode(taskStatus, TASK_STATUS.assisted);

function Tasks({ group }: { group: TaskInHand }) {
  if (!group.taskUserList?.length) {
    return (
      <View style={[layout.fill, layout.centred]}>
        <Image source={images.base.mandate} style={styles.empty} />
        <Text style={styles.note}>暂无任务</Text>
      </View>
    );
  }
  if (isAssisted(group)) {
    return (
      <>
        <CardTitle title={group.privateName} />
        <AssistantNotice />
      </>
    );
  }
  // The server has no assistant for this screen, so the spinner is all there is.
  const assist = tracked('mycenter_task_AIcomplete', () => spinner(Promise.resolve()));
  return (
    <>
      <CardTitle title={group.privateName}>
        <OrangeButton title="AI辅助完成" style={styles.assist} onPress={assist} />
      </CardTitle>
      {group.taskUserList.map((task) => (
        <TaskLine key={task.taskName} task={task} reward={`¥${task.awardMin ?? 0}~${task.awardMax ?? 0}`}>
          {sameCode(task.skipUrl, -1) ? (
            <Text style={styles.note}>活动暂未开始</Text>
          ) : (
            <Button
              title="去完成"
              size="small"
              color={colors.deepBlue}
              onPress={tracked('mycenter_task_complete', () => jump(OLDER_TASK_TARGETS[task.skipUrl]))}
            />
          )}
        </TaskLine>
      ))}
    </>
  );
}

/** The one task group that pays cash. */
export default function MyMission() {
  useFreshTasks();
  const rules = useRules('tasks', RuleModal, ['ChangeReload']);
  const group = useAnswer(getUserTaskInHand, { reloadOn: ['ChangeReload'], keepOnError: true });
  const activation = useActivationCode({ onSubmit: () => track('mycenter_task_receive_submit') });

  const guide = useRef<Dialog<[top: number]>>(null);
  const { isFocused } = usePresence();
  const showGuideOnce = useEffectEvent(async () => {
    if (!(await UserDefaults.objectForKey('guid')) && isFocused()) guide.current?.show(CARD_TOP);
  });
  useEffect(() => {
    if (group.value?.taskUserList?.length && !isAssisted(group.value)) void showGuideOnce();
  }, [group.value]);

  const obtained = group.value?.obtainMoney ?? 0;
  const total = group.value?.totalMoney ?? 0;
  return (
    <ProgressPage
      percent={exactPercent(obtained, total)}
      filled={wholePercent(Math.floor(Number(obtained)), total)}
      summary={`已获得${obtained}元，全部完成可获得${total}元`}
      onRules={tracked('mycenter_task_rule', rules.show)}
      onAdopt={tracked('mycenter_task_receive', activation.ask)}
      onRecords={tracked('mycenter_task_record', () => go.open('TaskRecord'))}
      dialogs={
        <>
          {rules.dialog}
          {activation.dialog}
          <GuideModal ref={guide} />
        </>
      }
    >
      <Answered answer={group}>{(value) => <Tasks group={value} />}</Answered>
    </ProgressPage>
  );
}

const styles = StyleSheet.create({
  empty: { width: 160, height: 160, marginBottom: 10 },
  note: { fontSize: 13, color: colors.secondary },
  // The guide draws its copy of the button at this size.
  assist: { width: px2dp(84), height: px2dp(28), paddingHorizontal: 0 },
});

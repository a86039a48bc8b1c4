import { useRef } from 'react';
import { ImageBackground, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { emit } from '@/base/events';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { ProgressModal, RuleModal, SuccessModal } from '@/components/dialogs/cards/cards';
import { useRules } from '@/components/dialogs/cards/useRules';
import { IconButton } from '@/components/IconButton';
import { ServiceList } from '@/components/lists/ServiceList';
import { MedalFloatIaImage } from '@/components/MedalFloatIaImage';
import { PicturePage } from '@/components/PicturePage';
import { getAppListPage, getAutoComplete, TASK_STATUS, type TaskGroup } from '@/services/userTask';
import { Button } from '@/shell/Button';
import { go, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { useFilter } from '@/shell/useFilter';
import { useOnLeave } from '@/shell/useOnLeave';
import { useSubmit } from '@/shell/useSubmit';
import { GroupCard } from './GroupCard';
import { TaskTabs } from './TaskTabs';
import { useActivationCode } from './useActivationCode';
import { useFreshTasks } from './useFreshTasks';

const TABS = [
  { label: '可使用任务', value: TASK_STATUS.open },
  { label: '已完成任务', value: TASK_STATUS.completed },
];

/** The task centre. */
export default function NewMyMission() {
  useOnLeave(useParams<'NewMyMission'>().callBack);
  useFreshTasks();
  const [status, setStatus, reloadKey] = useFilter(TASK_STATUS.open);
  const rules = useRules('tasks', RuleModal);
  const activation = useActivationCode();
  const progress = useRef<Dialog>(null);
  const success = useRef<Dialog<[reward?: Code]>>(null);
  const submit = useSubmit();

  const assist = ({ taskGroupId }: TaskGroup) =>
    submit(() => getAutoComplete(taskGroupId), {
      spinner: true,
      refused: '辅助失败',
      onSuccess: () => emit('ChangeReload'),
      onSuccessIfMounted: () => progress.current?.show(),
      onUnknownOutcome: () => emit('ChangeReload'),
    });

  return (
    <PicturePage
      picture={images.newmine.img_task_bg}
      height={HEADER_BOTTOM}
      center={
        <TaskTabs
          tabs={TABS}
          value={status}
          onChoose={setStatus}
          color={colors.white}
          idleColor="rgba(255,255,255,0.75)"
          style={styles.tabs}
        />
      }
      right={
        <IconButton
          icon={images.newmine.icon_task_record}
          label="任务记录"
          onPress={() => go.open('NewTaskRecord')}
        />
      }
      footer={
        <>
          <MedalFloatIaImage page="MyMission" />
          {rules.dialog}
          {activation.dialog}
          <ProgressModal ref={progress} successProgress={() => success.current?.show('1')} />
          <SuccessModal ref={success} />
        </>
      }
    >
      <View style={styles.header}>
        <View style={layout.row}>
          <ImageBackground source={images.newmine.img_task_slogn} style={styles.slogan}>
            <Text style={styles.sloganText}>做任务 得奖励</Text>
          </ImageBackground>
          <IconButton icon={images.newmine.icon_rule} label="任务规则" size={18} onPress={rules.show} />
        </View>
        <Button
          title="领取任务"
          color={colors.white}
          style={styles.adopt}
          titleStyle={styles.adoptTitle}
          onPress={activation.ask}
        />
      </View>
      <ServiceList
        type="mission"
        fetch={(page) => getAppListPage(10, page, status)}
        reloadKey={reloadKey}
        reloadOn={['ChangeReload']}
        cell={(group) => (
          <GroupCard
            group={group}
            grey={status === TASK_STATUS.completed}
            onAssist={() => void assist(group)}
          />
        )}
        style={styles.list}
      />
    </PicturePage>
  );
}

const HEADER_HEIGHT = 132;
const HEADER_BOTTOM = Theme.statusBarHeight + 44 + HEADER_HEIGHT;

const styles = StyleSheet.create({
  tabs: { width: 208 },
  header: { height: HEADER_HEIGHT, paddingTop: 12, paddingLeft: px2dp(18) },
  slogan: { width: px2dp(164), height: px2dp(41) },
  sloganText: { ...Theme.Semibold, fontSize: px2dp(25), lineHeight: px2dp(32), color: colors.white },
  adopt: { width: 104, height: 34, marginTop: 10 },
  adoptTitle: { ...Theme.Semibold, color: '#F06B3A' },
  list: { marginTop: 6, backgroundColor: colors.ground },
});

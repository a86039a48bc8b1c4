import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { emit } from '@/base/events';
import { colors, layout } from '@/base/theme';
import { BottomBar } from '@/components/forms/BottomBar';
import { postGetpublishedNum } from '@/services/user';
import { Button } from '@/shell/Button';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import type { RouteName } from '@/shell/routes';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { errorOf, useAnswer } from '@/shell/useAnswer';
import { useReloadOnReturn } from '@/shell/useOnFocus';
import { QuotaModal } from './dialogs';

export const openTasks = () => go.open('NewMyMission', {});

const reloadLists = () => emit('NOTE');

/** An article may have been stored even if the answer got lost. */
export const RELOAD_LISTS = { onSuccess: reloadLists, onUnknownOutcome: reloadLists };

/**
 * The submit options for sending something to review. Success closes these screens: the form and the editor below
 * it, to which the user may have gone back meanwhile.
 */
export const forReview = (...screens: RouteName[]) => ({
  spinner: true,
  done: '发布成功，等待审核',
  ...RELOAD_LISTS,
  onSuccess: () => {
    reloadLists();
    go.leave(screens);
  },
});

/** The one-click publishing quota; `onTasks` is the dialog's "去做任务". Render `dialog` last. */
export function usePublishQuota(onTasks: () => void) {
  const modal = useRef<Dialog>(null);
  const quota = useAnswer(postGetpublishedNum, { keepOnError: true });
  const { value, reload } = quota;
  // Tasks raise it while the form waits below them.
  useReloadOnReturn(reload);
  const used = Number(value?.usedCount ?? 0);
  const total = Number(value?.totalCount ?? 0);

  /** Whether so many articles may be published; if not, says why. */
  const allows = (count: number) => {
    if (!value) {
      toast(errorOf(quota) ?? '加载中');
      void reload();
    } else if (total - used < count) modal.current?.show();
    return total - used >= count;
  };
  return {
    allows,
    label: `一键发布(${used}/${total})`,
    dialog: <QuotaModal ref={modal} onTasks={onTasks} />,
  };
}

interface BarProps {
  label: string;
  onPublish: () => void;
  onPreview?: () => void;
  /** Below the buttons. */
  children?: ReactNode;
}

export const PublishBar = ({ label, onPublish, onPreview, children }: BarProps) => (
  <BottomBar>
    <View style={layout.fill}>
      <View style={styles.buttons}>
        {onPreview && (
          <Button title="预览" size="large" variant="muted" style={layout.fill} onPress={onPreview} />
        )}
        <Button title={label} size="large" style={styles.publish} onPress={onPublish} />
      </View>
      {children}
    </View>
  </BottomBar>
);

export const TasksLink = () => (
  <View style={styles.tasks}>
    <Text style={styles.hint}>完成任务可获得更多次数，</Text>
    <Touch role="link" hitSlop={10} onPress={openTasks}>
      <Text style={[styles.hint, styles.link]}>去做任务</Text>
    </Touch>
  </View>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  publish: { flex: 2 },
  tasks: { ...layout.row, justifyContent: 'center', marginTop: 10 },
  hint: { fontSize: 12, color: colors.secondary },
  link: { color: colors.blue },
});

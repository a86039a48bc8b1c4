/*
 * Shows the daily sign-in with the current streak, the week and the awards, and carries out the
 * sign-in itself. The status and the awards are separate answers, so either can fail while the
 * other stays usable; both are reloaded after a sign-in and when the app comes back to the
 * foreground. A successful sign-in runs in steps: other screens are told, the reward is shown, the
 * streak is raised on the spot, and the reload then brings the server's own state.
 */
import { useEffect, useEffectEvent } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { emit } from '@/base/events';
import { images } from '@/base/images';
import { loginToken } from '@/base/session';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Arrow } from '@/components/Arrow';
import { SignRuleModal } from '@/components/dialogs/cards/cards';
import { useRules } from '@/components/dialogs/cards/useRules';
import { IconButton } from '@/components/IconButton';
import { EmptyList } from '@/components/lists/EmptyList';
import { MedalFloatIaImage } from '@/components/MedalFloatIaImage';
import { PicturePage } from '@/components/PicturePage';
import { RetryRow } from '@/components/RetryRow';
import { useReward } from '@/components/rewards/rewards';
import { TASK } from '@/components/rewards/taskTypes';
import { getAddSignIn, getSignIn, getSignInAwardList } from '@/services/signIn';
import { Answered } from '@/shell/Answered';
import { Button } from '@/shell/Button';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { errorOf, useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';
import { AwardCard } from './AwardCard';
import { Week } from './Week';

export default function Signin() {
  // A failed reload keeps the last status, so the streak and the week stay visible beside the
  // retry row.
  const state = useAnswer(getSignIn, { keepOnError: true });
  const awards = useAnswer(getSignInAwardList, { fallback: [], keepOnError: true });
  const rules = useRules('signIn', SignRuleModal);
  const submit = useSubmit();
  const reward = useReward();
  const error = errorOf(state);
  // Zero until the first status arrives. The same number is handed to the calendar page, which
  // does not load it again.
  const signInCount = state.value?.signInCount ?? 0;

  const reload = () => {
    void state.reload();
    void awards.reload();
  };
  // An app that stays open overnight would go on showing yesterday's "已签到".
  const reloadOnReturn = useEffectEvent(() => {
    // The listener also fires when nobody is logged in, and then there is no sign-in state to ask
    // for.
    if (loginToken()) reload();
  });
  // Subscribes once for the life of the screen. `reloadOnReturn` is an effect event, so it runs
  // with the values of the latest render and need not be a dependency. Without `remove`, a closed
  // screen would go on reloading.
  useEffect(() => {
    const listener = AppState.addEventListener('change', (now) => now === 'active' && reloadOnReturn());
    return () => listener.remove();
  }, []);
  const signIn = () =>
    submit(getAddSignIn, {
      done: '签到成功',
      // Sent even if the user has left the page meanwhile, since other screens need to hear of the
      // sign-in; the steps below touch this screen and run only while it is mounted.
      onSuccess: () => emit('ChangeReload'),
      // The answer is the new streak. With 4 on screen and an answer of 5, the header shows 5 at
      // once; a null answer leaves the 4 until the reload is in. Only the count is updated here,
      // so the button changes to 已签到 when the reload brings `isSignIn` 1. If the outcome is
      // unknown, the reload alone finds out whether the sign-in counted.
      onSuccessIfMounted: (streak) => {
        reward({ task: TASK.signIn });
        state.update((before) => ({ ...before, signInCount: streak ?? before.signInCount }));
        reload();
      },
      onUnknownOutcome: reload,
    });

  // Without a status the active button is shown, because a missing `isSignIn` does not equal 1;
  // the 已签到 button has no handler and does nothing. An award's key joins streak and object, as the
  // same object may be given for two different streaks. `isHave` goes through `Number` because the
  // string '0' is truthy and would otherwise stamp the card as received.
  return (
    <PicturePage
      scrolls
      title="每日签到"
      picture={images.growth.sign_in_header}
      height={Theme.statusBarHeight + 178}
      footer={
        <>
          <MedalFloatIaImage page="Signin" />
          {rules.dialog}
        </>
      }
    >
      <View style={styles.header}>
        <Text style={styles.white}>已连续签到</Text>
        <Text style={styles.streak}>{signInCount}</Text>
        <Text style={styles.white}>天</Text>
        <View>
          <IconButton icon={images.my.icon_guize} label="签到规则" size={18} onPress={rules.show} />
        </View>
        <View style={layout.fill} />
        <IconButton
          icon={images.growth.sign_in_records}
          size={30}
          label="签到记录"
          onPress={() => go.open('MyCalendar', { signInCount })}
        />
      </View>
      <View style={styles.card}>
        <View style={styles.week}>
          <Week days={state.value?.timeList} />
          {error !== undefined && <RetryRow message={error} style={styles.error} onRetry={state.reload} />}
        </View>
        {sameCode(state.value?.isSignIn, 1) ? (
          <Button title="已签到" size="large" variant="muted" style={styles.button} />
        ) : (
          <Button
            title="立即签到"
            size="large"
            busy={submit.busy}
            style={styles.button}
            onPress={() => void signIn()}
          />
        )}
      </View>
      <View style={styles.heading}>
        <Text style={styles.title}>签到奖励</Text>
        {!!awards.value?.length && (
          <Touch hitSlop={12} onPress={() => go.open('SignCourse', { type: '1', title: '已领取奖励' })}>
            <Text style={styles.link}>领取记录</Text>
          </Touch>
        )}
        <Arrow />
      </View>
      <Answered answer={awards}>
        {(list) =>
          list.length ? (
            list.map((award) => (
              <AwardCard
                key={`${award.signInCount} ${award.objId}`}
                showCount
                award={award}
                received={!!Number(award.isHave)}
              />
            ))
          ) : (
            <EmptyList text="暂无签到奖励～" />
          )
        }
      </Answered>
    </PicturePage>
  );
}

/**
 * `week` reserves 52, the height of a `Week` row: icon 28, gap 8 and label 16. `Week` draws
 * nothing before the status arrives, so without this the button would jump down when it does. In
 * `heading`, `title` takes the free width and pushes the link and arrow to the right edge.
 */
const styles = StyleSheet.create({
  header: { ...layout.row, height: 52, marginTop: 22, paddingLeft: px2dp(18), paddingRight: 4 },
  white: { ...Theme.Medium, fontSize: 15, color: colors.white },
  streak: {
    ...Theme.Semibold,
    minWidth: 34,
    marginHorizontal: 6,
    paddingHorizontal: 6,
    borderRadius: 8,
    fontSize: 26,
    lineHeight: 38,
    textAlign: 'center',
    color: colors.deepBlue,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  card: {
    marginTop: 8,
    marginHorizontal: px2dp(15),
    paddingHorizontal: 8,
    paddingVertical: 20,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  error: { marginVertical: 10 },
  week: { minHeight: 52 },
  button: { marginTop: 18, marginHorizontal: px2dp(40) },
  heading: { ...layout.row, marginTop: 20, marginBottom: 4, marginHorizontal: px2dp(15) },
  title: { ...Theme.Semibold, flex: 1, fontSize: 16, color: colors.title },
  link: { fontSize: 13, color: colors.secondary },
});

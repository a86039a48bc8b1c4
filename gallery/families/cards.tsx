/*
 * Samples of the app's modals, each wrapped by opened together with its props and, for many,
 * further values such as the HTML text or a score. Callbacks go to toastCall. TaskModal gets a
 * wrapper of its own, because its unlocked state has to change over time.
 */
import { type ComponentProps, useEffect, useState } from 'react';
import {
  GuideModal,
  MedalRuleModal,
  PackageModal,
  ProgressModal,
  RuleModal,
  SecurityModal,
  ShareRuleModal,
  SignRuleModal,
  SuccessModal,
  TaskModal,
  WrittenWordsModal,
} from '@/components';
import { opened, toastCall } from '../opened';

/**
 * Nine numbered rules, 第1条 to 第9条, make a text long enough to try out scrolling.
 */
const html = Array.from(
  { length: 9 },
  (_, index) => `<h4>第${index + 1}条</h4><p>每天完成安全学习任务，即可领取相应奖励。</p>`,
).join('');

/** Unlocks after three seconds, as if the audio had ended. */
function HeardTaskModal(props: ComponentProps<typeof TaskModal>) {
  const [unlocked, setUnlocked] = useState(false);
  useEffect(() => {
    // The cleanup clears the timer, so a modal unmounted within the three seconds sets no state
    // afterwards.
    const timer = setTimeout(() => setUnlocked(true), 3000);
    return () => clearTimeout(timer);
  }, []);
  // These two props follow the spread, so they win over the same names in props.
  return <TaskModal {...props} unlocked={unlocked} quiteBtn={toastCall('quiteBtn')} />;
}

/**
 * Shared by both SecurityModal samples.
 */
const quiz = { dismissBtn: toastCall('dismissBtn'), againBtn: toastCall('againBtn') };

export const cards = {
  RuleModal: opened(RuleModal, {}, html),
  ShareRuleModal: opened(ShareRuleModal, {}, html),
  SignRuleModal: opened(SignRuleModal, {}, '<p>连续签到七天，可领取一节安全课程。</p>'),
  MedalRuleModal: opened(MedalRuleModal, {}, html),
  WrittenWordsModal: opened(WrittenWordsModal, {}),
  PackageModal: opened(PackageModal, { onPress: toastCall('onPress') }),
  TaskModal: opened(HeardTaskModal, {}, html),
  GuideModal: opened(GuideModal, {}, 180),
  ProgressModal: opened(ProgressModal, { successProgress: toastCall('successProgress') }),
  SuccessModal: opened(SuccessModal, {}, '1'),
  SecurityModal: opened(
    SecurityModal,
    quiz,
    80,
    '答得不错，再复习一下用电安全就更好了。插座不要超负荷使用，湿手不要触碰开关，出门前记得关闭电器的电源。',
  ),
  文章答题: opened(SecurityModal, { type: '文章答题' as const, ...quiz }, 0),
};

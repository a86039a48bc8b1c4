/*
 * Gathers samples for medals, subsidies, loading and empty states, and the simulated sharing,
 * payment and login apps. The medal dialogs draw on one generated list, and the worn medal in it
 * also feeds the poster and the reward popup. Most dialogs go through opened. Small wrapper
 * components cover the cases that need something first, such as a user record, an emitted event or
 * a header above the cover.
 */
import { useEffect } from 'react';
import { Pressable, View } from 'react-native';
import { emit } from '@/base/events';
import { layout } from '@/base/theme';
import {
  BottomGaryView,
  Empty,
  EmptyView,
  LineView,
  Loading,
  Loading1,
  MedalFloatIaImage,
  MissModal,
  NavBar,
  ObtainMedalModal,
  OtherMedalModal,
  ShareMedalModal,
  ViewMedalModal,
} from '@/components';
import { useReward } from '@/components/rewards/rewards';
import { wechat } from '@/platform/wechat';
import { weibo } from '@/platform/weibo';
import type { Medal } from '@/services/userMedal';
import { Text } from '@/shell/Text';
import { updateUserInfo } from '@/shell/user';
import { opened, toastCall } from '../opened';

/**
 * Builds three medals that cover the different states. '学习标兵 20' becomes level 1: owned, worn and
 * complete at min(20, 32) = 20. '学习大师 50' becomes level 2: not owned, with progress of min(50, 32)
 * = 32 out of 50.
 */
const medals = (['学习新星 5', '学习标兵 20', '学习大师 50'] as const).map((one, level): Medal => {
  // Splits at the space, so a medal name must not contain one. The defaults only satisfy the type
  // checker, as each entry has both parts.
  const [medalName = '', count = ''] = one.split(' ');
  return {
    medalConfigId: level,
    medalCategory: 1,
    medalUrl: `/media/medal/1-${level + 1}.png`,
    medalName,
    medalDesc: `累计看完${count}门课程`,
    medalDesc2: '每学一课，多一分平安',
    isHave: level < 2 ? 1 : 0,
    isWear: level === 1 ? 1 : 0,
    finishCnt: Math.min(Number(count), 32),
    obtainConditionsCnt: Number(count),
  };
});
/**
 * Skips the first medal and takes the second, the one with isWear set to 1.
 */
const [, worn] = medals;

/**
 * Values come as both strings and numbers, so the dialog is tried with each form.
 */
const subsidies = [
  { subsidyType: 1, subsidyValue: '12.5', discountDesc: '购买安全课程时可直接抵扣' },
  { subsidyType: 2, subsidyValue: 8.5, discountDesc: '购买任意套餐时可享折扣' },
  { subsidyType: 1, subsidyValue: 10, discountDesc: '满50 Quoricoin可用' },
  { subsidyType: 1, subsidyValue: 2, discountDesc: '新人专享' },
];

/**
 * Created once at module level. Calling opened inside SignedInPoster would make a new component
 * type on each render, and React would remount the dialog each time.
 */
const Poster = opened(ShareMedalModal, {}, worn!);

function SignedInPoster() {
  useEffect(() => {
    // The cast lets four fields stand in for a whole user record.
    updateUserInfo({ token: 't', userId: '1', nickname: '林小安', headUrl: '/media/avatar/1.jpg' } as never);
  }, []);
  return <Poster />;
}

const CoverBelowHeader = () => (
  <View style={layout.fill}>
    <NavBar title="资产明细" />
    <Loading1 visible />
  </View>
);

function TaskBar() {
  // React runs a child's effects before its parent's, so a listener that BottomGaryView adds in
  // its own mount effect is in place before this event is sent.
  useEffect(() => emit('BottomGaryView', { task: 1 }), []);
  return <BottomGaryView />;
}

/** The reward popup that follows an action. */
function Earned() {
  // Only requests the popup; the Rewards element in the gallery's Root sits outside this sample.
  const reward = useReward();
  return (
    <View style={layout.fill}>
      <Pressable role="button" style={[layout.fill, layout.centred]} onPress={() => reward({ medal: worn })}>
        <Text>收藏</Text>
      </Pressable>
    </View>
  );
}

const page = {
  title: '灭火器的正确使用方法',
  description: '提、拔、握、压：四步扑灭初起火灾，三分钟就能学会。',
  thumbImageUrl: '/media/cover/extinguisher.jpg',
  webpageUrl: 'https://example.com/course/101',
};
const payment = {
  partnerId: '1',
  prepayId: 'wx2612',
  nonceStr: '',
  timeStamp: '',
  package: 'Sign=WXPay',
  sign: '',
};

/** The simulated third-party apps; each toasts its result. */
const OtherApps = () => (
  <View style={[layout.fill, layout.centred, { gap: 40 }]}>
    {Object.entries({
      // The keys serve as button labels and as toast names. The toast appears once the promise
      // resolves and shows the resolved value.
      分享到微信: () => wechat.sharePage({ ...page, scene: 0 }),
      分享到微博: () => weibo.share(page),
      微信支付: () => wechat.pay(payment),
      微信登录: () => wechat.authorise(),
    }).map(([label, visit]) => (
      <Pressable key={label} role="button" onPress={() => void visit().then(toastCall(label))}>
        <Text>{label}</Text>
      </Pressable>
    ))}
  </View>
);

/**
 * The MissModal samples vary the last argument: four subsidies, one, or none at all. The 'people'
 * sample passes a single medal, so the viewer is also seen without neighbours to move to.
 */
export const rewards = {
  其他公司的应用: OtherApps,
  一次操作之后: Earned,
  ViewMedalModal: opened(
    ViewMedalModal,
    { wearBtn: toastCall('wearBtn'), openShare: toastCall('openShare'), obtainBtn: toastCall('obtainBtn') },
    medals,
    0,
  ),
  他人的勋章: opened(ViewMedalModal, { type: 'people' as const }, medals.slice(0, 1), 0),
  OtherMedalModal: opened(OtherMedalModal, {}, worn),
  ObtainMedalModal: opened(
    ObtainMedalModal,
    { shareBtn: toastCall('shareBtn') },
    worn!.medalUrl,
    worn!.medalName,
    worn!.medalDesc2,
  ),
  ShareMedalModal: SignedInPoster,
  MissModal: opened(MissModal, {}, '评论课程', 1, subsidies),
  一份补贴: opened(MissModal, {}, '评论课程', 1, subsidies.slice(0, 1)),
  补贴已达上限: opened(MissModal, {}, '评论课程', '2'),
  补贴已发完: opened(MissModal, {}, '收藏套餐', 3),
  Loading: () => <Loading visible />,
  Loading1: CoverBelowHeader,
  Empty: () => <Empty message="该课程已下架" />,
  EmptyView,
  LineView: () => <LineView handChangeIndex={toastCall('handChangeIndex')} />,
  BottomGaryView: TaskBar,
  MedalFloatIaImage: () => (
    <View style={layout.fill}>
      <MedalFloatIaImage page="Mine" />
    </View>
  ),
};

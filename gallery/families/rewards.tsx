import { useEffect, useRef } from 'react';
import { View } from 'react-native';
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
} from '../../src/components';
import { emit } from '../../src/base/events';
import { layout } from '../../src/base/theme';
import type { Medal } from '../../src/services/userMedal';
import type { Dialog } from '../../src/shell/Overlay';
import { updateUserInfo } from '../../src/shell/user';
import { opened, told } from '../opened';

const medals = (['学习新星 5', '学习标兵 20', '学习大师 50'] as const).map((one, level): Medal => {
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
const [, worn] = medals;

const subsidies = [
  { subsidyType: 1, subsidyValue: '12.5', discountDesc: '购买安全课程时可直接抵扣' },
  { subsidyType: 2, subsidyValue: 8.5, discountDesc: '购买任意套餐时可享折扣' },
  { subsidyType: 1, subsidyValue: 10, discountDesc: '满50 Quoricoin可用' },
  { subsidyType: 1, subsidyValue: 2, discountDesc: '新人专享' },
];

const Poster = opened(ShareMedalModal, {}, worn!);

function SignedInPoster() {
  useEffect(() => {
    updateUserInfo({ token: 't', userId: '1', nickname: '林小安', headUrl: '/media/avatar/1.jpg' } as never);
  }, []);
  return <Poster />;
}

function Covers() {
  const below = useRef<Dialog>(null);
  useEffect(() => below.current?.show(), []);
  return (
    <View style={layout.fill}>
      <NavBar title="资产明细" />
      <Loading1 ref={below} />
    </View>
  );
}

function Cover() {
  const cover = useRef<Dialog>(null);
  useEffect(() => cover.current?.show(), []);
  return <Loading ref={cover} />;
}

function TaskBar() {
  useEffect(() => emit('BottomGaryView', { task: 1 }), []);
  return <BottomGaryView />;
}

export const rewards = {
  ViewMedalModal: opened(
    ViewMedalModal,
    { wearBtn: told('wearBtn'), openShare: told('openShare'), obtainBtn: told('obtainBtn') },
    medals,
    0,
  ),
  他人的勋章: opened(ViewMedalModal, { type: 'people' as const }, medals.slice(0, 1), 0),
  OtherMedalModal: opened(OtherMedalModal, {}, worn),
  ObtainMedalModal: opened(
    ObtainMedalModal,
    { shareBtn: told('shareBtn') },
    worn!.medalUrl,
    worn!.medalName,
    worn!.medalDesc2,
  ),
  ShareMedalModal: SignedInPoster,
  MissModal: opened(MissModal, {}, '评论课程', 1, subsidies),
  补贴已达上限: opened(MissModal, {}, '评论课程', '2'),
  补贴已发完: opened(MissModal, {}, '收藏套餐', 3),
  Loading: Cover,
  Loading1: Covers,
  Empty: () => <Empty message="该课程已下架" />,
  EmptyView,
  LineView: () => <LineView handChangeIndex={told('handChangeIndex')} />,
  BottomGaryView: TaskBar,
  MedalFloatIaImage: () => (
    <View style={layout.fill}>
      <MedalFloatIaImage page="Mine" />
    </View>
  ),
};

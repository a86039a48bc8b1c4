/*
 * Describes the entries of the personal centre as data and gives them one way to be opened. The
 * grids render the entry lists and hand a tapped entry to `openEntry`, which reports the tap,
 * checks access and then jumps. The cards carry their own `open` functions, which end in the same
 * call.
 */
import type { ImageSourcePropType } from 'react-native';
import { images } from '@/base/images';
import { earningRoute, type Jump, jump } from '@/components/jump';
import { track } from '@/platform/analytics';
import { passes } from '@/shell/access';

/**
 * Kept apart from `MineEntry` so that a caller without a name or icon, such as a card or the
 * history link, can pass a bare destination to `openEntry`.
 */
interface Destination {
  to: Jump;
  /** The analytics event of a tap. */
  event?: string;
  /** Visitors must get an account first. */
  membersOnly?: boolean;
}

export interface MineEntry extends Destination {
  name: string;
  icon: ImageSourcePropType;
  tag?: string;
}

const { mine, newmine } = images;

/** Only for organisations that may purchase. */
export const ORDER_MANAGEMENT: MineEntry = {
  name: '订单管理',
  icon: newmine.icon_om,
  to: { route: 'OrderManagement' },
};

/**
 * The array order is the order on screen. A name is also the React key and the key for its badge,
 * so it must be unique within a grid, and renaming 我的订单 here without changing `Mine` would lose
 * its count.
 */
export const SERVICES: MineEntry[] = [
  { name: '我的订单', icon: newmine.icon_mybill, to: { route: 'MyOrder' } },
  { name: '我的课程', icon: newmine.icon_mycourse, to: { route: 'PurchasedCourses' } },
  { name: '活动中心', icon: newmine.icon_activity, to: { route: 'ActivityCenter' }, tag: '热门' },
  { name: '我的钱包', icon: newmine.icon_mywallet, to: { route: 'NewBalance' } },
  { name: '我的收藏', icon: newmine.icon_myollect, to: { route: 'Collection' } },
  { name: '我的好友', icon: newmine.icon_myfriends, to: { route: 'MyFriends' } },
  {
    name: '我的笔记',
    icon: newmine.icon_mynotes,
    to: { route: 'MyNote', params: { goodsId: '', goodsType: '' } },
    membersOnly: true,
  },
  { name: '补贴福利', icon: newmine.icon_welfare, to: { route: 'MyCoupon' } },
];

export const HELP: MineEntry[] = [
  { name: '消息中心', icon: mine.icon_message, to: { route: 'MessageCenter' } },
  { name: '关于我们', icon: mine.icon_about, to: { route: 'About' }, event: 'mycenter_about_us' },
  { name: '意见反馈', icon: mine.icon_tickling, to: { route: 'Opinion' }, event: 'mycenter_feedback' },
  { name: '我的客服', icon: mine.icon_service, to: { route: 'MyCustomer' } },
  { name: '青少年模式', icon: mine.mine_teenagers_icon, to: { route: 'Teenagers' }, membersOnly: true },
  { name: '设置', icon: mine.icon_putup, to: { route: 'Setting' }, event: 'mycenter_tool' },
];

/** The event is sent even when the tap only leads to the login. */
export function openEntry({ to, event, membersOnly }: Destination) {
  if (event) track(event);
  // A refused check opens the login by itself, so nothing more is done here: a visitor who taps 设置
  // lands on `Login`, and user level '6' on 我的笔记 lands on `TypeLogin`.
  if (passes(membersOnly ? 'member' : 'signedIn')) jump(to);
}

export const CARDS = [
  {
    title: '分享赚钱',
    subtitle: '邀请好友赚现金',
    picture: images.my.icon_makemoney,
    // The route is worked out at each tap because this list is built once, when the module loads,
    // while the user can change later.
    open: () => openEntry({ to: { route: earningRoute() } }),
  },
  {
    title: '我的任务',
    subtitle: '做任务得奖励',
    picture: images.my.icon_mytask,
    open: () => openEntry({ to: { route: 'NewMyMission' }, event: 'mycenter_task' }),
  },
];

import { DAY, HOUR, parseTime } from '../core/time';
import type { Comment } from './comments';
import { type Information, POST_TYPE } from './information';
import type { ItemRef } from './items';
import { ENTRY_KINDS, FUND_TYPES, type LedgerEntry } from './ledger';
import { LIU, SU, ZHOU } from './people';

/** Each kind of message with its `messageType`, by the tab of the message centre that lists it. */
export const KINDS = {
  interaction: { comment: 6, like: 8, collect: 9, share: 48 },
  money: { payment: 25, withdrawal: 24 },
  activity: { rewardCourse: 14, newTask: 16, activity: 34 },
  watch: { watchPush: 10 },
  system: {
    announcement: 1,
    /** A tap on it opens nothing. */
    info: 2,
    feedback: 11,
    reviewApproved: 3,
    reviewRejected: 4,
    realName: 5,
    courseReceived: 12,
    /** Packages to give away: "my courses" opens with its hint about gifts. */
    giftsBought: 54,
    purchaseOrder: 13,
    wallet: 30,
    invitation: 40,
    order: 41,
    taskCompleted: 45,
    complaint: 47,
    /** To the author of a comment that others complained about; it opens nothing. */
    warning: 57,
    /** Opens the package `objId`. */
    package: 49,
    medal: 55,
  },
};

export type Tab = keyof typeof KINDS;
export type Kind<Of extends Tab = Tab> = Of extends Tab ? keyof (typeof KINDS)[Of] : never;

export interface Message {
  id: string;
  /** The recipient. */
  userId: string;
  kind: Kind;
  /** Milliseconds. The recipient sees the message from then on. */
  time: number;
  isRead: boolean;
  /** Became read when its tab was opened just now. The tab still counts it, so that the user can find it. */
  isNew?: boolean;
  /** Missing when the platform sends it. */
  senderId?: string;
  title: string;
  content: string;
  /** For a message that shows a comment: what that responds to. */
  quote?: string;
  /** The comment, withdrawal order, announcement or package that the message is about. */
  objId?: string;
  /** The content that it shows and opens. */
  item?: ItemRef;
  /** Whole hundredths; negative when spent. */
  amount?: number;
  unit?: 'Quoricoin' | '元';
  reason?: string;
}

/** What a ledger entry tells its owner. An organisation's accounts, and money on hold, tell nobody. */
export function moneyMessage({ ownerId, account, kind, amount, describes, objId, orderNo }: LedgerEntry) {
  if (FUND_TYPES[account] === 'company' || account === 'frozen' || account === 'pending') return undefined;
  const isReturned = kind === 'withdrawalReturned';
  return {
    userId: ownerId,
    kind: kind === 'withdrawal' || isReturned ? 'withdrawal' : 'payment',
    title: ENTRY_KINDS[kind].name,
    content: isReturned ? '提现未成功' : describes,
    reason: isReturned ? describes : undefined,
    amount,
    unit: FUND_TYPES[account] === 'coin' ? 'Quoricoin' : '元',
    objId: objId ?? orderNo,
  } as const;
}

const ANNOUNCEMENTS = [
  {
    id: '901',
    noticeTheme: '冬季消防安全学习月开始了',
    noticeContent: [
      '亲爱的用户：',
      '天气转冷，取暖、用电、用气增多，家庭火灾进入高发期。本月我们邀请一线消防员，围绕电暖器、燃气和电动自行车充电更新了一批课程。',
      '建议您和家人一起做三件事：检查一遍插线板和燃气软管，清空楼道里的杂物，再走一次逃生路线。',
      '学习中遇到任何问题，欢迎通过“个人中心”里的“我的客服”联系我们。',
      'Quorilex 运营团队',
    ].join('\n\n'),
  },
];

type Seed = Omit<Message, 'id' | 'userId' | 'time' | 'isRead'>;
const note = (kind: Kind, title: string, content: string, more?: Partial<Seed>): Seed => ({
  kind,
  title,
  content,
  ...more,
});

const ANNOUNCEMENT = note('announcement', '平台公告', '冬季消防安全学习月开始了，一批新课程已经上线。', {
  objId: '901',
});
const WELCOME = note('info', '欢迎来到 Quorilex', '每天几分钟，学一点用得上的安全知识。');
const ACTIVITY = note('activity', '新活动上线', '拼团、秒杀和满减正在进行，安全课程限时优惠。');

/** Newest first, by recipient. */
// prettier-ignore
const SAMPLES: Record<string, Seed[]> = {
  10001: [
    ANNOUNCEMENT,
    note('like', '赞了你的评论', '第一次知道盖上以后不能马上掀开。以前总想看看灭了没有。', { senderId: '20008', item: { type: '3', id: '3001' } }),
    ACTIVITY,
    note('share', '给你分享了套餐', '平安出行套餐', { senderId: ZHOU, item: { type: '2', id: '5017' } }),
    note('courseReceived', '您收到一份赠课', '周教官讲安全送给您一个套餐，请到“我的课程”查看。'),
    note('share', '分享给你一条评论', '烟往上走，人往低处走，这句话值得写在楼道里。', { senderId: '10003', objId: '210113', quote: '家庭火灾逃生与自救', item: { type: '1', id: '2101' } }),
    note('newTask', '您有新的任务', '完成安全学习任务，即可领取课程补贴。'),
    note('order', '订单提醒', '您的订单状态有更新，请到“我的订单”查看。'),
    note('package', '套餐更新提醒', '《平安之家必修套餐》新增了选修课程，去看看吧。', { objId: '5001' }),
    note('medal', '勋章墙有新进展', '坚持学习和分享，就能点亮更多勋章。'),
    note('taskCompleted', '任务奖励已发放', '您完成的任务和得到的奖励，都记在任务记录里。'),
    note('invitation', '邀请好友一起学', '好友通过您的邀请购买套餐，您就能获得佣金。'),
    note('rewardCourse', '活动奖励已到账', '您获得的课程已放入“我的课程”。'),
    note('realName', '实名认证已通过', '您的身份信息已通过审核。'),
    WELCOME,
  ],
  [ZHOU]: [
    note('collect', '收藏了你的课程', '电动自行车安全骑行', { senderId: '20010', item: { type: '1', id: '2301' } }),
    ANNOUNCEMENT,
    note('reviewApproved', '审核通过', '您发布的课程《高处作业安全》已通过审核。'),
    note('giftsBought', '赠送课程已到账', '您购买的套餐可以赠送给亲友，请到“我的课程”查看。'),
    note('wallet', '收益可以提现了', '您的收益已结算，可在“我的钱包”中查看。'),
    note('warning', '评论处理通知', '您的一条评论因含有推广信息被用户投诉，经核实已删除。请在评论区只交流与安全知识有关的内容。'),
    ACTIVITY,
    WELCOME,
  ],
  10003: [
    note('purchaseOrder', '采购订单提醒', '贵公司的采购订单状态有更新，请及时查看。'),
    ANNOUNCEMENT,
    note('realName', '请完成实名认证', '认证成功后，您可获赠一节免费安全课程。'),
    WELCOME,
  ],
  10004: [
    note('feedback', '反馈通知', '你建议多一些校园安全的动画课，我们已经转给了授课老师，谢谢你！'),
    note('feedback', '反馈通知', '你反馈的课程声音太小的问题已经修复，欢迎继续学习。'),
  ],
};

/** The four newest of each sample account are unread. */
const samples = (now: number) =>
  Object.entries(SAMPLES).flatMap(([userId, seeds]) =>
    seeds.map((seed, i) => ({ ...seed, userId, time: now - (2 + i * 13) * HOUR, isRead: i >= 4 })),
  );

/** What the seeded comments would have sent to the sample accounts. */
const commentMessages = (comments: Comment[], information: Information[]) =>
  comments.flatMap(({ id, toCommentId, objId, commentType, userId: senderId, content, createTime }) => {
    const answered = comments.find((one) => one.id === toCommentId);
    const post = information.find(({ informationId }) => informationId === objId);
    const userId = answered?.userId ?? post?.offerUserId;
    if (!userId || !(userId in SAMPLES) || userId === senderId) return [];
    const time = parseTime(createTime);
    const seed = note('comment', answered ? '回复了你的评论' : '评论了你的作品', content, {
      senderId,
      objId: id,
      quote: answered?.content ?? post?.informationName,
      item: { type: commentType, id: objId },
    });
    return { ...seed, userId, time, isRead: !answered };
  });

/** A few posts that the platform has recommended to the learner and the creator. */
const watchPushes = (information: Information[], now: number) =>
  ['10001', ZHOU].flatMap((userId) =>
    [LIU, SU]
      .flatMap((author) =>
        ['1', '2'].flatMap(
          (type) =>
            information.find((one) => one.offerUserId === author && one.informationType === type) ?? [],
        ),
      )
      .map(({ informationId: id, informationType, informationName, offerUserId: senderId }, i) => ({
        ...note('watchPush', '看点推送', informationName, {
          senderId,
          item: { type: informationType === POST_TYPE.video ? '4' : '3', id },
        }),
        userId,
        time: now - HOUR - Math.floor(i / 2) * DAY,
        isRead: i > 0,
      })),
  );

const ledgerMessages = (ledger: LedgerEntry[], now: number) =>
  ledger.flatMap((entry) => {
    const message = moneyMessage(entry);
    const time = parseTime(entry.createTime);
    return message && message.userId in SAMPLES ? { ...message, time, isRead: now - time > DAY } : [];
  });

export const seedMessages = (
  comments: Comment[],
  information: Information[],
  ledger: LedgerEntry[],
  now: number,
) => ({
  messages: [
    ...samples(now),
    ...ledgerMessages(ledger, now),
    ...commentMessages(comments, information),
    ...watchPushes(information, now),
  ].map((message, i): Message => ({ ...message, id: String(i + 1) })),
  announcements: ANNOUNCEMENTS,
});

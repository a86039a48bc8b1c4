/** In seconds. `from` counts from 8:00 today in China, or from the start of the current period. */
export interface Schedule {
  from: number;
  lasts: number;
  /** The period of a repeating activity. */
  every?: number;
}

/** The question on an activity's page. */
interface Poll {
  question: string;
  /** Each with the votes of people who have no account here. */
  options: [label: string, others: number][];
  /** A questionnaire completes a task and keeps its results to itself. */
  isSurvey?: boolean;
  /** The chosen option, by user id. */
  choices: Record<string, number>;
}

export interface Activity {
  id: string;
  /** 4 group buy, 5 flash sale, 7 full reduction, 8 bargain; other types only have a web page. */
  activTypeId: string;
  activTheme: string;
  activCover: string;
  /** The activity's web page. */
  styleUrl: string;
  labels: string[];
  isHot: '0' | '1';
  time: Schedule;
  takenOff?: boolean;
  /** The ids of participants, and the number of further ones who have no account here. */
  joined: string[];
  others: number;
  shareCount?: number;
  intro: string;
  poll?: Poll;
}

const days = (from: number, lasts: number): Schedule => ({ from: from * 86_400, lasts: lasts * 86_400 });
/** Short enough to watch it start and end. */
const rounds = (from: number): Schedule => ({ from, lasts: 60, every: 180 });

type Row = [
  id: string,
  type: string,
  theme: string,
  cover: string,
  labels: string,
  time: Schedule,
  others: number,
  more?: Partial<Activity>,
];

// prettier-ignore
const ROWS: Row[] = [
  ['1', '1', '安全快问快答：一分钟一场', 'banner/school', '校园 儿童 急救', rounds(0), 3271, { isHot: '1' }],
  ['2', '5', '急救课程整点秒杀', 'banner/firstaid', '急救 火灾', rounds(90), 864],
  ['3', '4', '和邻居一起拼：平安之家套餐', 'banner/home', '家庭 火灾 燃气', days(-2, 6), 1420, { isHot: '1', joined: ['10001'] }],
  ['4', '1', '全民消防演练月', 'banner/escape', '火灾 逃生', days(-9, 30), 12860, { isHot: '1', joined: ['10001', '10002'] }],
  ['5', '8', '喊上朋友来砍价：急救员入门', 'banner/health', '急救', days(-1, 3), 536],
  ['6', '7', '开学季课程满减', 'cover/bus', '校园 交通', days(1, 7), 0],
  ['7', '1', '家庭逃生图征集', 'cover/fireengine', '火灾 家庭', days(3, 14), 0],
  ['8', '1', '暑期防溺水知识竞赛', 'cover/swimming', '溺水 儿童', days(-40, 20), 8415],
  ['9', '5', '安全帽免费领', 'banner/worksite', '施工', days(-5, 20), 77, { takenOff: true }],
  ['10', '1', '反诈故事演讲比赛', 'banner/fraud', '反诈 网络', days(-30, 25), 2093],
  ['11', '4', '班组拼团学：新员工入职安全', 'cover/factory', '企业 机械 施工', days(-3, 12), 318],
  ['12', '1', '我家的应急包打卡', 'cover/earthquake', '地震 台风', days(-1, 21), 1675],
  ['13', '5', '安全生产月限时秒杀：有限空间作业', 'cover/worksite', '有限空间', days(-1, 3), 642],
  ['14', '7', '防灾减灾周课程满减', 'cover/flood', '地震 暴雨', days(-2, 9), 958],
  ['15', '2', '年度好课评选：消防篇', 'banner/extinguisher', '评选', days(-4, 30), 2871, { isHot: '1' }],
  ['16', '3', '家庭安全小调查', 'cover/kitchen', '问卷', days(-3, 30), 604],
];

/** The package that an activity sells, by activity id. */
const SOLD: Record<string, string> = {
  2: '5014',
  3: '5001',
  5: '5013',
  6: '5003',
  9: '5007',
  11: '5006',
  13: '5009',
  14: '5018',
};

/** By activity id; the sales share one text. */
const INTROS: Record<string, string> = {
  1: '每三分钟开一场，每场一分钟。选出你的答案，看看大家怎么选。',
  4: '画一张逃生图，检查灭火器、楼道和手电筒，再关灯走一遍。和家人用十分钟完成一次演练。',
  7: '标出每个房间的两条出路和楼下的集合地点，把你家的逃生图贴在门后。',
  8: '不私自下水，不盲目施救。和孩子一起学会防溺水的“六不”。',
  10: '讲一个你亲历或听过的骗局，让更多人在转账前多想十秒。',
  12: '饮用水、手电、口哨、常用药，每天备齐一样，三周装好一个应急包。',
  15: '哪一门消防课对你帮助最大？每人一票，得票最多的课程将登上首页。',
  16: '只有一道题。你的回答会帮助我们安排下一季的课程，提交后可获得补贴。',
};

// prettier-ignore
const polls = (): Record<string, Poll> => ({
  1: { question: '油锅起火，第一步做什么？', options: [['关火，盖上锅盖', 2890], ['立刻浇水', 96], ['端起锅往外跑', 285]], choices: {} },
  15: { question: '为你喜欢的课程投票', options: [['家庭火灾逃生与自救', 1126], ['灭火器的选择与使用', 843], ['厨房里的火与油', 577], ['高层住宅消防隐患排查', 325]], choices: {} },
  16: { question: '你最担心家里的哪种隐患？', options: [['燃气泄漏', 0], ['电路老化', 0], ['老人跌倒', 0], ['孩子误食', 0]], isSurvey: true, choices: {} },
});

export const seedActivities = () => ({
  activities: ROWS.map(([id, activTypeId, activTheme, cover, labels, time, others, more]): Activity => ({
    id,
    activTypeId,
    activTheme,
    activCover: `/media/${cover}.jpg`,
    styleUrl: SOLD[id]
      ? `/pages/activity/goods.html?activId=${id}&comboId=${SOLD[id]}&activGoodsId=${id}&activTypeId=${activTypeId}`
      : `/pages/activity/event.html?activId=${id}`,
    intro: INTROS[id] ?? '活动期间购买更优惠，名额有限，先到先得。',
    poll: polls()[id],
    labels: labels.split(' '),
    isHot: '0',
    time,
    joined: [],
    others,
    ...more,
  })),
});

/*
 * Defines the course record and seeds the catalogue from compact rows. seedCourses expands each
 * tuple: the media word becomes a file type and decides which URLs exist, the trial cell decides
 * both charge and trial time, and the cover key names pictures, video and audio alike. Dates and
 * counts are derived from the course id, so the rows hold none of them. Quizzes, comments and
 * delisted packages refer to courses by id, so an id has to stay the same.
 */
import { CHEN, HAN, LIU, MA, SU, XU, ZHOU } from './people';
import { audioFor, stableNumber, covers, pastTime, videoFor } from './seeding';
import type { Submission } from './submission';

export interface Course {
  /**
   * Four digits in the seed, of which the first two match the top-level category: 2103 is in
   * category 2112, under 21.
   */
  courseId: string;
  courseName: string;
  describes: string;
  /** A leaf of the course categories. */
  categoryId: string;
  /**
   * Written in the rows as one string with spaces between, so a seeded label can't contain a
   * space.
   */
  labels: string[];
  offerUserId: string;
  picUrlList: string[];
  createTime: string;
  /**
   * Seeded with a number derived from the id, between 900 and 92,000.
   */
  watchCount: number;
  /** 1 video, 2 audio, 3 both. */
  fileType: '1' | '2' | '3';
  /** Empty for an audio course. */
  videoUrl: string;
  /** Missing for a video course. */
  audioUrl?: string;
  /** 1 free, 2 paid. */
  chargeType: '1' | '2';
  /** Seconds of a paid course that anyone may watch; 0 means no trial. */
  tryTime: number;
  /** 0 reposted; else the author's own work. */
  isOriginal?: '0' | '1';
  /** The vote that the course takes part in. */
  activId?: string;
  /** Collects and shares by people who have no account here. */
  otherCollects?: number;
  otherShares?: number;
  /** The upload that `videoUrl` comes from, and a frame of it. */
  videoId?: string;
  /**
   * The seeded courses have neither this nor videoId.
   */
  videoPicUrl?: string;
  /** Missing in the seeded catalogue, which is approved. */
  submission?: Submission;
}

/**
 * The rows name the media in words, and keyof limits them to these three, so a misspelt word fails
 * to compile.
 */
const MEDIA = { video: '1', audio: '2', both: '3' } as const;

/**
 * trial holds two facts in one cell: 'free' is a free course, and a number is a paid one with that
 * many seconds of trial. 0 is therefore paid without a trial, not free.
 */
type Row = [
  id: string,
  name: string,
  category: string,
  by: string,
  cover: string,
  labels: string,
  media: keyof typeof MEDIA,
  trial: 'free' | number,
  describes: string,
];

// prettier-ignore
const ROWS: Row[] = [
  ['2101', '家庭火灾逃生与自救', '2112', LIU, 'escape', '火灾 逃生', 'both', 'free', '从烟雾的走向讲起，教你判断该逃还是该守，并带着家人画出自己的逃生图。'],
  ['2102', '灭火器的选择与使用', '2111', LIU, 'extinguisher', '火灾', 'video', 'free', '干粉、水基、二氧化碳各管什么火？在训练场上把每一种都喷给你看。'],
  ['2103', '高层住宅消防隐患排查', '2112', LIU, 'fireengine', '火灾 逃生', 'video', 15, '跟着消防员走一遍二十八层的楼，学会看防火门、常闭标识和消火栓。'],
  ['2104', '厨房里的火与油', '2111', LIU, 'kitchen', '厨房 火灾', 'video', 'free', '油锅、灶具、烟道是厨房起火的三大来源，逐个拆开讲预防和处置。'],
  ['2105', '家庭安全用电二十讲', '212', MA, 'electricity', '用电', 'both', 10, '一位老电工的家用电课：从插线板的功率，到漏电保护器为什么总跳。'],
  ['2106', '燃气使用与泄漏处置', '212', LIU, 'gas', '燃气', 'video', 'free', '阀门、软管、报警器怎么选怎么查，闻到异味后按什么顺序做。'],
  ['2107', '居家适老化改造入门', '213', SU, 'handrail', '老人', 'video', 10, '从一盏夜灯、一根扶手开始，把家改成老人不容易跌倒的样子。'],
  ['2108', '儿童居家意外预防', '213', HAN, 'toddler', '儿童', 'both', 'free', '坠落、烫伤、误食、窒息，四类意外的家庭检查表，边看边勾。'],
  ['2201', '开学第一课：认识身边的危险', '221', HAN, 'school', '校园 儿童', 'video', 'free', '写给小学生的安全课，听一个小故事，学会一个动作。'],
  ['2202', '校园踩踏的预防与自护', '221', HAN, 'stairs', '校园 逃生', 'video', 'free', '为什么楼梯口最危险？用动画还原人流，再学会自我保护的姿势。'],
  ['2203', '向欺凌说不：学生篇', '222', HAN, 'friends', '欺凌 校园', 'both', 'free', '分清玩笑和欺凌，练习三句有用的话，知道可以去找谁。'],
  ['2204', '向欺凌说不：家长与老师篇', '222', HAN, 'talk', '欺凌 校园', 'both', 15, '怎样发现信号，怎样谈话，怎样保留证据，怎样让孩子重新信任大人。'],
  ['2205', '中学化学实验安全', '223', HAN, 'laboratory', '实验室 化学品', 'video', 10, '覆盖课标里的常见实验，每一个都先做错一次给你看。'],
  ['2206', '学生宿舍消防安全', '221', LIU, 'dormitory', '火灾 用电 校园', 'video', 'free', '热得快、充电宝、蚊香和酒精炉，宿舍起火案例逐一复盘。'],
  ['2301', '电动自行车安全骑行', '231', ZHOU, 'cycling', '骑行 交通', 'video', 'free', '上路前的检查、过路口的位置、头盔的戴法，一节课讲清楚。'],
  ['2302', '看不见的盲区：与大车同行', '231', ZHOU, 'truck', '交通 骑行', 'video', 'free', '内轮差和盲区实景演示，学会站在司机看得见的地方。'],
  ['2303', '儿童乘车与安全座椅', '232', ZHOU, 'bus', '儿童 驾驶', 'video', 'free', '反向还是正向，肩带多紧，气囊要不要关，照着做就能装对。'],
  ['2304', '防御性驾驶基础', '232', ZHOU, 'traffic', '驾驶 交通', 'both', 15, '把别人的错误也算进来：跟车距离、视线、预判和退路。'],
  ['2305', '恶劣天气行车', '232', ZHOU, 'wetroad', '驾驶 暴雨', 'audio', 'free', '雨、雾、冰雪和侧风，上班路上就能听完的十段提醒。'],
  ['2401', '高处作业安全', '2411', ZHOU, 'worksite', '高处 施工', 'both', 10, '临边、洞口、脚手架、吊篮，从挂点选择到坠落后的救援。'],
  ['2402', '低压电工作业安全', '2412', MA, 'switchboard', '用电 机械', 'video', 0, '停电、验电、挂接地线、挂牌设栏，每一步都在真实配电室里做。'],
  ['2403', '有限空间作业与救援', '2413', XU, 'manhole', '有限空间 急救', 'video', 0, '先通风、再检测、后作业。用三起真实事故，讲明白为什么不能下去救。'],
  ['2404', '机械设备上锁挂牌', '242', MA, 'factory', '机械', 'video', 15, '识别所有能量来源，做一套自己车间能用的上锁程序。'],
  ['2405', '叉车与仓库安全', '242', MA, 'forklift', '机械 仓储', 'video', 15, '人车分流、货架承重、装卸平台，仓库里最常见的六类事故。'],
  ['2406', '危险化学品标签与储存', '243', MA, 'chemicals', '化学品', 'both', 'free', '看懂九个象形图，学会哪些东西不能放在一起。'],
  ['2407', '办公室里的安全', '244', LIU, 'lift', '火灾 逃生', 'video', 'free', '通道、防火门、插线板和应急灯，写字楼员工的十五分钟必修课。'],
  ['2408', '新员工三级安全教育', '244', XU, 'helmet', '施工 机械', 'both', 15, '公司、车间、班组三级内容一次学完，附考核题。'],
  ['2409', '班组长怎样开好安全会', '244', XU, 'briefing', '机械 施工', 'audio', 'free', '不念文件，十分钟让每个人说出今天最危险的一步。'],
  ['2501', '地震来临的十二秒', '251', XU, 'earthquake', '地震 逃生', 'video', 'free', '在模拟台上经历一次六级地震，学会蹲下、掩护、抓牢。'],
  ['2502', '家庭应急包与避难准备', '251', XU, 'emergencybag', '地震 台风', 'video', 'free', '十样必备物品、一张联系卡、一个集合点，周末就能准备好。'],
  ['2503', '暴雨、内涝与山洪', '252', XU, 'flood', '暴雨', 'both', 'free', '读懂四色预警，知道什么时候该走、往哪里走、带上什么。'],
  ['2504', '雷电防护常识', '252', MA, 'storm', '雷电', 'video', 'free', '数秒判断距离，分清哪里能躲、哪里不能躲。'],
  ['2601', '心肺复苏与AED', '26', SU, 'health', '急救', 'both', 'free', '照着节拍练习按压，在模拟人身上一步步用好除颤器。'],
  ['2602', '气道梗阻的急救', '26', SU, 'choking', '急救 儿童', 'video', 'free', '成人、孕妇、婴儿三种手法，家里有老人和小孩的都该学。'],
  ['2603', '创伤止血与包扎', '26', SU, 'bandage', '急救', 'video', 15, '直接压迫、加压包扎、止血带，什么时候用哪一种。'],
  ['2604', '中暑、失温与中毒', '26', SU, 'heat', '急救 高温', 'audio', 'free', '三类看起来不急、其实很急的情况，学会抓住最早的信号。'],
  ['2701', '识破电信网络诈骗', '27', CHEN, 'fraud', '反诈 网络', 'both', 'free', '十种高发骗局，从第一句话开始拆，每一种都告诉你在哪里挂断。'],
  ['2702', '给爸妈的防骗课', '27', CHEN, 'grandparents', '反诈 老人', 'audio', 'free', '用四川话、广东话和普通话各讲一遍，适合陪老人一起听。'],
  ['2703', '个人信息与账户安全', '27', CHEN, 'cyber', '网络', 'video', 10, '密码、验证码、权限和公共网络，一次整理好自己的数字钥匙。'],
  ['2801', '防溺水：看护、自救与施救', '28', ZHOU, 'swimming', '溺水 儿童', 'both', 'free', '真实的溺水没有声音。学会看见它，也学会在岸上救人。'],
  ['2802', '徒步露营安全', '28', XU, 'outdoors', '户外', 'video', 15, '路线、天气、炊火和迷路，出发前一晚看完正好。'],
];

/**
 * Ids of the courses that get isOriginal '0'; the others get '1'. An id that matches no row has no
 * effect.
 */
const REPOSTED = ['2202', '2305', '2501', '2504'];

/**
 * Row 2103 has 'video' and 15: fileType '1', a videoUrl, no audioUrl, chargeType '2' and tryTime
 * 15. Row 2402 has 0 and is paid with tryTime 0, so the code compares with 'free' rather than
 * testing for a falsy value. Row 2305 is audio: its videoUrl is empty and its audioUrl set. The
 * words added to the id for collects and shares give each count a key of its own, so that the
 * counts vary independently.
 */
export const seedCourses = (now: number) => ({
  courses: ROWS.map(([id, courseName, categoryId, by, cover, labels, media, trial, describes]): Course => ({
    courseId: id,
    courseName,
    describes,
    categoryId,
    labels: labels.split(' '),
    offerUserId: by,
    picUrlList: covers(cover),
    createTime: pastTime(id, now),
    watchCount: stableNumber(id, 900, 92_000),
    fileType: MEDIA[media],
    videoUrl: media === 'audio' ? '' : videoFor(cover),
    audioUrl: media === 'video' ? undefined : audioFor(cover),
    chargeType: trial === 'free' ? '1' : '2',
    tryTime: trial === 'free' ? 0 : trial,
    isOriginal: REPOSTED.includes(id) ? '0' : '1',
    activId: id === '2101' ? '15' : undefined,
    otherCollects: stableNumber(`${id} collects`, 40, 860),
    otherShares: stableNumber(`${id} shares`, 10, 320),
  })),
});

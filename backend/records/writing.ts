/*
 * Builds the sample notes and the sample articles for reposting from two tables of literal rows. A
 * row holds just what differs between records; ids and creation times come from its position, so
 * both lists are newest first without sorting. Times count back from the `now` that the caller
 * passes, which keeps the samples recent whenever they are seeded. Note text stays plain, while
 * article text goes through `htmlOf`.
 */
import { DAY, formatTime, HOUR } from '../core/time';
import { ZHOU } from './people';
import { covers, htmlOf } from './seeding';

/** A user's private note. */
export interface Note {
  /**
   * Derived from the row's position: the first note is 7001, the fifth 7005. A row inserted in the
   * middle renumbers those after it.
   */
  id: string;
  userId: string;
  noteTitle: string;
  /**
   * Plain text whose paragraphs are parted by line breaks, not HTML.
   */
  noteContent: string;
  /** Empty when it belongs to no course. */
  courseId: string;
  /**
   * Already formatted as text, so it can't be used in time arithmetic as it is.
   */
  createTime: string;
  /** The post that was made from it. */
  informationId?: string;
}

/**
 * Owner of the first three notes; the other two belong to `ZHOU`.
 */
const LEARNER = '10001';

// prettier-ignore
const NOTES: [userId: string, courseId: string, title: string, text: string][] = [
  [LEARNER, '2101', '开门之前先摸门把手', '用手背试温度。\n烫手就不要开门，用湿毛巾堵住门缝，到窗边求救。'],
  [LEARNER, '2601', 'AED 的四个步骤', '开机，贴片，分析，电击。\n分析心律时谁也不要碰病人；电击后马上继续按压。'],
  [LEARNER, '', '周末要做的三件事', '检查燃气软管，给烟雾报警器换电池，和家人约好楼下的集合点。'],
  [ZHOU, '2101', '下次讲课补充的例子', '学员总想回去拿手机。让他们先憋气走完一层楼，再来讨论这个问题。'],
  [ZHOU, '', '路口观察记录', '早上七点半到八点半，右转的货车有十一辆，停车观察的只有四辆。\n下周带学生再数一次。'],
];

// prettier-ignore
const RECOMMENDED: [title: string, category: string, covers: string, labels: string, text: string][] = [
  ['电热毯用了几年，该不该换', '111', 'electricity', '用电 火灾 老人', '电热毯用满六年就应该更换，折痕处的电热丝最容易断。\n睡前预热，上床后关掉电源。不要和热水袋一起使用。\n如果出现局部发烫或时热时冷，请立即停用。'],
  ['燃气软管的三个检查点', '112', 'kitchen home extinguisher', '燃气 厨房 火灾', '先看两端有没有管卡，再看管身有没有裂纹和鼠咬的痕迹。\n把肥皂水涂在接口上，如果冒泡，说明正在漏气。\n不要用打火机试漏。普通橡胶管应该换成不锈钢波纹管。'],
  ['浴室里，给老人多装一根扶手', '113', 'home', '老人 急救 儿童', '老人在家跌倒，最常见的地方是浴室。\n马桶旁和淋浴区应该各装一根扶手，地面铺上防滑垫。\n如果已经跌倒，不要急着扶起，先问清哪里疼。'],
  ['开学第一周，和孩子走一遍疏散路线', '121', 'school escape', '校园 逃生 儿童', '换了教室，最近的楼梯也可能换了。\n请孩子指出两个出口，并且说出操场上的集合点。\n下楼时靠右走，鞋带松了也不要蹲下。'],
  ['孩子突然不想上学，先别急着批评', '122', '', '欺凌 校园 儿童', '文具总是丢失，身上有说不清的淤青，都可能是求助的信号。\n先听孩子讲完，不要追问他为什么不还手。\n记下时间和经过，然后联系班主任。'],
  ['后排也要系安全带', '132', 'traffic bus cycling', '交通 驾驶 儿童', '碰撞发生时，没有系安全带的后排乘客会撞向前排。\n肩带应该经过锁骨中间，腰带贴着髋骨。\n不要抱着孩子乘车，请使用安全座椅。'],
  ['共享单车，骑之前先捏一下刹车', '131', 'cycling', '骑行 交通 校园', '扫码之前，先检查刹车、车座和轮胎。\n车筐只能放东西，不要让孩子坐进去。\n如果遇到右转的大车，请停下来等它先走。'],
  ['复工第一天，先让设备空转', '141', 'factory worksite', '机械 施工 用电', '停放多日的设备可能受潮，防护罩也可能被拆下后没有装回。\n开机前逐项检查急停按钮，然后空转五分钟。\n如果听到异响，应该先断电挂牌，再去查看。'],
  ['办公桌下的插线板，多久没看过了', '144', '', '用电 火灾 逃生', '插线板不要串联，也不要压在纸箱和地毯下面。\n取暖器和热水壶应该直接插在墙上的插座里。\n最后离开的人，请关掉电源。'],
  ['台风来之前的一张清单', '152', 'storm flood home', '暴雨 雷电 户外', '把阳台上的花盆搬进屋，检查门窗和地漏。\n备好三天的饮用水，给手机和充电宝充满电。\n风雨突然停歇时不要出门，那可能只是台风眼经过。'],
  ['烫伤以后，牙膏和酱油都别用', '16', 'firstaid', '急救 厨房 儿童', '立即用流动的凉水冲洗十五到二十分钟。\n衣物粘住皮肤时不要硬扯，水疱也不要挑破。\n用干净的纱布轻轻盖住，然后去医院。'],
  ['快递丢了要赔你三倍？先挂电话', '17', 'fraud cyber', '反诈 老人 校园', '真正的理赔只在购物平台里进行。\n对方让你下载软件或者共享屏幕，请立即挂断。\n如果已经转账，应该马上拨打 110，并且保留聊天记录。'],
  ['海边看到平静的缺口，别下水', '18', 'swimming outdoors', '溺水 户外 儿童', '两侧有浪花、中间却很平静的水面，可能是离岸流。\n如果被卷走，不要逆流往回游。\n先沿着海岸的方向游出水流，然后再上岸。'],
];

/**
 * Positions count from one, so even the first record lies in the past: notes are 1.37 days apart,
 * which makes the fifth 6.85 days old, and articles are 17.13 hours apart. An article without
 * cover names gets null for its pictures, not an empty list.
 */
export const seedWriting = (now: number) => ({
  /** Newest first. */
  notes: NOTES.map(([userId, courseId, noteTitle, noteContent], index): Note => ({
    id: String(7001 + index),
    userId,
    courseId,
    noteTitle,
    noteContent,
    createTime: formatTime(now - (index + 1) * 1.37 * DAY),
  })),
  /** What the platform offers its creators for reposting, newest first. */
  recommendedArticles: RECOMMENDED.map(([title, categoryId, pictures, labels, text], index) => ({
    id: String(6001 + index),
    title,
    categoryId,
    labels: labels.split(' '),
    content: htmlOf(text),
    picUrlList: pictures ? covers(pictures) : null,
    createTime: formatTime(now - (index + 1) * 17.13 * HOUR),
  })),
});

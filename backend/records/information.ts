/*
 * Assembles the sample catalogue of the Watch tab from three sources: articles kept by topic, a
 * table of videos and a few learners' notes. Articles and notes share one conversion, videos have
 * their own, and both take author, time and view count from the same helper. The result is one
 * flat list in which informationType tells the kinds apart.
 */
import type { Article } from './articles/article';
import { firstAid } from './articles/firstaid';
import { fraud } from './articles/fraud';
import { home } from './articles/home';
import { nature } from './articles/nature';
import { outdoors } from './articles/outdoors';
import { road } from './articles/road';
import { school } from './articles/school';
import { work } from './articles/work';
import { CHEN, HAN, LIU, MA, SU, XU, ZHOU } from './people';
import { stableNumber, covers, pastTime, videoFor, htmlOf, picturesOf } from './seeding';
import type { Submission } from './submission';

/**
 * These codes differ from those of collections and messages: an article is '1' here but '3' there,
 * and a video '2' here but '4' there. Convert when passing from one to the other, as seedMessages
 * does.
 */
export const POST_TYPE = { article: '1', video: '2', note: '3' } as const;

/**
 * Works out to '1' | '2' | '3' thanks to the "as const" above, so a kind added to POST_TYPE is
 * accepted here at once.
 */
export type PostType = (typeof POST_TYPE)[keyof typeof POST_TYPE];

/** What the Watch tab shows: articles, Watch videos and published notes. */
export interface Information {
  /**
   * Engagement rows and comments point to a post by this id, under the name objId.
   */
  informationId: string;
  informationType: PostType;
  informationName: string;
  /** HTML; plain text for a video. */
  content: string;
  picUrlList: string[] | null;
  /** Watch videos only. */
  videoUrl?: string;
  categoryId: string;
  labels: string[];
  /**
   * Decides who is notified: seedMessages tells this user about a comment on the post, unless the
   * comment answers another one or the user wrote it.
   */
  offerUserId: string;
  createTime: string;
  watchCount: number;
  /** Set when it has been taken down: the message that readers get. */
  refusal?: string;
  /** The course that a published note is about. */
  linkedCourseId?: string;
  /** 0 reposted. */
  isOriginal?: '0' | '1';
  /** Missing in the seeded catalogue, which is approved. */
  submission?: Submission;
}

/**
 * The fields that every kind of post shares. Time and view count are derived from the id, so
 * giving a post another id may change both; the time also depends on now.
 */
const published = (id: string, offerUserId: string, now: number) => ({
  informationId: id,
  offerUserId,
  createTime: pastTime(id, now),
  watchCount: stableNumber(id, 260, 38_000),
});

/**
 * Positional, so the order must match the destructuring in allInformation. The cover is a key, not
 * a path: 'kitchen' of video 4001 yields both its pictures and its video URL. Labels are separated
 * by exactly one space, as a second one would produce an empty label.
 */
type Video = [
  id: string,
  title: string,
  category: string,
  by: string,
  cover: string,
  labels: string,
  text: string,
];

// prettier-ignore
const VIDEOS: Video[] = [
  ['4001', '一锅油，一勺水：慢镜头看厨房爆燃', '111', LIU, 'kitchen', '厨房 火灾', '半勺水倒进着火的油锅，火焰在一秒内窜到天花板。看完这段实验，你不会再想泼水。'],
  ['4002', '灭火器实操：十二秒，够不够', '111', LIU, 'extinguisher', '火灾', '一具两公斤干粉灭火器能喷多久？站在哪里、对准哪里，消防员带你从头喷到尾。'],
  ['4003', '充电的电动车，从冒烟到爆燃三十秒', '111', LIU, 'fireengine', '火灾 用电', '用监控的视角重放一次热失控，告诉你为什么来不及端水盆。'],
  ['4004', '关阀、开窗、离开：燃气泄漏演练', '112', LIU, 'home', '燃气', '一家三口真的走一遍流程，看看谁第一个想去开排风扇。'],
  ['4005', '楼梯踩踏中怎样保护胸口', '121', HAN, 'school', '校园 逃生', '双手交叉、手肘撑开，这个姿势能给呼吸留出空间。跟着练三遍。'],
  ['4006', '同学嘲笑他的时候，你在做什么', '122', HAN, 'school', '欺凌 校园', '四位同学演出同一个课间的两种结局，差别只在一句话。'],
  ['4007', '稀释浓硫酸，顺序反了会怎样', '123', HAN, 'laboratory', '实验室 化学品', '在通风橱里用慢镜头拍下错误的一次，再看正确的一次。'],
  ['4008', '站进大货车的盲区', '131', ZHOU, 'traffic', '交通 骑行', '全班同学站到货车右侧，司机在后视镜里一个也看不见。'],
  ['4009', '头盔和西瓜的实验', '131', ZHOU, 'cycling', '骑行', '同样的高度，戴头盔和不戴头盔的西瓜，结果一目了然。'],
  ['4010', '从落水的车里逃出来', '132', LIU, 'flood', '驾驶 溺水 逃生', '教练车沉进泳池，全程五十八秒。先解安全带，还是先开窗？'],
  ['4011', '一副手套是怎样卷进钻床的', '141', MA, 'factory', '机械', '用木手模型代替真手，从勾住到停机，不到一秒。'],
  ['4012', '双钩安全带，一步一步挂给你看', '142', ZHOU, 'worksite', '高处 施工', '先挂后摘，身上永远有一个钩子。在脚手架上跟拍三分钟。'],
  ['4013', '井下的空气看不见：三层检测法', '143', XU, 'worksite', '有限空间', '同一口井，上中下三个读数差了多少？看完你就不敢只测井口了。'],
  ['4014', '地震时躲进桌下，为什么还要抓住桌腿', '151', XU, 'earthquake', '地震', '在地震模拟台上的教室里试两次：一次抓牢，一次松手。松手那次，桌子自己走开了。'],
  ['4015', '三十秒内进屋：数一数雷离你多远', '152', XU, 'storm', '雷电', '闪电之后开始数秒，跟着视频学会判断雷电的距离。'],
  ['4016', '跟着节拍按：两分钟心肺复苏', '16', SU, 'health', '急救', '每分钟一百一十次的节拍，配上画面，和护士长一起按满两分钟。'],
  ['4017', '噎住了，这双手该放在哪里', '16', SU, 'food', '急救 儿童', '成人、孕妇、婴儿三种手法，一次看清楚位置和方向。'],
  ['4018', '我假扮客服，骗了自己的妈妈', '17', CHEN, 'fraud', '反诈 老人', '民警用一个陌生号码打给母亲，四分钟后她打开了屏幕共享。'],
  ['4019', '水下三十秒，岸上没有人发现', '18', ZHOU, 'swimming', '溺水 儿童', '演员在热闹的泳池里模拟溺水，看看多久才有人注意到。'],
  ['4020', '掉进冰窟窿，怎样滑上来', '18', XU, 'outdoors', '溺水 户外', '救援队员穿着干式服示范：转身、打水、滚离。请勿模仿，只要记住顺序。'],
];

/** Notes that learners have published. */
const NOTES: Article[] = [
  {
    id: '4101',
    title: '带爸妈走了一遍逃生路线',
    category: '111',
    by: '20008',
    labels: '火灾 逃生 老人',
    text: `
学完课程，周末就拉着爸妈从十一楼走了下去。
- 七楼的防火门被自行车顶着，已经告诉物业。
- 爸爸膝盖不好，走了六分钟。我们商量好，有烟就留在房间里等。
- 楼下的集合点定在保安亭旁边的大树下。`,
  },
  {
    id: '4102',
    title: '班组安全会，我把“上锁挂牌”讲砸了',
    category: '141',
    by: '20009',
    labels: '机械',
    text: `
念了二十分钟制度，没有人抬头。第二天我换了个办法：把锁发给大家，让他们把空压机真的锁一次。
有人发现，气源断了，罐里还有压力。这一条，比我讲一个月都管用。`,
  },
  {
    id: '4103',
    title: '孩子问我：警察会不会在网上抓人',
    category: '17',
    by: '20011',
    labels: '反诈 儿童',
    text: `
班会课上放了领皮肤的案例，好几个孩子小声说“我也遇到过”。
我们一起写了三句话贴在教室后面：不用爸妈的手机付钱；有人吓我，我就告诉大人；老师保证先听完再说话。`,
  },
  {
    id: '4104',
    title: '骑了三年车，第一次系紧头盔带子',
    category: '131',
    by: '20010',
    labels: '骑行',
    text: `
照着三步检查了一遍：帽子太靠后，带子能塞进一个拳头。
调好以后甩了甩头，不晃了。原来以前那样戴着，摔倒时它会比我先飞出去。`,
  },
];

/**
 * The text is used twice, once for the HTML body and once to find the pictures. informationType is
 * left to the caller because articles and notes both pass through here. Note 4101, with labels '火灾
 * 逃生 老人', ends up with three labels.
 */
const fromArticle = ({ id, title, category, by, labels, text }: Article, now: number) => ({
  ...published(id, by, now),
  informationName: title,
  content: htmlOf(text),
  picUrlList: picturesOf(text),
  categoryId: category,
  labels: labels.split(' '),
});

/**
 * Each topic module exports an array, and flat() joins them in this order, which is also their
 * order in the catalogue.
 */
const ARTICLES = [home, school, road, work, nature, firstAid, fraud, outdoors].flat();

/**
 * Kept out of ARTICLES because it needs a refusal message as well, which an Article has no field
 * for.
 */
const WITHDRAWN: Article = {
  id: '3999',
  title: '土豆片敷眼睛，一周治好近视',
  category: '114',
  by: '20012',
  labels: '儿童',
  text: '内容与事实不符。',
};

/**
 * Order counts: seedMessages recommends the first article and the first video it finds for an
 * author, so of LIU's videos it picks 4001. No row here sets linkedCourseId, isOriginal or
 * submission, so readers of the list must cope with their absence, even for notes.
 */
const allInformation = (now: number): Information[] => [
  ...ARTICLES.map((article) => ({ ...fromArticle(article, now), informationType: POST_TYPE.article })),
  { ...fromArticle(WITHDRAWN, now), informationType: POST_TYPE.article, refusal: '该文章因内容有误已下架' },
  ...VIDEOS.map(([id, title, categoryId, by, cover, labels, content]) => ({
    ...published(id, by, now),
    informationType: POST_TYPE.video,
    informationName: title,
    content,
    picUrlList: covers(cover),
    videoUrl: videoFor(cover),
    categoryId,
    labels: labels.split(' '),
  })),
  ...NOTES.map((note) => ({ ...fromArticle(note, now), informationType: POST_TYPE.note })),
];

/**
 * The key becomes the table's name in the merged records, where seed reads it back as
 * base.information.
 */
export const seedInformation = (now: number) => ({ information: allInformation(now) });

/*
 * Expands a compact table of rows into the sample catalogue of packages. Each row keeps its
 * labels, covers and course ids in strings separated by spaces; `seedPackages` splits them, takes
 * the two prices apart and derives the creation time from the id and `now`. Courses, authors and
 * sales are tied to packages by id, so the ids must agree across the tables. The `Package` type
 * also serves packages that a creator builds, which carry a template and a submission that the
 * rows here leave unset.
 */
import { DAY } from '../core/time';
import { CHEN, HAN, LIU, MA, SU, XU, ZHOU } from './people';
import { covers, pastTime } from './seeding';
import type { Submission } from './submission';

/** Courses that are sold together. Prices are hundredths of a coin. */
export interface Package {
  comboId: string;
  comboName: string;
  describes: string;
  /** The first is the package's group in the list filter. */
  labels: string[];
  offerUserId: string;
  picUrlList: string[];
  /**
   * Formatted text, not milliseconds. `pastTime` puts a seeded package 1 to 639 days before the
   * current day began, plus less than ten hours, so it never lies in the future.
   */
  createTime: string;
  /**
   * Compare it with '1': the string '0' is truthy, so a plain truth test would accept both values.
   */
  isHandpick: '0' | '1';
  /**
   * The price for one person. In the seeded rows it is above the enterprise price, such as 3990
   * against 3200 for package 5001.
   */
  comboTemplatePrice: number;
  /** The unit price for enterprises. */
  originalPrice: number;
  requiredIds: string[];
  /**
   * May be empty, as in 5019, where `electiveCount` is 0 as well.
   */
  electiveIds: string[];
  /** How many of the electives a buyer chooses. */
  electiveCount: number;
  /** Courses that were taken off sale, by id: until when (milliseconds) the package's owners may watch them. */
  terms?: Record<string, number>;
  /** The template that a creator built it from. */
  templateId?: string;
  /** Missing in the seeded catalogue, which is approved. */
  submission?: Submission;
}

/**
 * `seedPackages` reads these by position, so a change of order must be made there too. Separate
 * list entries by single spaces: a double space among the labels or required courses would leave
 * an empty entry. `count` must not exceed the number of electives.
 */
type Row = [
  id: string,
  name: string,
  by: string,
  cover: string,
  labels: string,
  prices: [person: number, organisation: number],
  required: string,
  electives: string,
  count: number,
  describes: string,
];

/** Featured on Discover. */
const HANDPICKED = ['5001', '5003', '5006', '5009', '5013', '5016', '5018'];

// prettier-ignore
const ROWS: Row[] = [
  ['5001', '平安之家必修套餐', LIU, 'home', '家庭 火灾 燃气 用电', [3990, 3200], '2101 2104 2106', '2102 2105 2107 2108 2502', 2, '火、电、气、老人和孩子，一个家最该先学的几门课都在这里。'],
  ['5002', '消防安全全家学', LIU, 'fireengine', '家庭 火灾 逃生', [2990, 2400], '2101 2102 2103', '2104 2206 2407', 1, '从买对一具灭火器，到全家走完一次逃生演练。'],
  ['5003', '小学生安全成长营', HAN, 'school', '校园 儿童', [2680, 1980], '2201 2202 2203', '2108 2301 2303 2801', 2, '三门必修讲校园，两门选修讲路上和水边，每课配一张家庭任务卡。'],
  ['5004', '中学生安全进阶', HAN, 'laboratory', '校园 实验室 欺凌', [2980, 2180], '2203 2205 2206', '2501 2601 2701 2703', 2, '实验室、宿舍和网络，是中学生需要独自面对的三个地方。'],
  ['5005', '班主任安全管理包', HAN, 'friends', '校园 欺凌', [4580, 3600], '2202 2204 2601', '2205 2501 2602 2801', 2, '带班需要的演练方案、谈话方法和急救技能，都能直接用在班里。'],
  ['5006', '新员工入职安全套餐', XU, 'helmet', '企业 施工 机械', [5880, 4200], '2408 2407 2601', '2401 2404 2405 2406', 2, '按三级教育的要求编排，学完即可参加考核，适合企业成批采购。'],
  ['5007', '高处作业人员必修', ZHOU, 'worksite', '企业 高处 施工', [6880, 5200], '2401 2603', '2408 2504 2601', 1, '挂点、临边、吊篮和悬吊创伤的处置，登高以前先学完。'],
  ['5008', '电工安全实务', MA, 'switchboard', '企业 用电', [6280, 4800], '2402 2105 2601', '2404 2504', 1, '倒闸操作、验电接地、触电急救，老电工带你过一遍真实配电室。'],
  ['5009', '有限空间作业专项', XU, 'manhole', '企业 有限空间', [8880, 6600], '2403 2601', '2406 2603 2604', 1, '作业负责人、监护人、作业人各学什么，附作业票填写示范。'],
  ['5010', '仓储物流安全', MA, 'forklift', '企业 仓储 机械', [5280, 3980], '2405 2404', '2302 2407 2603', 1, '叉车、货架、装卸平台和厂区道路，一次理清仓库里的人与车。'],
  ['5011', '危化品从业基础', MA, 'chemicals', '企业 化学品', [6580, 4980], '2406 2604', '2102 2403 2603', 1, '认标签、会储存、能冲洗，危化品岗位的入门三件事。'],
  ['5012', '班组长能力提升', XU, 'factory', '企业 机械 施工', [4980, 3780], '2409 2404 2408', '2401 2403 2405', 1, '开好班前会，查准隐患，管住违章，让安全从班组开始。'],
  ['5013', '急救员入门', SU, 'firstaid', '急救', [3680, 2880], '2601 2602 2603', '2604 2801', 1, '心肺复苏、气道梗阻、创伤止血，最常用到的三项急救技能。'],
  ['5014', '宝宝看护急救', SU, 'toddler', '急救 儿童', [2880, 2200], '2602 2108', '2303 2601 2604', 1, '给新手父母和照护者：噎住、烫伤、跌落、发热，先做什么。'],
  ['5015', '银龄平安课堂', SU, 'grandparents', '家庭 老人', [1980, 1500], '2107 2702', '2106 2602 2701', 1, '防跌倒、防骗、安全用药，语速放慢，字幕放大。'],
  ['5016', '全民反诈行动', CHEN, 'fraud', '反诈 网络', [990, 800], '2701 2703', '2702', 1, '先自己学会，再教给爸妈，一家人都不上当。'],
  ['5017', '平安出行套餐', ZHOU, 'traffic', '交通 骑行 驾驶', [2580, 1980], '2301 2302', '2303 2304 2305', 1, '走路、骑车、开车，同一个路口的三种视角。'],
  ['5018', '防灾减灾家庭包', XU, 'earthquake', '家庭 地震 暴雨', [2280, 1680], '2501 2502 2503', '2504 2101', 1, '地震、暴雨、雷电来临之前，把能做的都先做好。'],
  ['5019', '暑期防溺水专题', ZHOU, 'swimming', '溺水 儿童', [1280, 980], '2801 2601', '', 0, '放假前和孩子一起看完，记住叫、伸、抛三个字。'],
  ['5020', '户外领队安全', XU, 'outdoors', '户外 急救', [4280, 3280], '2802 2603 2604', '2504 2503 2601', 1, '带别人出门，先学会怎样把每个人都带回来。'],
];

/**
 * Splitting an empty string gives one empty entry, so the electives are filtered; without that,
 * 5019 would list a course with no id. Package 5012 alone gets `terms`: its owners' access to
 * course 2404 ended 12 days ago, while 2408 stays open for another 45 days.
 */
export const seedPackages = (now: number) => ({
  packages: ROWS.map(
    ([id, comboName, by, cover, labels, prices, required, electives, electiveCount, describes]): Package => ({
      comboId: id,
      comboName,
      describes,
      labels: labels.split(' '),
      offerUserId: by,
      picUrlList: covers(cover),
      createTime: pastTime(id, now),
      isHandpick: HANDPICKED.includes(id) ? '1' : '0',
      comboTemplatePrice: prices[0],
      originalPrice: prices[1],
      requiredIds: required.split(' '),
      electiveIds: electives.split(' ').filter(Boolean),
      electiveCount,
      terms: id === '5012' ? { 2404: now - 12 * DAY, 2408: now + 45 * DAY } : undefined,
    }),
  ),
});

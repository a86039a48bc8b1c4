import type { Activity } from './activities';
import { stableNumber } from './seeding';

export interface Advert {
  advertId: string;
  /** Where it is shown: the app's numbered advert spaces, and the named ones below. */
  spaces: string[];
  /** 1 course, 2 package, 3 article or Watch video, 4 activity, 5 web page. */
  advertType: string;
  /** 2 Watch video, or the kind of an activity. */
  objType: string;
  objId: string;
  link: string;
  title: string;
  forShort: string;
  cover: string;
  advertClickNum: number;
}

export const LAUNCH_PAGE = 'launch';
/** Rows that are mixed into lists. */
export const LISTS = 'lists';

// The Mine tab (20) and the Watch tab (6) skip the first banners, so that each tab opens with its own.
const DISCOVER = '2 17 category highlight courseList inforList';
const FIRST = `${DISCOVER} 20 6`;
const SECOND = '16 18 19 7 myCourse comboList';

// Watch video ids start with 4. A web page has its address in place of an id.
type Row = [spaces: string, type: string, objId: string, cover: string, title: string, forShort: string];

// prettier-ignore
const ROWS: Row[] = [
  [LAUNCH_PAGE, '5', '/pages/fire-drill.html', '', '全民消防演练月', '十分钟，走一次逃生路线'],
  [DISCOVER, '1', '2601', 'health', '黄金四分钟，你敢伸手吗', '心肺复苏免费课'],
  [`${DISCOVER} 20`, '2', '5001', 'home', '一家人的平安，一次学齐', '平安之家必修套餐'],
  [FIRST, '3', '3001', 'extinguisher', '油锅起火，千万别泼水', '消防员大刘'],
  [FIRST, '4', '1', 'school', '安全快问快答，一分钟一场', '答对就有奖'],
  [FIRST, '5', '/pages/fire-drill.html', 'escape', '全民消防演练月', '今晚就和家人走一遍'],
  [SECOND, '1', '2701', 'fraud', '十种骗局，一节课看穿', '反诈民警小陈'],
  [SECOND, '2', '5006', 'worksite', '新员工入职，安全先到岗', '企业采购更优惠'],
  [SECOND, '3', '4016', 'firstaid', '跟着节拍，按满两分钟', '苏护士长示范'],
  [SECOND, '4', '3', 'home', '和邻居一起拼，更省', '平安之家拼团中'],
  [SECOND, '5', '/pages/download.html', 'cyber', '新版本来了', '课程播放更流畅'],
  [LISTS, '1', '2801', 'swimming', '溺水没有声音，看护要有距离', '防溺水免费公开课'],
  [LISTS, '2', '5013', 'firstaid', '三项急救技能，关键时刻用得上', '急救员入门套餐'],
  [LISTS, '3', '3601', 'fraud', '自称“警察”的电话，三句话就能识破', '反诈民警小陈'],
  [LISTS, '4', '4', 'escape', '全民消防演练月火热进行中', '一万多个家庭已参加'],
  [LISTS, '5', '/pages/fire-drill.html', 'extinguisher', '免费领取家庭逃生图模板', '画出你家的两条出路'],
];

export const seedAdverts = (activities: Activity[]) => ({
  adverts: ROWS.map(([spaces, advertType, target, cover, title, forShort], index): Advert => {
    const advertId = String(index + 1);
    const activity = advertType === '4' && activities.find(({ id }) => id === target);
    const isPage = advertType === '5';
    return {
      advertId,
      spaces: spaces.split(' '),
      advertType,
      objType: activity ? activity.activTypeId : advertType === '3' && target.startsWith('4') ? '2' : '',
      objId: isPage ? '' : target,
      link: activity ? activity.styleUrl : isPage ? target : '',
      title,
      forShort,
      cover:
        spaces === LAUNCH_PAGE
          ? '/media/launch.jpg'
          : `/media/${spaces === LISTS ? 'cover' : 'banner'}/${cover}.jpg`,
      advertClickNum: stableNumber(advertId, 300, 9000),
    };
  }),
});

/*
 * Builds one creator's unpublished and hidden work: courses, packages, articles and notes in
 * different stages of approval. Rows of a single shape pass through `common` for the shared
 * fields, then through a builder for their kind. The packages borrow their contents from catalogue
 * package 5017, so the catalogue must be seeded first and passed in. The video entries are derived
 * from the finished courses, which keeps their ids and addresses equal.
 */
import { DAY, formatTime } from '../core/time';
import type { Course } from './courses';
import { type Information, POST_TYPE, type PostType } from './information';
import type { Package } from './packages';
import { ZHOU } from './people';
import { covers, htmlOf, videoFor } from './seeding';
import { AUDIT, type Submission } from './submission';

/** A file in the video storage. */
interface StoredVideo {
  videoId: string;
  userId: string;
  /**
   * Sample videos are shared, so different ids may have the same address: the covers cycling,
   * traffic and bus all lead to `/media/video/road.mp4`.
   */
  url: string;
}

/**
 * A rejection always carries its reason. Article 3902 spreads the result to add a further status
 * beside it.
 */
const rejected = (auditReason: string): Submission => ({ auditStatus: AUDIT.rejected, auditReason });

/**
 * `covers` may name several pictures or none, but a course needs exactly one, because `videoFor`
 * matches the whole string. The category is empty for packages, which have no such field.
 */
type Row = [
  id: string,
  name: string,
  category: string,
  covers: string,
  labels: string,
  text: string,
  Submission,
];

// prettier-ignore
const COURSES: Row[] = [
  ['2901', '夜间骑行怎样被看见', '231', 'cycling', '骑行 交通 儿童', '车灯、反光条和浅色外套，在没有路灯的路上逐个试给你看。', { auditStatus: AUDIT.draft }],
  ['2902', '高速公路上抛锚以后', '232', 'traffic', '驾驶 交通 逃生', '车靠边、人撤离、即报警，三步各有一个常被忽略的细节。', rejected('视频中出现了未经处理的车牌号，请打码后重新提交。')],
  ['2903', '校车上的安全习惯', '232', 'bus', '儿童 校园 交通', '排队、落座、系好安全带，下车后不从车头绕行。', { auditStatus: AUDIT.waiting }],
];

// prettier-ignore
const PACKAGES: Row[] = [
  ['5901', '上下学路上的安全', '', 'bus', '交通 儿童 骑行', '走路、骑车、坐车，陪孩子把每天的路学一遍。', { auditStatus: AUDIT.draft }],
  ['5902', '新手司机第一年', '', 'traffic', '交通 驾驶 暴雨', '学完保证永不出事故。', rejected('套餐介绍中含有“保证”等承诺性用语，请修改后重新提交。')],
];

// prettier-ignore
const ARTICLES: Row[] = [
  ['3901', '雨天骑车，雨衣为什么比雨伞安全', '131', 'storm', '骑行 交通 暴雨', '一手撑伞，刹车就少了一半。\n选一件帽檐透明的雨衣，把下摆夹好，别让它卷进车轮。', { auditStatus: AUDIT.draft }],
  ['3902', '开车门之前，先换一只手', '132', 'traffic cycling bus', '驾驶 交通 骑行', '用离车门远的那只手开门，身体会自然转向后方，正好看见来车。', { ...rejected('配图来源不明，请换成自己拍摄或已获授权的图片。'), wxPublicStatus: '3' }],
  ['3903', '长假自驾前的十分钟检查', '132', 'traffic', '驾驶 交通 户外', '胎压、灯光、玻璃水和三角警示牌，绕车一圈就能查完。', { auditStatus: AUDIT.waiting }],
  ['3904', '我在路口站了一个早高峰', '131', 'cycling', '骑行 交通 校园', '一个小时里，有四十一辆车在右转时没有减速。\n等红灯时，请退到停止线后面。', { auditStatus: AUDIT.approved, isHidden: true, wxPublicStatus: '2' }],
];

// prettier-ignore
const NOTES: Row[] = [
  ['4901', '头盔也有保质期', '131', '', '骑行', '摔过一次就该换，没摔过的用满三年也该换。', rejected('内容过于简略，请补充依据后重新提交。')],
  ['4902', '安全带挂点自查', '142', '', '高处 施工', '今天查了十二个挂点，有两个挂在了不承重的线管上。', { auditStatus: AUDIT.approved, isHidden: true }],
];

/** The creator's drafts, and his rejected, waiting and hidden work. */
export function seedPublications(packages: Package[], now: number) {
  // The last digit of the id sets the age: 3904 was made 4.3 days ago, 3901 1.3 days ago. The
  // submission is cloned because the rows live as long as the module; a later change of status
  // would otherwise alter the row and show up in the next seeding.
  const common = ([id, , , pictures, labels, , submission]: Row) => ({
    offerUserId: ZHOU,
    picUrlList: covers(pictures),
    labels: labels.split(' '),
    createTime: formatTime(now - (Number(id.at(-1)) + 0.3) * DAY),
    submission: structuredClone(submission),
  });
  const course = (row: Row): Course => ({
    ...common(row),
    courseId: row[0],
    courseName: row[1],
    categoryId: row[2],
    describes: row[5],
    videoId: `sample-${row[0]}`,
    videoUrl: videoFor(row[3]),
    videoPicUrl: covers(row[3])[0],
    fileType: '1',
    chargeType: '1',
    tryTime: 0,
    watchCount: 0,
  });
  // Each has the courses and prices of the creator's package that is on sale.
  const model = packages.find(({ comboId }) => comboId === '5017')!;
  // The order of the spreads matters: `common` must follow the model to replace its owner,
  // pictures, labels and time. Cloning gives each package its own lists of courses. Template 2
  // fits the model, which has two required courses, three electives and a personal price of 2580,
  // above the template's lowest of 1990. If 5017 were absent, the spread would add nothing and the
  // packages would lack courses and prices.
  const pack = (row: Row): Package => ({
    ...structuredClone(model),
    ...common(row),
    comboId: row[0],
    comboName: row[1],
    describes: row[5],
    templateId: '2',
  });
  // Articles and notes differ just in `informationType`. Each line of the text becomes its own
  // paragraph, so 3901 has two. Approved posts start with 318 views although they are hidden now;
  // the others have had no readers.
  const post = (row: Row, informationType: PostType): Information => ({
    ...common(row),
    informationId: row[0],
    informationType,
    informationName: row[1],
    categoryId: row[2],
    content: htmlOf(row[5]),
    watchCount: row[6].auditStatus === AUDIT.approved ? 318 : 0,
  });
  // Kept in a variable because the list of videos below is built from the same courses.
  const courses = COURSES.map(course);
  return {
    /** Work that only its author may see. `domain/review` moves it to and from the public tables. */
    unlisted: {
      courses,
      packages: PACKAGES.map(pack),
      information: [
        ...ARTICLES.map((row) => post(row, POST_TYPE.article)),
        ...NOTES.map((row) => post(row, POST_TYPE.note)),
      ],
    },
    videos: courses.map(({ videoId = '', videoUrl }): StoredVideo => ({
      videoId,
      userId: ZHOU,
      url: videoUrl,
    })),
  };
}

/*
 * Builds the seeded comment threads for articles, videos and two courses from compact text
 * scripts. seedComments gives hand-written threads to four items and generic ones to the remaining
 * information; genericThreads picks those as text, so parse turns both sorts into records in the
 * same way. parse reads rows from top to bottom and carries the thread's head, the previous id,
 * the time and the reply count from row to row, so the order of rows matters.
 */
import { formatTime, HOUR, MINUTE } from '../core/time';
import { type Information, POST_TYPE } from './information';
import { stableNumber } from './seeding';

/** A comment or a reply. */
export interface Comment {
  id: string;
  /** 1 course, 3 article, 4 Watch video. */
  commentType: string;
  objId: string;
  /** The id of the thread's first comment; that comment holds its own. */
  pid: string;
  /** The comment that a reply responds to. */
  toCommentId: string;
  userId: string;
  content: string;
  createTime: string;
  isTop: '0' | '1';
  isChoiceness: '0' | '1';
  /** The ids of users who like it, and the number of further likes. */
  liked: string[];
  others: number;
}

/**
 * Newest first. "^" is pinned, "*" featured, ">" answers the comment above and ">>" the reply above.
 * Each text is preceded by its author's id.
 */
const KITCHEN = `
^*20001 看到大家分享自家灶台的照片，很高兴。再强调一遍：锅盖平时就放在灶台边上，别收进柜子，着火时你没有时间去找。
> 20007 刘队，我家是凹底炒锅，锅盖盖不严怎么办？
>> 20001 用大一圈的平底锅扣上去，或者备一张灭火毯，挂在厨房门口。
>> 20007 明白了，已经下单灭火毯。
*20007 我年轻时真泼过一次水，火苗一下窜到吊柜，眉毛都烧没了。文章早二十年看到就好了。
> 20008 赵阿姨人没事就好。
> 10001 这段经历比实验视频还吓人，转给我妈了。
20008 刚刚演练了一遍，让七岁的女儿看着我关火、盖锅盖。她问：那我做什么？我说：你跑出去叫人。
> 20003 这个回答特别好。孩子的任务就是离开和报告，不是救火。
10001 第一次知道盖上以后不能马上掀开。以前总想看看灭了没有。
20010 出租屋只有一个电磁炉，油锅也会着吗？
> 20001 会的。油温到了燃点，不管下面是什么炉子都会烧起来，先断电再盖锅盖。
20009 我们工地食堂贴出来了，大师傅说以后炸东西旁边必须留人。
20011 下周班会就讲这个，图片可以用吗？
> 20001 可以，尽管用。
20012 在船上做饭也一个道理，船舱更小，更不能慌。
10002 补充一句：灭火器别放在灶台旁边，着火时你够不着。放在厨房门外。
> 20001 周教官说得对，文章里也加上了。
20013 烧糊过三次，才买了带定时的灶具。
20005 提醒一下，最近有人冒充燃气公司上门“免费换阀门”，先打官方电话核实再开门。
> 20007 前天真有人来敲门！幸好没开。
20006 地震以后做饭也要先查燃气，两件事连在一起记。
20004 油烟机插座常年被油气熏着，一年至少拔下来擦一次，先断电。
10003 公司茶水间的微波炉也着过，爆米花忘了时间。关门断电就灭了。
> 20001 处理得对，微波炉着火千万别开门，先拔插头。
20008 请问小苏打能灭油锅吗？网上说可以。
> 20001 一大把撒上去能压小火，但家里很少备那么多，别把时间花在找小苏打上。
20010 今天炒菜油冒烟了，条件反射先关火。谢谢这篇文章。
20007 孩子们都说我啰嗦，我把文章打印出来贴冰箱上了。
20011 学生问：火都灭了为什么还要打119？我没答好。
> 20001 灭了可以不打。拿不准有没有烧到烟道里，就打，我们愿意白跑一趟。
20009 老婆看完让我把灶台边的纸巾盒挪走了。
20012 收藏了，晚上给老伴念一遍。
20002 烫伤了先冲凉水，别抹酱油。急诊室每个月都能见到几位“酱油手臂”。
> 20007 我小时候抹的是牙膏……
>> 20002 牙膏也不行哦，冲水十五分钟以上。
20006 厨房门平时要能关得上。关上门，火就只是厨房的事。
20008 灭火毯收到了，全家试着从袋子里抽出来，两秒。
10001 如果盖了锅盖，旁边的抹布已经烧起来了呢？
> 20001 先关火盖锅，再用灭火器对准抹布。火过了腰就撤，关门报警。
20010 希望出一篇讲出租屋用电的。
`;

const ESCAPE = `
*20008 学完当天晚上就画了逃生图，才发现我家阳台的门从来没打开过，锁都锈住了。
> 20001 这就是画图的意义，赶紧换锁。
20009 老师讲得清楚，没有一句废话。
20007 能不能讲慢一点，我边听边记。
> 10001 播放器里可以调成0.75倍速，阿姨。
20010 电动车那一段看得我后背发凉。
20011 班里放了第三节，孩子们抢着说自己家的集合点。
10003 公司准备让全员学一遍，测试题能导出成绩吗？
20013 手背摸门，记住了。
20012 原来常闭式防火门不能用东西顶着。
20006 建议每年重看一遍，人会忘。
20003 第五节的动画很适合低年级。
10002 烟往上走，人往低处走，这句话值得写在楼道里。
20005 演练时关好门，别让人趁机进屋。
20004 配电箱旁边也别堆纸箱，很多火就是从那里起的。
20008 跟着课程走了一遍楼梯，十六层用了五分钟。
20009 工棚能不能也讲一讲？
> 20001 已经在写了，下个月更新。
20010 原来楼上着火，楼下的人不一定要马上跑。
20007 孙子学会了打119，地址背得比我熟。
20013 看完把门口的鞋柜挪走了。
20004 顺便说一句，充电的平衡车也别放在门口。
20011 家长群里转了，反响很好。
20012 听了两遍，第二遍记得更牢。
20002 吸入浓烟后嗓子疼、声音哑，一定去医院，别觉得睡一觉就好。
10001 测试得了八十分，错在电梯那一题。
20006 高层的避难层在哪一层，大家可以问问物业。
20003 谢谢大刘，课堂上直接用上了。
`;

const AED = `
20008 昨天在地铁站特意找了找，AED就在服务台旁边。
20009 学会了，但希望永远用不上。
20011 配着节拍按，两分钟真的很累。
> 20002 所以要叫人轮换，两分钟换一次，别逞强。
`;

/** Comments that fit any article or video. */
const GENERIC = `
20007 收藏了，晚上给家里人念一遍。
20009 转到班组群里了，明天早会就讲这个。
20010 原来我一直做错了……
> 20013 我也是，现在改还来得及。
20011 学生们看完都说“原来是这样”。谢谢作者。
20008 讲得明白，孩子也听懂了。
20013 照着检查了一遍，家里真有一处没做到。
> 20007 一样一样来，做到一条是一条。
10003 发给公司的同事了，大家都该看看。
20012 早几年知道就好了。
20008 能不能多出几期？每天看一条，正好。
> 20010 同求。
10001 说得实在，没有吓唬人。
20009 看完马上就去做了，花不了十分钟。
20012 有一条不太明白，又看了一遍，懂了。
`;

/** One to three generic threads, varying by item, without comments by the item's author. */
function genericThreads(id: string, author: string) {
  // Splits only at line breaks that no ">" follows, so replies stay with their comment. The filter
  // then drops a whole thread if the author's id occurs anywhere in it, even in a reply.
  const threads = GENERIC.trim()
    .split(/\n(?!>)/)
    .filter((one) => !one.includes(author));
  // The bound leaves at least three threads from the start index on, so the slice isn't cut short:
  // with 12 threads the start is at most 9, and threads 9, 10 and 11 remain.
  const from = stableNumber(id, 0, threads.length - 2);
  return threads.slice(from, from + stableNumber(`${id} threads`, 1, 4)).join('\n');
}

/**
 * In KITCHEN, row 1 becomes 300101 and heads the thread. Row 2 (">") answers 300101, row 3 (">>")
 * answers 300102 and row 4 answers 300103, while all four keep pid 300101.
 */
function parse(commentType: string, objId: string, text: string, now: number): Comment[] {
  let head = '';
  let last = '';
  let time = now;
  let replies = 0;
  return text
    .trim()
    .split('\n')
    .map((row, index) => {
      // The marks are optional. A row that doesn't match gives empty strings instead of an
      // exception.
      const [, marks = '', userId = '', content = ''] = /^([\^*>]*) ?(\d+) (.*)$/.exec(row) ?? [];
      const id = `${objId}${String(index + 1).padStart(2, '0')}`;
      const reply = marks.startsWith('>');
      // Must be read before last moves on to this row, or a ">>" reply would answer itself.
      const answered = marks === '>>' ? last : head;
      if (!reply) {
        head = id;
        // Each thread starts seven to eight hours before the one above it. Replies run forward
        // from that start in steps of 11 minutes, so the second reply comes 22 minutes after the
        // comment and still well before the next newer thread.
        time -= 7 * HOUR + stableNumber(id, 0, HOUR);
        replies = 0;
      }
      last = id;
      return {
        id,
        commentType,
        objId,
        pid: head,
        toCommentId: reply ? answered : '',
        userId,
        content,
        createTime: formatTime(time + replies++ * 11 * MINUTE),
        isTop: marks.includes('^') ? '1' : '0',
        isChoiceness: marks.includes('*') ? '1' : '0',
        liked: [],
        others: stableNumber(id, 0, reply ? 20 : 160),
      };
    });
}

/**
 * 3001 and 4016 are left out of the generic pass, or they would get a second set of rows with the
 * same ids.
 */
export const seedComments = (information: Information[], now: number) => ({
  comments: [
    ...parse('3', '3001', KITCHEN, now),
    ...parse('1', '2101', ESCAPE, now),
    ...parse('1', '2601', AED, now),
    ...parse('4', '4016', AED, now),
    ...information
      .filter(({ informationId }) => !['3001', '4016'].includes(informationId))
      .flatMap(({ informationId: id, informationType, offerUserId }) =>
        parse(informationType === POST_TYPE.video ? '4' : '3', id, genericThreads(id, offerUserId), now),
      ),
  ],
});

/**
 * Seeds the quizzes of six courses and one earlier attempt. Each question is a compact row of
 * type, grade, title and options, which quiz expands into records with ids derived from the course
 * id and the position. Options keep the order in which they are written, because their letters
 * follow from it. The grades of each quiz add up to 100.
 */
export interface QuizQuestion {
  id: string;
  titleName: string;
  /** 1 single choice, 2 multiple choice, 3 fill-in. */
  type: '1' | '2' | '3';
  grade: number;
  /** In the order of their letters. For a fill-in: keywords, one of which a right answer contains, or none if any answer is right. */
  options: { content: string; correct: boolean }[];
}

/** The quiz that follows a course. */
export interface CourseQuiz {
  id: string;
  courseId: string;
  questionName: string;
  questionDesc: string;
  questions: QuizQuestion[];
}

/** One attempt at a course's quiz. */
interface QuizResult {
  userId: string;
  courseId: string;
  /**
   * Points out of 100. The seeded 80 on course 2101 fits one missed question worth 20, and the
   * same user's comment on that course mentions this score.
   */
  score: number;
}

const TYPES = { 单选: '1', 多选: '2', 填空: '3' } as const;

/** Options are separated by "；", and "*" marks the correct ones. */
type Row = [type: keyof typeof TYPES, grade: number, titleName: string, options: string];

/**
 * For course 2101 the quiz id is 92101 and its first question 921011, so moving a question changes
 * its id. A leading "*" makes an option correct and is cut from the text: "*两条" becomes 两条.
 */
const quiz = (courseId: string, questionName: string, questionDesc: string, rows: Row[]): CourseQuiz => ({
  id: `9${courseId}`,
  courseId,
  questionName,
  questionDesc,
  questions: rows.map(([type, grade, titleName, options], index) => ({
    id: `9${courseId}${index + 1}`,
    titleName,
    type: TYPES[type],
    grade,
    options: options
      .split('；')
      .map((text) => ({ content: text.replace('*', ''), correct: text[0] === '*' })),
  })),
});

// prettier-ignore
export const seedCourseQuizzes = () => ({
  courseQuizzes: [
    quiz('2101', '家庭火灾逃生测验', '四道题，看看起火时你会不会做对选择。', [
      ['单选', 20, '楼道里有浓烟，门把手已经发烫，这时应该怎么做？', '开门冲下楼；*关紧房门，堵住门缝后报警；乘电梯下楼；躲进衣柜'],
      ['多选', 30, '穿过有烟的走廊时，哪些做法是对的？', '*弯腰或匍匐前进；回屋取贵重物品；*沿着墙根走；*随手关上身后的门'],
      ['单选', 20, '家庭逃生图上，每个房间至少要标出几条出路？', '一条；*两条；四条'],
      ['填空', 30, '火警电话是多少？', '*119'],
    ]),
    quiz('2102', '灭火器使用测验', '提、拔、握、压，你都记住了吗？', [
      ['单选', 40, '灭火时，喷嘴应该对准哪里？', '火焰顶部；*火焰根部；烟最浓的地方'],
      ['多选', 60, '每月检查灭火器时要看什么？', '*压力表指针在绿区；*保险销完好；瓶身颜色是否鲜艳；*没有超过报废年限'],
    ]),
    quiz('2205', '化学实验安全测验', '进实验室之前，先答对这两道题。', [
      ['单选', 50, '稀释浓硫酸时，应该怎样倒？', '把水倒进酸里；*把酸沿杯壁慢慢倒进水里；两样同时倒'],
      ['多选', 50, '使用酒精灯时，哪些做法是对的？', '*用火柴点燃；用嘴吹灭；*用灯帽盖灭；燃着时添酒精'],
    ]),
    quiz('2408', '三级安全教育考核', '六十分合格，可以重考。', [
      ['多选', 40, '三级安全教育是哪三级？', '*公司级；*车间级；行业级；*班组级'],
      ['单选', 30, '发现设备的防护罩缺失，首先应该做什么？', '小心一点继续干；*停机并报告班组长；下班后再说'],
      ['填空', 30, '进入施工现场，头上必须戴什么？', '*安全帽'],
    ]),
    quiz('2601', '心肺复苏测验', '黄金四分钟里，每一步都不能错。', [
      ['单选', 30, '成人胸外按压的频率是每分钟多少次？', '60到80次；*100到120次；140次以上'],
      ['多选', 40, '使用AED时，哪些做法是对的？', '*先开机，听语音提示；*电极片贴在裸露的皮肤上；放电时按住患者；*放电后立即继续按压'],
      ['填空', 30, '每按压多少次，做两次人工呼吸？', '*30；*三十'],
    ]),
    quiz('2701', '反诈小测验', '骗子的话术，你能听出几句？', [
      ['单选', 50, '自称警察的人要你把钱转到“安全账户”，应该怎么办？', '先转一小笔试试；*挂断并拨打110核实；按要求共享屏幕'],
      ['多选', 50, '哪些信息不能告诉陌生人？', '*短信验证码；*银行卡密码；当地的天气；*身份证照片'],
    ]),
  ],
  quizResults: [{ userId: '10001', courseId: '2101', score: 80 }] as QuizResult[],
});

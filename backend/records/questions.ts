import { formatTime, HOUR } from '../core/time';

interface Option {
  content: string;
  correct: boolean;
  /** Votes besides those in `answers`. */
  others: number;
}

interface Question {
  questionName: string;
  /** 1 single choice, 2 multiple choice, 3 text. */
  questionType: '1' | '2' | '3';
  grade: number;
  /** For a text question: keywords, one of which a correct answer contains. */
  options: Option[];
}

/** The quiz, vote or survey below an article. */
export interface QuestionSet {
  questionTemplateId: string;
  informationId: string;
  /** 1 quiz, 2 vote, 3 survey. */
  contentType: '1' | '2' | '3';
  questionTemplateName: string;
  questionTemplateDesc: string;
  questions: Question[];
  /** By user and question: the indexes of the chosen options, or the text. */
  answers: Record<string, string[][]>;
  /** By user. */
  answerTimes?: Record<string, string>;
}

const TYPES = { 单选: '1', 多选: '2', 填空: '3' } as const;

/** Options are separated by "；"; "*" marks correct ones and ":" precedes the number of votes. */
const question = (type: keyof typeof TYPES, questionName: string, options = '', grade = 0): Question => ({
  questionName,
  questionType: TYPES[type],
  grade,
  options: options
    .split('；')
    .filter(Boolean)
    .map((option) => {
      const [, mark, content = '', votes] = /^(\*?)(.*?)(?::(\d+))?$/.exec(option) ?? [];
      return { content, correct: mark === '*', others: Number(votes ?? 0) };
    }),
});

const questionSets = (now: number): QuestionSet[] => [
  {
    questionTemplateId: '1',
    informationId: '3001',
    contentType: '1',
    questionTemplateName: '厨房防火小测验',
    questionTemplateDesc: '看完文章来答三道题，每人一次机会。',
    questions: [
      question(
        '单选',
        '油锅刚起火，第一步做什么？',
        '泼一勺水；*关掉灶具阀门；把锅端到水池；打开抽油烟机',
        30,
      ),
      question(
        '多选',
        '下面哪些东西可以用来盖住着火的油锅？',
        '*锅盖；滴水的抹布；*大一圈的平底锅；*灭火毯',
        40,
      ),
      question('填空', '火已经烧到橱柜，关上厨房门离开后应拨打哪个电话？', '*119', 30),
    ],
    answers: {},
  },
  {
    questionTemplateId: '2',
    informationId: '3002',
    contentType: '2',
    questionTemplateName: '你家的电动自行车停在哪里',
    questionTemplateDesc: '投完票就能看到大家的选择。',
    questions: [
      question(
        '单选',
        '平时在哪里充电？',
        '室外集中充电桩:612；单位车棚:238；楼道或家里:97；没有电动自行车:305',
      ),
      question(
        '多选',
        '你希望小区先解决哪几件事？',
        '多装充电桩:540；加遮雨棚:316；电梯阻车系统:402；夜间巡查:188',
      ),
    ],
    answers: {},
  },
  {
    questionTemplateId: '3',
    informationId: '3003',
    contentType: '3',
    questionTemplateName: '说说你家的插线板',
    questionTemplateDesc: '回答会帮助马师傅准备下一篇文章。',
    questions: [
      question('单选', '家里的插线板用了多久？', '不到一年；一到三年；三到八年；记不清了'),
      question('填空', '关于家庭用电，你最想知道什么？'),
    ],
    answers: {},
  },
  {
    questionTemplateId: '4',
    informationId: '3201',
    contentType: '1',
    questionTemplateName: '货车盲区小测验',
    questionTemplateDesc: '两道题，看看你会不会站错位置。',
    questions: [
      question('单选', '货车右转时，哪里最危险？', '*车身右侧的弯道内侧；马路对面；车后二十米', 60),
      question('单选', '遇到正在右转的货车，应该怎么做？', '加速抢过去；贴着车身一起转；*退后等它转完', 40),
    ],
    answers: { 20008: [['0'], ['2']], 20010: [['0'], ['0']] },
    answerTimes: { 20008: formatTime(now - 5.2 * HOUR), 20010: formatTime(now - 19.7 * HOUR) },
  },
];

export const seedQuestions = (now: number) => ({ questionSets: questionSets(now) });

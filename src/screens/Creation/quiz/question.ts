/*
 * Holds the rules of the quiz editor as pure functions. A `Question` is edited by `withType`,
 * `withLetter` and `withoutLastOption`, which return new objects and leave their argument alone,
 * so they suit React state. `problemOf` runs the checks for moving on or for publishing and gives
 * the first message that applies. `toStored` and `fromStored` convert between the screen's shape
 * and the draft's, and `quizRecord` turns a whole draft into the body that is sent.
 */
import type { QuestionType, QuizDraft, QuizEditorQuestion, QuizRecord } from '@/services/course';

export const SINGLE = 1;
const MULTIPLE = 2;
export const FILL_IN = 3;
export const TYPE_NAMES = { [SINGLE]: '单选', [MULTIPLE]: '多选', [FILL_IN]: '填空' };
export const LETTERS = 'ABCDEFGHIJ'.split('');

/** The question on screen. */
export interface Question {
  type: QuestionType;
  topic: string;
  grade: string;
  /** Texts, in the order of `LETTERS`. */
  options: string[];
  /** Letters, in the order in which they were chosen. */
  correct: string[];
}

export const NEW_QUESTION: Question = { type: SINGLE, topic: '', grade: '', options: [''], correct: [] };

/**
 * A fill-in starts from blank, so the topic goes too. Between the choice types the topic and
 * options stay. A single choice starts without an answer, while a multiple one keeps its letters:
 * ['B'] stays ['B'] and then fails `fewAnswers`.
 */
export function withType(question: Question, type: QuestionType): Question {
  if (type === FILL_IN) return { ...NEW_QUESTION, type };
  return { ...question, type, grade: '', correct: type === SINGLE ? [] : question.correct };
}

export function withLetter(question: Question, letter: string): Question {
  const { type, correct } = question;
  if (type === SINGLE) return { ...question, correct: [letter] };
  return {
    ...question,
    correct: correct.includes(letter) ? correct.filter((one) => one !== letter) : [...correct, letter],
  };
}

/**
 * The last letter goes along with the last option, or the answer would point at a row that is
 * gone: with three options, C leaves `correct`.
 */
export const withoutLastOption = ({ options, correct, ...rest }: Question): Question => ({
  ...rest,
  options: options.slice(0, -1),
  correct: correct.filter((letter) => letter !== LETTERS[options.length - 1]),
});

const isChoice = ({ type }: Question) => type !== FILL_IN;

const PROBLEMS = {
  // Number('') is 0 and Number('abc') is NaN, so a blank, zero or non-numeric score counts as
  // missing.
  noScore: ({ grade }) => !Number(grade),
  // Because of this check, moving on asks a blank choice question for its score first, but a blank
  // fill-in for its topic.
  noScoreOfChoice: (question) => isChoice(question) && !Number(question.grade),
  noTopic: ({ topic }) => !topic.trim(),
  oneOption: (question) => isChoice(question) && question.options.length < 2,
  emptyOption: (question) => isChoice(question) && question.options.some((text) => !text.trim()),
  noAnswer: ({ type, correct }) => type === SINGLE && !correct.length,
  fewAnswers: ({ type, correct }) => type === MULTIPLE && correct.length < 2,
} satisfies Record<string, (question: Question) => boolean>;

/** Moving on and publishing make the same checks, in another order and with other words. */
const CHECKS: Record<'next' | 'publish', [keyof typeof PROBLEMS, string][]> = {
  next: [
    ['noScoreOfChoice', '请输入分数'],
    ['noTopic', '请输入题目'],
    ['noScore', '请输入分数'],
    ['oneOption', '最少填写两个选项'],
    ['noAnswer', '请选择一个正确答案'],
    ['fewAnswers', '请选择两个或两个以上的正确答案'],
    ['emptyOption', '请输入答案'],
  ],
  publish: [
    ['noScore', '请输入分数'],
    ['noTopic', '请输入题目'],
    ['emptyOption', '请输入答案'],
    ['oneOption', '请最少输入两个选项'],
    ['fewAnswers', '请最少选择两个正确答案'],
    ['noAnswer', '请最少选择一个正确答案'],
  ],
};

/** What keeps the question from being stored, if anything. */
export const problemOf = (question: Question, action: keyof typeof CHECKS) =>
  CHECKS[action].find(([problem]) => PROBLEMS[problem](question))?.[1];

/**
 * `answer` keeps the order of choosing, the rows keep the order of the options: ['B', 'A'] gives
 * "B,A", with rows A and B both at 1. `fromStored` reads the rows, so the letters come back as
 * ['A', 'B'].
 */
export const toStored = (
  { type, topic, grade, options, correct }: Question,
  position: number,
): QuizEditorQuestion => ({
  topic,
  answer: correct.join(','),
  grade,
  quizTopicOptionList: (type === FILL_IN ? [] : options).map((content, index) => ({
    titleContent: content,
    content,
    mark: LETTERS[index]!,
    isValidity: correct.includes(LETTERS[index]!) ? 1 : 0,
  })),
  questionNum: position,
  questionType: type,
});

export const fromStored = ({
  questionType,
  topic,
  grade,
  quizTopicOptionList,
}: QuizEditorQuestion): Question => ({
  type: questionType,
  topic,
  grade,
  // A fill-in keeps one option row, in case its type is changed.
  options: questionType === FILL_IN ? [''] : quizTopicOptionList.map(({ content }) => content),
  correct: quizTopicOptionList.filter(({ isValidity }) => isValidity).map(({ mark }) => mark),
});

/**
 * Leaves out `answer` and `questionNum`: correctness travels in each row's `isValidity`, and the
 * position in the order of the list.
 */
export const quizRecord = ({ courseId, quizTitle, quizDescribe, quizTopicList }: QuizDraft): QuizRecord => ({
  courseId,
  questionName: quizTitle,
  questionDesc: quizDescribe,
  questionTiTitle: quizTopicList.map(({ questionType, topic, grade, quizTopicOptionList }) => ({
    type: questionType,
    titleName: topic,
    selected: 1,
    grade,
    detailsList: quizTopicOptionList,
  })),
});

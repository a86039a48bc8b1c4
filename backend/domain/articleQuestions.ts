/*
 * Shows, checks and marks the questions attached to an article. Answers live inside the question
 * set, keyed by user id: one list per question, in question order, holding option positions as
 * strings or a single typed text. Reading, vote counting and scoring rely on that shape, so it
 * must stay the same in all three.
 */
import type { Question, QuestionSet as QuestionSetRow } from '@/services/activity';
import { type Context, listOf, refuse, type Sent, textOf } from '../core/call';
import { formatTime } from '../core/time';
import type { Records } from '../records';
import type { QuestionSet } from '../records/questions';
import type { User } from '../records/users';

const NONE: Omit<QuestionSetRow, 'openTime'> = {
  questionTemplateId: '',
  questionTemplateName: '',
  questionTemplateDesc: '',
  questionList: [],
  contentType: '',
  userIsAnswer: 0,
};

/** An article's questions. Solutions and votes are only included once the user has answered. */
export function questionsOf({ questionSets }: Records, articleId: string, userId = ''): typeof NONE {
  const set = questionSets.find(({ informationId }) => informationId === articleId);
  if (!set) return NONE;
  const { questionTemplateId, questionTemplateName, questionTemplateDesc, contentType, answers } = set;
  const given = answers[userId];
  const questionList = set.questions.map(({ options, ...question }, number) => {
    if (question.questionType === '3') {
      return { ...question, questionDetailsList: given ? [{ content: given[number]![0]! }] : [] };
    }
    // Picks of all users for this question, flattened into one list. An option whose `others` is
    // 10 and whose position occurs twice here shows 12 votes.
    const all = Object.values(answers).flatMap((one) => one[number]!);
    const questionDetailsList = options.map(({ content, correct, others }, index) => ({
      content,
      sort: '',
      ...(given && {
        isChecked: given[number]!.includes(String(index)) ? 1 : 0,
        isValidity: correct ? 1 : 0,
        voteCnt: others + all.filter((one) => one === String(index)).length,
      }),
    }));
    // Counts picks rather than people, so a user who ticked two options adds 2. With `others` of
    // 10 and 5 and three stored picks the total is 18.
    const voteTotalCnt = options.reduce((sum, { others }) => sum + others, all.length);
    return { ...question, questionDetailsList, voteTotalCnt };
  });
  return {
    questionTemplateId,
    questionTemplateName,
    questionTemplateDesc,
    contentType,
    questionList,
    userIsAnswer: given ? 1 : 0,
  };
}

/** Refuses unless every question is answered. */
function readAnswers({ questions }: QuestionSet, sent?: Sent<Question[]>) {
  const answers = listOf(sent);
  return questions.map(({ questionType }, number) => {
    const options = listOf(answers[number]?.questionDetailsList);
    // Type '3' keeps its first text, and an empty one is filtered out so that it counts as
    // unanswered. For other types, flags 0, 1, 1 become ['1', '2']; type '1' must end up with
    // exactly one.
    const chosen =
      questionType === '3'
        ? [textOf(options[0]?.content)].filter(Boolean)
        : options.flatMap(({ isChecked }, index) => (String(isChecked) === '1' ? String(index) : []));
    if (!chosen.length || (questionType === '1' && chosen.length > 1)) refuse('您还有未答完的题');
    return chosen;
  });
}

export function scoreOf({ questions }: QuestionSet, answers: string[][]) {
  // There is no partial credit. A text is right if it contains the content of at least one option;
  // a choice must match every option, so with 0 and 2 correct, picking only 0 earns nothing.
  const isRight = ({ questionType, options }: (typeof questions)[number], answer: string[]) =>
    questionType === '3'
      ? options.some(({ content }) => answer[0]!.includes(content))
      : options.every(({ correct }, index) => correct === answer.includes(String(index)));
  return questions.reduce(
    (sum, question, number) => sum + (isRight(question, answers[number]!) ? question.grade : 0),
    0,
  );
}

/** Stores the user's only attempt and returns its score. */
export function submitAnswers(
  { records: { questionSets }, now }: Context,
  { userId }: User,
  id: string,
  sent?: Sent<Question[]>,
) {
  const set = questionSets.find(({ questionTemplateId }) => questionTemplateId === id);
  if (!set) refuse('题目不存在或已下架');
  if (set.answers[userId]) refuse('您已经作答过了');
  // Runs before anything is stored, so an incomplete form is refused without using up the attempt.
  const answers = readAnswers(set, sent);
  set.answers[userId] = answers;
  set.answerTimes = { ...set.answerTimes, [userId]: formatTime(now) };
  const score = scoreOf(set, answers);
  if (score === 100) return { score, speakContent: '全部答对，真厉害！' };
  return { score, speakContent: score >= 60 ? '不错，再看一遍文章会更稳。' : '先别灰心，文章里都有答案。' };
}

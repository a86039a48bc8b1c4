import type { QuestionSet as Shown, Score } from '@/services/activity';
import { type Handlers, refuse } from '../core/call';
import type { QuestionSet } from '../records/questions';

const NONE: Omit<Shown, 'openTime'> = {
  questionTemplateId: '',
  questionTemplateName: '',
  questionTemplateDesc: '',
  questionList: [],
  contentType: '',
  userIsAnswer: 0,
};

/** What is correct, and how others have voted, is told to those who have answered. */
function shown(set: QuestionSet, userId = ''): typeof NONE {
  const { questionTemplateId, questionTemplateName, questionTemplateDesc, contentType, answers } = set;
  const given = answers[userId];
  const questionList = set.questions.map(({ options, ...question }, number) => {
    if (question.questionType === '3') {
      return { ...question, questionDetailsList: given ? [{ content: given[number]![0]! }] : [] };
    }
    const all = Object.values(answers).flatMap((one) => one[number]!);
    const questionDetailsList = options.map(({ content, correct, others }, place) => ({
      content,
      sort: '',
      ...(given && {
        isChecked: given[number]!.includes(String(place)) ? 1 : 0,
        isValidity: correct ? 1 : 0,
        voteCnt: others + all.filter((one) => one === String(place)).length,
      }),
    }));
    const voteTotalCnt = options.reduce((sum, { others }) => sum + others, all.length);
    return { ...question, questionDetailsList, voteTotalCnt };
  });
  return {
    ...{ questionTemplateId, questionTemplateName, questionTemplateDesc, contentType, questionList },
    userIsAnswer: given ? 1 : 0,
  };
}

/** What the user has answered; every question must be. */
function readAnswers({ questions }: QuestionSet, sent: Shown['questionList'] = []) {
  return questions.map(({ questionType }, number) => {
    const options = sent[number]?.questionDetailsList ?? [];
    const chosen =
      questionType === '3'
        ? [options[0]?.content ?? ''].filter(Boolean)
        : options.flatMap(({ isChecked }, place) => (String(isChecked) === '1' ? String(place) : []));
    if (!chosen.length || (questionType === '1' && chosen.length > 1)) refuse('您还有未答完的题');
    return chosen;
  });
}

function scoreOf({ questions }: QuestionSet, answers: string[][]) {
  const isRight = ({ questionType, options }: (typeof questions)[number], answer: string[]) =>
    questionType === '3'
      ? options.some(({ content }) => answer[0]!.includes(content))
      : options.every(({ correct }, place) => correct === answer.includes(String(place)));
  return questions.reduce(
    (sum, question, number) => sum + (isRight(question, answers[number]!) ? question.grade : 0),
    0,
  );
}

export const userAnswer: Handlers = {
  'GET /activ/manage/getUserAnswerRecord': ({ records, text, signedIn, now }): Shown => {
    const set = records.questionSets.find(({ informationId }) => informationId === text('id'));
    return { ...(set ? shown(set, signedIn?.userId) : NONE), openTime: String(now) };
  },

  'POST /activ/manage/userAnswer': ({ records, text, user, body }): Score => {
    const { userId } = user();
    const set = records.questionSets.find(
      ({ questionTemplateId }) => questionTemplateId === text('questionTemplateId'),
    );
    if (!set) refuse('题目不存在或已下架');
    if (set.answers[userId]) refuse('您已经作答过了');
    const answers = readAnswers(set, (body as Shown).questionList);
    set.answers[userId] = answers;
    const score = scoreOf(set, answers);
    const speakContent =
      score === 100
        ? '全部答对，真厉害！'
        : score >= 60
          ? '不错，再看一遍文章会更稳。'
          : '先别灰心，文章里都有答案。';
    return { score, speakContent };
  },
};

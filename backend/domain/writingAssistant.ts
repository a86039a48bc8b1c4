/*
 * Produces article text and quizzes without a real model. Rewriting swaps fixed words and wraps
 * the body in a new title, opening and ending. A quiz takes one sentence from the article and
 * mixes it with sentences from visible articles of other categories.
 */
import type { Records } from '../records';
import type { Information } from '../records/information';
import type { QuestionSet } from '../records/questions';
import { stableNumber } from '../records/seeding';
import { visibleArticles } from './catalogue';

// Simulates a language model with simple rules.

const SYNONYMS = {
  不要: '切勿',
  如果: '一旦',
  应该: '应当',
  立即: '马上',
  然后: '接着',
  可能: '或许',
  检查: '查看',
};
/**
 * Built from the keys of the table, so each match is sure to have a replacement.
 */
const REPLACEABLE = new RegExp(Object.keys(SYNONYMS).join('|'), 'g');

export function rewrite({
  informationName,
  content,
  labels,
}: Pick<Information, 'informationName' | 'content' | 'labels'>) {
  const body = content.replace(REPLACEABLE, (word) => SYNONYMS[word as keyof typeof SYNONYMS]);
  const topic = labels[0] ?? '日常';
  return {
    informationName: `安全提醒：${informationName}`.slice(0, 50),
    content: `<p>说到${topic}安全，有几件小事常被忽略。</p>${body}<p>把这几条讲给家人听，用得上的时候才想得起来。</p>`,
  };
}

function firstSentence({ content, informationName }: Information) {
  // Block ends and line breaks become full stops before other tags go, or a heading would run into
  // its paragraph. "<h2>用电</h2><p>出门前请关闭电源。</p>" yields "用电" and "出门前请关闭电源"; the first is too
  // short, so the second is taken.
  const sentences = content
    .replace(/<\/(p|div|li|h\d)>|<br\b[^>]*>/g, '。')
    .replace(/<[^>]*>|&#?\w+;/g, '')
    .split(/[。！？]/);
  return (sentences.find((one) => one.trim().length > 5) ?? informationName).trim().slice(0, 40);
}

/** Asks which of four sentences is from the article. */
export function writeQuiz(records: Records, post: Information, questionTemplateId: string): QuestionSet {
  const own = firstSentence(post);
  const unrelated = visibleArticles(records).filter(({ categoryId }) => categoryId !== post.categoryId);
  const sentences = unrelated
    .map(firstSentence)
    .filter((one) => one !== own)
    .slice(0, 3);
  // The position derives from the article's id rather than from chance. If fewer sentences were
  // found than the index, splice appends at the end.
  sentences.splice(stableNumber(post.informationId, 0, 4), 0, own);
  // Correctness is judged by the text, which is why sentences equal to the article's own were
  // filtered out above.
  const options = sentences.map((content) => ({ content, correct: content === own, others: 0 }));
  return {
    questionTemplateId,
    informationId: post.informationId,
    contentType: '1',
    questionTemplateName: '读后小测验',
    questionTemplateDesc: '看完文章来答题，每人一次机会。',
    questions: [{ questionName: '下面哪句话出自本文？', questionType: '1', grade: 100, options }],
    answers: {},
  };
}

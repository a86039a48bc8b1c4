/*
 * Checks the pure functions behind the quiz editor: which problem is reported first, and what
 * changing type, answer or options does to a question.
 */
import {
  fromStored,
  problemOf,
  type Question,
  toStored,
  withLetter,
  withoutLastOption,
  withType,
} from './question';

/**
 * Passes both checks as it stands, so a row below fails only through its change. The answer is the
 * last option, which the removal test relies on.
 */
const complete: Question = { type: 1, topic: '题', grade: '10', options: ['甲', '乙', '丙'], correct: ['C'] };

// Each row holds a change, then the message for `next` and for `publish`; undefined means it
// passes. A score of `00` counts as missing. A fill-in without topic and score shows that the two
// actions check in a different order.
test.each<[Partial<Question>, string?, string?]>([
  [{}, undefined, undefined],
  [{ grade: '00', topic: '' }, '请输入分数', '请输入分数'],
  [{ type: 3, grade: '', topic: '' }, '请输入题目', '请输入分数'],
  [{ type: 3, options: [''], correct: [] }, undefined, undefined],
  [{ options: [''], correct: [] }, '最少填写两个选项', '请输入答案'],
  [{ options: ['甲'], correct: [] }, '最少填写两个选项', '请最少输入两个选项'],
  [{ options: ['甲', ''], correct: [] }, '请选择一个正确答案', '请输入答案'],
  [{ correct: [] }, '请选择一个正确答案', '请最少选择一个正确答案'],
  [{ type: 2 }, '请选择两个或两个以上的正确答案', '请最少选择两个正确答案'],
])('the checks of %j', (change, onNext, onPublish) => {
  const question = { ...complete, ...change };
  expect([problemOf(question, 'next'), problemOf(question, 'publish')]).toEqual([onNext, onPublish]);
});

test('removing the last option also removes it from the answer', () => {
  expect(withoutLastOption(complete)).toMatchObject({ options: ['甲', '乙'], correct: [] });
});

test('a multiple choice keeps its letters in the order chosen, and loses them as a single choice', () => {
  // C is already marked and survives the change to multiple choice, so adding A gives `C,A`, not
  // alphabetical order.
  const multiple = withLetter(withType(complete, 2), 'A');
  expect(toStored(multiple, 0).answer).toBe('C,A');
  expect(withType(multiple, 1)).toMatchObject({ grade: '', correct: [], options: complete.options });
});

test('a stored fill-in can become a choice question again', () => {
  const stored = toStored(withType(complete, 3), 0);
  expect(stored.quizTopicOptionList).toEqual([]);
  // One blank option comes back, so the editor has a row to type in.
  expect(withType(fromStored(stored), 1).options).toEqual(['']);
});

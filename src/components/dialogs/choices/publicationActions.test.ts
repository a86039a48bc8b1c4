/*
 * Checks the actions as a table of kinds and states. The labels are joined with spaces, so their
 * order counts as well, and an empty string means no actions.
 */
import { publicationActions } from './publicationActions';

/**
 * The codes for the kinds that `publicationActions` compares with.
 */
const ARTICLE = 1;
const NOTE = 2;
const COURSE = 3;
const PACKAGE = 4;

test.each([
  ['approved texts', [ARTICLE, NOTE], 2, 0, '修改 隐藏 删除 分享'],
  ['hidden texts', [ARTICLE, NOTE], '2', '1', '修改 显示 删除 分享'],
  ['approved courses and packages', [COURSE, PACKAGE], 2, 0, '分享'],
  ['whatever was rejected', [ARTICLE, NOTE, COURSE, PACKAGE], 3, 0, '修改 删除'],
  ['an article that waits', [ARTICLE], 4, 0, '修改 删除'],
  ['anything else that waits', [NOTE, COURSE, PACKAGE], 4, 0, ''],
  ['drafts', [ARTICLE, NOTE, COURSE, PACKAGE], 0, 0, ''],
  ['what is under review', [ARTICLE, NOTE, COURSE, PACKAGE], 1, 0, ''],
])('actions for %s', (_, kinds, auditStatus, isHide, labels) => {
  // Each case must hold for all its kinds; the hidden texts use string codes to show that '2'
  // works like 2.
  for (const kind of kinds) {
    const actions = publicationActions(kind, auditStatus, isHide);
    expect(actions.map(({ label }) => label).join(' ')).toBe(labels);
  }
});

/*
 * Checks the html helpers in both directions: typed text has to come back unchanged, and stored
 * markup has to give the right lines, blankness and cover.
 */
import { firstPicture, htmlToText, isBlankHtml, textToHtml } from './html';

test.each([
  '先 关火',
  'a < b && c > d',
  '<img src=x onerror=alert(1)>',
  '&amp; &#60;',
  '  缩进\n\n两个  空格 \n',
  '</p>',
])('typed text %j survives as text', (text) => {
  const html = textToHtml(text);
  // Without the outer paragraph and the breaks, a bare angle bracket or a double blank would mean
  // that something wasn't escaped.
  expect(html.replace(/^<p>|<br>|<\/p>$/g, '')).not.toMatch(/[<>]| {2}/);
  expect(htmlToText(html)).toBe(text);
});

test('paragraphs and list items of a stored post become lines', () => {
  expect(htmlToText('<p>一 <b>二</b></p><ul><li>三</li><li>&#60;四</li></ul>')).toBe('一 二\n三\n<四');
});

test.each([
  ['<div><br></div><p>&nbsp;</p>', true, ''],
  ['<video src="a.mp4"></video>', false, ''],
  [`<iframe src="a"></iframe><img data-src="b" src='c?x=1&amp;y=2'><img src="d">`, false, 'c?x=1&y=2'],
])('the body %s: blank %s, cover %j', (html, isBlank, cover) => {
  expect([isBlankHtml(html), firstPicture(html)]).toEqual([isBlank, cover]);
});

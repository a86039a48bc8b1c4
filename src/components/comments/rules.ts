const LONGEST = 200;

/** Plain ASCII counts once, everything else twice for each unit of its code. */
const lengthOf = (text: string) => text.replace(/[^ -~]/g, '··').length;

/** What is wrong with a comment; nothing if it can be sent. */
export function problemOf(text: string) {
  if (lengthOf(text) > LONGEST) return `最多只能输入${LONGEST}个字符`;
  return text ? undefined : '评论不能为空';
}

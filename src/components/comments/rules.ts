const MAX_LENGTH = 200;

/** Printable ASCII counts as 1, every other UTF-16 unit as 2. */
const lengthOf = (text: string) => text.replace(/[^ -~]/g, '··').length;

/** Returns the error text, or undefined for a valid comment. */
export function validateComment(text: string) {
  if (lengthOf(text) > MAX_LENGTH) return `最多只能输入${MAX_LENGTH}个字符`;
  return text ? undefined : '评论不能为空';
}

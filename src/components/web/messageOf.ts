import type { Code } from '@/base/codes';

const isPrimitive = (value: unknown) => typeof value !== 'object';

/** Only `ids` may be a list. */
const isValid = ([name, value]: [string, unknown]) =>
  name === 'ids' && Array.isArray(value) ? value.every(isPrimitive) : isPrimitive(value);

/** Parses a message from a web page and drops its malformed fields; anything but a JSON object has none. */
export function messageOf(text: string): Partial<Record<string, Code>> {
  try {
    return Object.fromEntries(Object.entries<Code>(JSON.parse(text)).filter(isValid));
  } catch {
    return {};
  }
}

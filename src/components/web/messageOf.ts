import type { Code } from '@/base/codes';

/** Parses a message from a web page; anything but a JSON object has no fields. */
export function messageOf(text: string): Partial<Record<string, Code>> {
  try {
    return Object(JSON.parse(text));
  } catch {
    return {};
  }
}

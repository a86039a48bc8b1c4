import type { Code } from '@/base/codes';

/** What a page tells the app; anything but a JSON record tells nothing. */
export function messageOf(text: string): Partial<Record<string, Code>> {
  try {
    return Object(JSON.parse(text));
  } catch {
    return {};
  }
}

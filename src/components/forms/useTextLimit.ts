import { useState } from 'react';
import { device } from '@/platform/device';

interface Options {
  value: string;
  limit?: number;
  onChange: (text: string) => void;
}

const PINYIN = /[a-z' \u2006]/g;

/** Shortens what was inserted into `before`, not the text after it. Never splits an emoji. */
function fit(text: string, before: string, limit: number) {
  if (text.length <= limit) return text;
  let kept = 0;
  while (kept < Math.min(before.length, limit) && text.at(-1 - kept) === before.at(-1 - kept)) kept += 1;
  const end = text.slice(text.length - kept).replace(/^[\udc00-\udfff]/, '');
  return text.slice(0, limit - end.length).replace(/[\ud800-\udbff]$/, '') + end;
}

/** The props of a text input that takes a limited number of characters. */
export function useTextLimit({ value, limit: usualLimit = Infinity, onChange }: Options) {
  // A stored text that is longer must not lose its end at the first key.
  const [limit] = useState(Math.max(usualLimit, value.length));
  const [typed, setTyped] = useState({ text: value, fitting: value });
  // The native limit of iOS cuts off pinyin while it is being composed, so there letters may exceed it for a while.
  const hasNativeLimit = device.os !== 'ios' && Number.isFinite(limit);
  return {
    value: typed.fitting === value ? typed.text : value,
    maxLength: hasNativeLimit ? limit : undefined,
    onChangeText: (text: string) => {
      const fitting = fit(text, value, limit);
      // Changing the value would end a composition, which may exceed `maxLength` too.
      const mayBeComposing = text.replace(PINYIN, '').length <= limit;
      setTyped({ text: mayBeComposing ? text : fitting, fitting });
      onChange(fitting);
    },
    onBlur: () => setTyped({ text: value, fitting: value }),
  };
}

/*
 * Keeps an editor's title and content in a ref, and in state only whether they pass the check.
 */
import { useRef, useState } from 'react';

export interface Writing {
  title: string;
  content: string;
}

export const NO_WRITING: Writing = { title: '', content: '' };

/**
 * Text of nothing but spaces counts as empty.
 */
export const isFilled = ({ title, content }: Writing) => !!title.trim() && !!content.trim();

/** What an editor's fields hold. Typing renders the page only when `isComplete` changes. */
export function useWriting(initial: Writing, check = isFilled) {
  const latest = useRef(initial);
  const [isComplete, setComplete] = useState(() => check(initial));
  return {
    initial,
    isComplete,
    read: () => latest.current,
    change: (part: Partial<Writing>) => {
      // Merges the part, so a new title keeps the content. The check needs the merged text, hence
      // this order.
      latest.current = { ...latest.current, ...part };
      setComplete(check(latest.current));
    },
  };
}

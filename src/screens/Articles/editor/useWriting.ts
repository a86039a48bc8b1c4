import { useRef, useState } from 'react';

export interface Writing {
  title: string;
  content: string;
}

export const NO_WRITING: Writing = { title: '', content: '' };

const isBlankText = (text: string) => !text.trim();

export const isFilled = ({ title, content }: Writing) => !!title.trim() && !!content.trim();

/** What an editor's fields hold. Typing renders the page only when `isStarted` or `isComplete` changes. */
export function useWriting(initial: Writing, isBlank = isBlankText) {
  const latest = useRef(initial);
  const countFilled = ({ title, content }: Writing) => Number(!!title.trim()) + Number(!isBlank(content));
  const [filled, setFilled] = useState(() => countFilled(initial));
  return {
    initial,
    /** Has a title or a text. */
    isStarted: filled > 0,
    /** Has both. */
    isComplete: filled === 2,
    read: () => latest.current,
    change: (part: Partial<Writing>) => {
      latest.current = { ...latest.current, ...part };
      setFilled(countFilled(latest.current));
    },
  };
}

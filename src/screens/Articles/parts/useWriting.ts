import { useRef, useState } from 'react';

export interface Writing {
  title: string;
  content: string;
}

export const NO_WRITING: Writing = { title: '', content: '' };

export const isFilled = ({ title, content }: Writing) => !!title.trim() && !!content.trim();

/** What an editor's fields hold. Typing renders the page only when the result of `test` changes. */
export function useWriting(initial: Writing, test = isFilled) {
  const latest = useRef(initial);
  const [passesTest, setPassesTest] = useState(() => test(initial));
  return {
    initial,
    passesTest,
    read: () => latest.current,
    change: (part: Partial<Writing>) => {
      latest.current = { ...latest.current, ...part };
      setPassesTest(test(latest.current));
    },
  };
}

import { useRef, useState } from 'react';

/** The text of a search field. Later pages keep the keyword of page 1, whatever has been typed since. */
export function useKeyword(initial: string) {
  const [text, setText] = useState(initial);
  const searched = useRef(initial);
  const forPage = (page: number) => {
    if (page === 1) searched.current = text;
    return searched.current;
  };
  return { text, setText, forPage };
}

/*
 * Fetches a post by its id and calls `children` with two things: title and body as plain text for
 * the fields, and the untouched post for what else the editor must send back. A post without
 * content gives an empty text.
 */
import type { ReactNode } from 'react';
import type { Code } from '@/base/codes';
import { getInformationDetails, type InformationDetails } from '@/services/information';
import { useAnswer } from '@/shell/useAnswer';
import { htmlToText } from '../editor/html';
import type { Writing } from '../editor/useWriting';
import { WhenLoaded } from '../editor/WhenLoaded';

interface Props {
  id: Code;
  title?: string;
  children: (text: Writing, post: InformationDetails) => ReactNode;
}

/** Loads a published note and gives its editor the plain text. */
export function LoadedPost({ id, title, children }: Props) {
  const answer = useAnswer(() => getInformationDetails(id), {
    key: id,
    requires: (post) => post.informationName,
  });
  return (
    <WhenLoaded title={title} answer={answer}>
      {(post) => children({ title: post.informationName, content: htmlToText(post.content ?? '') }, post)}
    </WhenLoaded>
  );
}

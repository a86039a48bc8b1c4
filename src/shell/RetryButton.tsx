/*
 * Draws the outlined retry button; `useRetry` wraps the handler and supplies the busy state, while
 * callers choose only colour, size and style.
 */
import type { ComponentProps } from 'react';
import { Button } from './Button';
import { useRetry } from './useRetry';

interface Props extends Pick<ComponentProps<typeof Button>, 'color' | 'size' | 'style'> {
  onPress: () => unknown;
}

export function RetryButton({ onPress, ...look }: Props) {
  const { isRetrying, retry } = useRetry(onPress);
  return <Button {...look} title="刷新" variant="outline" busy={isRetrying} onPress={retry} />;
}

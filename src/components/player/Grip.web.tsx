/*
 * Lays a transparent range input over the slider, so the browser itself handles dragging and the
 * keyboard. Its value is controlled by the parent, which has to feed each `onMove` back as
 * `value`.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import type { GripProps } from './Grip';

export function Grip({ label, value, max, onMove, onRelease }: GripProps) {
  const input = useRef<HTMLInputElement>(null);
  // React's onChange fires on every step; the native event fires only on release.
  const release = useEffectEvent(() => onRelease(Number(input.current?.value)));
  // Attaching once is enough: `release` is an effect event and calls the `onRelease` of the latest
  // render.
  useEffect(() => {
    const node = input.current!;
    const listener = () => release();
    node.addEventListener('change', listener);
    return () => node.removeEventListener('change', listener);
  }, []);
  return (
    <input
      ref={input}
      type="range"
      aria-label={label}
      max={max}
      step="any"
      value={value}
      style={{
        position: 'absolute',
        width: '100%',
        height: '100%',
        margin: 0,
        opacity: 0,
        cursor: 'pointer',
      }}
      onChange={({ currentTarget }) => onMove(Number(currentTarget.value))}
    />
  );
}

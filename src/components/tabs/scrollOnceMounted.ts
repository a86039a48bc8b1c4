import type { ScrollView } from 'react-native';

/**
 * For a layout effect: scrolls to what has just been rendered. Android runs a scroll command before it mounts the new
 * views, and stops at the end of the old ones, so the command is repeated two frames later. Returns the cleanup.
 */
export function scrollOnceMounted(view: ScrollView | null, place: { x?: number; y?: number }) {
  const scroll = () => view?.scrollTo({ ...place, animated: false });
  scroll();
  let frame = requestAnimationFrame(() => {
    frame = requestAnimationFrame(scroll);
  });
  return () => cancelAnimationFrame(frame);
}

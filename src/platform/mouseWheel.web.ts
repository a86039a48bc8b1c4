import type * as phone from './mouseWheel';

export const onMouseWheel: typeof phone.onMouseWheel = (view, turn) => {
  const node: HTMLElement = view?.getScrollableNode();
  const listener = (event: WheelEvent) => {
    // A touchpad scrolls in small steps, which the browser does well by itself.
    if (!event.deltaMode && Math.abs(event.deltaY) < 50) return;
    event.preventDefault();
    turn(Math.sign(event.deltaY));
  };
  node.addEventListener('wheel', listener, { passive: false });
  return () => node.removeEventListener('wheel', listener);
};

import type * as phone from './mouse';

const scrolls = (node: Element, axis: 'x' | 'y') => {
  const style = getComputedStyle(node);
  return axis === 'x'
    ? node.scrollWidth > node.clientWidth && /auto|scroll/.test(style.overflowX)
    : node.scrollHeight > node.clientHeight && /auto|scroll/.test(style.overflowY);
};

const above = (node: Element | null, axis: 'x' | 'y'): Element | undefined =>
  node ? (scrolls(node, axis) ? node : above(node.parentElement, axis)) : undefined;

/** A mouse drags what a finger would drag: pages, strips and lists. */
export const dragWithMouse: typeof phone.dragWithMouse = () => {
  let from: PointerEvent | undefined;
  let dragged: { node: HTMLElement; sideways: boolean; paged: boolean } | undefined;

  addEventListener('pointerdown', (event) => {
    const typing = (event.target as Element).closest('input, textarea, [contenteditable]');
    if (event.pointerType === 'mouse' && event.button === 0 && !typing) from = event;
  });
  addEventListener('pointermove', (event) => {
    if (!from) return;
    const [x, y] = [event.clientX - from.clientX, event.clientY - from.clientY];
    if (!dragged && Math.hypot(x, y) > 6) {
      const sideways = Math.abs(x) > Math.abs(y);
      const node = above(from.target as Element, sideways ? 'x' : 'y') as HTMLElement | undefined;
      if (!node) return void (from = undefined);
      dragged = { node, sideways, paged: getComputedStyle(node).scrollSnapType.startsWith('x') };
      node.style.scrollSnapType = 'none';
    }
    dragged?.node.scrollBy(dragged.sideways ? -event.movementX : 0, dragged.sideways ? 0 : -event.movementY);
  });
  addEventListener('pointerup', (event) => {
    if (dragged) {
      // The click that ends a drag presses nothing.
      const swallow = (click: Event) => click.stopPropagation();
      addEventListener('click', swallow, { capture: true, once: true });
      setTimeout(() => removeEventListener('click', swallow, { capture: true }));
      rest(dragged.node, dragged.paged ? event.clientX - from!.clientX : 0);
    }
    from = dragged = undefined;
  });
};

/** Pages come to rest on the next one, whichever way they were pushed. */
function rest(node: HTMLElement, pushed: number) {
  const page = node.scrollLeft / node.clientWidth;
  const left = Math[pushed < 0 ? 'ceil' : 'floor'](page) * node.clientWidth;
  const settle = () => {
    // The end of the drag itself is told as well.
    if (pushed && Math.abs(node.scrollLeft - left) > 1) return;
    node.style.scrollSnapType = '';
    node.removeEventListener('scrollend', settle);
  };
  node.addEventListener('scrollend', settle);
  // Not scrollTo: the toolkit has put a method of its own there.
  if (pushed) node.scroll({ left, behavior: 'smooth' });
  settle();
}

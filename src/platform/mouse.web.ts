/*
 * Window-wide pointer listeners turn a drag with the left mouse button into scrolling of the
 * nearest scrollable ancestor. `from` holds the press and `dragged` the view chosen for it;
 * pointerdown, pointermove and pointerup share one gesture through these two variables, and
 * pointerup clears both. The axis is fixed once, when the drag starts. Snapping stays off from
 * then until `snap` has brought a pager to its page.
 */
import type * as phone from './mouse';

const canScroll = (node: Element, axis: 'x' | 'y') => {
  const style = getComputedStyle(node);
  return axis === 'x'
    ? node.scrollWidth > node.clientWidth && /auto|scroll/.test(style.overflowX)
    : node.scrollHeight > node.clientHeight && /auto|scroll/.test(style.overflowY);
};

const scrollParent = (node: Element | null, axis: 'x' | 'y'): Element | undefined =>
  node ? (canScroll(node, axis) ? node : scrollParent(node.parentElement, axis)) : undefined;

/** Lets a mouse drag scroll views as a finger would. */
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
    // Up to 6 pixels still count as a click. A move of (5, 4) is 6.4 long and starts a sideways
    // drag, as 5 > 4.
    if (!dragged && Math.hypot(x, y) > 6) {
      const sideways = Math.abs(x) > Math.abs(y);
      const node = scrollParent(from.target as Element, sideways ? 'x' : 'y') as HTMLElement | undefined;
      if (!node) return void (from = undefined);
      // Read before the next line sets an inline 'none', which would otherwise be the computed
      // value.
      dragged = { node, sideways, paged: getComputedStyle(node).scrollSnapType.startsWith('x') };
      node.style.scrollSnapType = 'none';
    }
    dragged?.node.scrollBy(dragged.sideways ? -event.movementX : 0, dragged.sideways ? 0 : -event.movementY);
  });
  addEventListener('pointerup', (event) => {
    if (dragged) {
      // The click that ends a drag must not press anything.
      const swallow = (click: Event) => click.stopPropagation();
      addEventListener('click', swallow, { capture: true, once: true });
      // A drag may end without a click; the listener must then go, or it would swallow the next
      // real one.
      setTimeout(() => removeEventListener('click', swallow, { capture: true }));
      snap(dragged.node, dragged.paged ? event.clientX - from!.clientX : 0);
    }
    from = dragged = undefined;
  });
};

/** Snaps a pager to the next page in the direction of the drag. */
function snap(node: HTMLElement, distance: number) {
  const page = node.scrollLeft / node.clientWidth;
  // With pages 400 wide and `scrollLeft` 500, `page` is 1.25: a drag to the left goes on to 800,
  // one to the right back to 400.
  const left = Math[distance < 0 ? 'ceil' : 'floor'](page) * node.clientWidth;
  const settle = () => {
    // `scrollend` also fires for the drag itself.
    if (distance && Math.abs(node.scrollLeft - left) > 1) return;
    node.style.scrollSnapType = '';
    node.removeEventListener('scrollend', settle);
  };
  node.addEventListener('scrollend', settle);
  // react-native-web overrides `scrollTo` on this element.
  if (distance) node.scroll({ left, behavior: 'smooth' });
  // Restores snapping at once if there was no paging or the pager already stands at `left`, where
  // no `scrollend` may follow.
  settle();
}

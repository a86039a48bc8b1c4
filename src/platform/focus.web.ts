/*
 * Keeps focus in the topmost open dialog by making its siblings inert. Opening and closing a
 * dialog both recompute this for its parent element.
 */
import type * as phone from './focus';

/** The dialogs that are open. */
const open = new Set<Element>();

/** Makes everything on a page inert except its topmost dialog. */
function update(page: Element) {
  const siblings = [...page.children].filter((child) => child instanceof HTMLElement);
  const zIndex = (child: Element) => Number(getComputedStyle(child).zIndex);
  const dialogs = siblings.filter((child) => open.has(child));
  // On equal z-index the later sibling wins, as it is painted above. Without an open dialog the
  // result is undefined, which makes every sibling usable again.
  const top = dialogs.reduce<HTMLElement | undefined>(
    (highest, child) => (highest && zIndex(highest) > zIndex(child) ? highest : child),
    undefined,
  );
  for (const child of siblings) child.inert = !!top && child !== top;
}

export const trapFocus: typeof phone.trapFocus = (dialog) => {
  const node = dialog as HTMLElement | null;
  const page = node?.parentElement;
  if (!page) return () => {};
  open.add(node);
  update(page);
  return () => {
    open.delete(node);
    update(page);
  };
};

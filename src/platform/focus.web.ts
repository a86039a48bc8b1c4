import type * as phone from './focus';

/** The dialogs that are open. */
const open = new Set<Element>();

/** Of all that lies on a page, only its highest dialog can be reached. */
function update(page: Element) {
  const all = [...page.children].filter((one) => one instanceof HTMLElement);
  const layer = (one: Element) => Number(getComputedStyle(one).zIndex);
  const dialogs = all.filter((one) => open.has(one));
  const top = dialogs.reduce<HTMLElement | undefined>(
    (highest, one) => (highest && layer(highest) > layer(one) ? highest : one),
    undefined,
  );
  for (const one of all) one.inert = !!top && one !== top;
}

export const holdFocus: typeof phone.holdFocus = (dialog) => {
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

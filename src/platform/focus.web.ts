import type * as phone from './focus';

export const holdFocus: typeof phone.holdFocus = (dialog) => {
  const node = dialog as HTMLElement | null;
  const behind = [...(node?.parentElement?.children ?? [])].filter(
    (one): one is HTMLElement => one instanceof HTMLElement && one !== node && !one.inert,
  );
  for (const one of behind) one.inert = true;
  return () => {
    for (const one of behind) one.inert = false;
  };
};

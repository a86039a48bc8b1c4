import type { album as Album } from './album';

/** A browser has no album: it downloads the file. */
export const album: typeof Album = {
  allowed: async () => true,
  ask: async () => true,
  save: async (path) => {
    const answer = await fetch(path);
    if (!answer.ok) throw new Error(answer.statusText);
    const file = await answer.blob();
    const link = document.createElement('a');
    link.href = URL.createObjectURL(file);
    link.download = `Quorilex.${file.type.split('/')[1]?.replace('jpeg', 'jpg')}`;
    link.click();
    // Not at once: some browsers begin to read a little later.
    setTimeout(() => URL.revokeObjectURL(link.href), 10_000);
  },
};

import type { album as Album } from './album';

/** A browser has no album: it downloads the file. */
export const album: typeof Album = {
  allowed: async () => true,
  ask: async () => true,
  save: async (path) => {
    const response = await fetch(path);
    if (!response.ok) throw new Error(response.statusText);
    const file = await response.blob();
    const link = document.createElement('a');
    link.href = URL.createObjectURL(file);
    link.download = `Quorilex.${file.type.split('/')[1]?.replace('jpeg', 'jpg')}`;
    link.click();
    // Some browsers start reading the file a little later.
    setTimeout(() => URL.revokeObjectURL(link.href), 10_000);
  },
};

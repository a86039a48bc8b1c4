import { create } from 'zustand';
import { createQueue } from '@/base/queue';
import { UserDefaults } from '@/base/storage';

const KEY = 'HistoryKeywordStorageKey';

const useHistory = create<{ words: string[] }>(() => ({ words: [] }));

/** This device's past search words, newest first. */
export const useSearchHistory = () => useHistory(({ words }) => words);

/** Serialises storage access, so that a word added during the first read is not overwritten. */
const enqueue = createQueue();

const change = (next: (words: string[]) => string[]) =>
  void enqueue(() => {
    const words = next(useHistory.getState().words);
    useHistory.setState({ words });
    return UserDefaults.setObject(KEY, words);
  });

export const searchHistory = {
  read: () =>
    void enqueue(async () => {
      const stored: unknown = await UserDefaults.objectForKey(KEY);
      const isValid = Array.isArray(stored) && stored.every((word) => typeof word === 'string');
      useHistory.setState({ words: isValid ? stored : [] });
    }),
  add: (word: string) => change((words) => [word, ...words.filter((one) => one !== word)]),
  clear: () => change(() => []),
};

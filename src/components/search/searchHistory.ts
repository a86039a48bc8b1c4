import { create } from 'zustand';
import { UserDefaults } from '@/base/storage';

const KEY = 'HistoryKeywordStorageKey';

const useHistory = create<{ words: string[] }>(() => ({ words: [] }));

/** What has been searched for on this phone, newest first. */
export const useSearchHistory = () => useHistory(({ words }) => words);

let last = Promise.resolve();
/** One after the other: a search made while the stored words are still being read comes on top of them. */
const inTurn = (step: () => Promise<void>) => void (last = last.then(step));

const change = (next: (words: string[]) => string[]) =>
  inTurn(() => {
    const words = next(useHistory.getState().words);
    useHistory.setState({ words });
    return UserDefaults.setObject(KEY, words);
  });

export const searchHistory = {
  read: () =>
    inTurn(async () => {
      const stored: unknown = await UserDefaults.objectForKey(KEY);
      const sound = Array.isArray(stored) && stored.every((word) => typeof word === 'string');
      useHistory.setState({ words: sound ? stored : [] });
    }),
  add: (word: string) => change((words) => [word, ...words.filter((one) => one !== word)]),
  clear: () => change(() => []),
};

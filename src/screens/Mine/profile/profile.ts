/*
 * Reads the stored user as a full profile update, derives birthday and age from a date, and saves
 * a profile. A successful save patches the store first and then refetches the user without waiting
 * for it.
 */
import { dayText } from '@/base/time';
import { postUpdate, PROFILE_FIELDS, type ProfileUpdate } from '@/services/user';
import { fetchUserInfo, patchUser, user } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';

export const storedProfile = () =>
  Object.fromEntries(PROFILE_FIELDS.map((field) => [field, user(field)])) as ProfileUpdate;

/**
 * Turns 2005-03-15 into 03-15, so that comparing the texts follows the calendar.
 */
const monthAndDay = (date: Date) => dayText(date).slice(5);

export function birthdayFields(born: Date, today: Date) {
  const years = today.getFullYear() - born.getFullYear();
  const age = monthAndDay(today) < monthAndDay(born) ? years - 1 : years;
  return { birthday: dayText(born), age: String(Math.max(0, age)) };
}

type FollowUps = Partial<Record<'onSuccess' | 'onSuccessIfMounted', () => void>>;

/** Saves the whole profile. The store has it at once, so that the next save can't send the old values. */
export function useSaveProfile() {
  const submit = useSubmit();
  const save = (profile: ProfileUpdate, { onSuccess, onSuccessIfMounted }: FollowUps) =>
    void submit(() => postUpdate(profile), {
      done: '修改成功',
      // The caller's onSuccess runs after the patch, but doesn't wait for the refetch.
      onSuccess: () => {
        patchUser(profile);
        void fetchUserInfo();
        onSuccess?.();
      },
      onSuccessIfMounted,
    });
  return { save, busy: submit.busy };
}

import type { Jump } from '@/components/jump';

type Targets = Partial<Record<string, Jump>>;

const SHARED: Targets = { Personal: { route: 'Personal' }, Signin: { route: 'Signin' } };

/** Where the task centre leads, by `skipUrl`. */
export const TASK_TARGETS: Targets = {
  ...SHARED,
  Find: { resetToTabs: 1 },
  'Find-1': { resetToTabs: 1 },
  CreationCenter: { tab: 'CreationCenter' },
  ShareMoney: { route: 'ShareMoney' },
  ActivityCenter: { route: 'ActivityCenter' },
};

/** The same for the two older task screens. */
export const OLDER_TASK_TARGETS: Targets = {
  ...SHARED,
  Find: { tab: 'Find' },
  MyPost: { route: 'MyPost' },
  Share: { route: 'BlueShareMoney' },
};

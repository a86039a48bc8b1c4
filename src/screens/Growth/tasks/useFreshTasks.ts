import { emit } from '@/base/events';
import { useReloadOnReturn } from '@/shell/useOnFocus';

/** Tasks are done on other screens, and most of those don't announce it. */
export const useFreshTasks = () => useReloadOnReturn(() => emit('ChangeReload'));

import { useRef } from 'react';
import type { EventName } from '@/base/events';
import { getSysIntro } from '@/services/basics';
import type { Dialog } from '@/shell/Overlay';
import { useAnswer } from '@/shell/useAnswer';
import type { RuleModal } from './cards';

const INTRO_TYPES = { tasks: 2, signIn: 3, newbieTasks: 7, medals: 9, subsidies: 10 };

/** Loads a page's rules on mount. `dialog`, rendered last, shows whatever has arrived by then. */
export function useRules(topic: keyof typeof INTRO_TYPES, Modal: typeof RuleModal, reloadOn?: EventName[]) {
  const dialog = useRef<Dialog<[content?: string]>>(null);
  const rules = useAnswer(() => getSysIntro(INTRO_TYPES[topic]), { reloadOn, keepOnError: true });
  return { show: () => dialog.current?.show(rules.value?.content ?? ''), dialog: <Modal ref={dialog} /> };
}

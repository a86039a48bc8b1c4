import { useRef } from 'react';
import { SubsidyRuleModal } from '@/components/dialogs/cards/htmlCards';
import { getSysIntro } from '@/services/basics';
import type { Dialog } from '@/shell/Overlay';
import { useAnswer } from '@/shell/useAnswer';

const SUBSIDY_RULES = 10;

/** Loads the rule text when the screen opens. Render `dialog` last in the screen. */
export function useSubsidyRules() {
  const modal = useRef<Dialog<[content?: string]>>(null);
  const { value } = useAnswer(() => getSysIntro(SUBSIDY_RULES));
  return {
    show: () => modal.current?.show(value?.content ?? ''),
    dialog: <SubsidyRuleModal ref={modal} />,
  };
}

/*
 * Bundles the subsidy sheet with its rules dialog, so that a screen renders both through `dialogs`
 * and opens the sheet with the choice now in force.
 */
import { useRef } from 'react';
import { SubsidyRuleModal } from '@/components/dialogs/cards/cards';
import { useRules } from '@/components/dialogs/cards/useRules';
import { type Dialog, dialog } from '@/shell/Overlay';
import type { SubsidyChoice } from './choice';
import type { SubsidySheetProps } from './SubsidySheet';

/**
 * `SubsidySheet` is imported above for its types only. A normal import would load the module at
 * once and defeat the dynamic one.
 */
const SubsidyModal = dialog<SubsidySheetProps, [applied: SubsidyChoice]>(() => import('./SubsidySheet'), {
  place: 'bottom',
  fadeOut: 200,
});

/** Lets the user pick one subsidy, or none. Render `dialogs` last in the screen. */
export function useSubsidySheet(props: Omit<SubsidySheetProps, 'onRules'>) {
  const sheet = useRef<Dialog<[applied: SubsidyChoice]>>(null);
  const rules = useRules('subsidies', SubsidyRuleModal);
  return {
    show: (applied: SubsidyChoice) => sheet.current?.show(applied),
    dialogs: (
      <>
        <SubsidyModal ref={sheet} {...props} onRules={rules.show} />
        {rules.dialog}
      </>
    ),
  };
}

/*
 * Keeps the terms of an order together with the sheets that change them. `choose` opens the sheet
 * for a term, the sheet reports back through `change`, and the caller has to render `dialogs`, or
 * the refs stay empty and nothing opens. Terms that depend on each other are cleared together: a
 * new contract drops the subject, and a new start date may drop the end date.
 */
import { useRef, useState } from 'react';
import type { Code } from '@/base/codes';
import { dayText } from '@/base/time';
import { CalendarModal } from '@/components/dialogs/pickers/pickers';
import {
  type ContractRecord,
  getJointResList,
  getSelectServiceFeeRules,
  type ServiceFeeRule,
} from '@/services/companyContract';
import { toast } from '@/shell/feedback';
import type { Dialog } from '@/shell/Overlay';
import { useAnswer } from '@/shell/useAnswer';
import { user } from '@/shell/user';
import { ContractModal, RuleModal, SubjectModal } from './sheets';

/** How far past this year a service period may reach. */
const YEARS_AHEAD = 5;

interface Terms {
  contract?: ContractRecord;
  rule?: ServiceFeeRule;
  /** The fee, or the rate in percent, as typed. */
  fee: string;
  subject?: string;
  start?: string;
  end?: string;
}

/** The terms that are picked, not typed. */
export type ChosenTerm = Exclude<keyof Terms, 'fee'>;

/** The terms of a purchase order, and the sheets in which they are chosen. */
export function useTerms() {
  const [chosen, setChosen] = useState<Terms>({ fee: '0.00' });
  // Merges into the latest state, so two changes in a row don't overwrite each other.
  const change = (some: Partial<Terms>) => setChosen((before) => ({ ...before, ...some }));
  // Loaded when the contract sheet opens, not with the screen.
  const contracts = useAnswer(() => getJointResList(user('companyId')), {
    manual: true,
    fallback: [],
    keepOnError: true,
  });
  const rules = useAnswer(getSelectServiceFeeRules, { fallback: [], keepOnError: true });
  // The first rule applies until one is chosen, so callers read `terms` and not `chosen`.
  const terms = { ...chosen, rule: chosen.rule ?? rules.value?.[0] };
  const { contract, start, end } = terms;
  // Fixed when the screen mounts, so the pickers' range stays the same while it is open.
  const [lastYear] = useState(() => new Date().getFullYear() + YEARS_AHEAD);

  const contractSheet = useRef<Dialog>(null);
  const ruleSheet = useRef<Dialog>(null);
  const subjectSheet = useRef<Dialog<[contractId: Code]>>(null);
  const startPicker = useRef<Dialog>(null);
  const endPicker = useRef<Dialog>(null);

  const choose = (term: ChosenTerm) => {
    switch (term) {
      case 'contract':
        void contracts.reload();
        return contractSheet.current?.show();
      case 'rule':
        // A fee must not turn into a rate.
        change({ rule: undefined, fee: '' });
        void rules.reload();
        return ruleSheet.current?.show();
      case 'subject':
        // The sheet can't fetch its subjects without a contract id.
        return contract ? subjectSheet.current?.show(contract.id) : toast('请先选择合同编号');
      case 'start':
        return startPicker.current?.show();
      case 'end':
        return start ? endPicker.current?.show() : toast('请先选择开始时间');
    }
  };
  // Days are texts such as '2026-12-31', which sort by date. With an end of 2027-12-31, a start in
  // 2027-06 keeps it and a start in 2028 clears it.
  const setStart = (day: string) => change({ start: day, end: end && end > day ? end : undefined });
  // The end must be later than the start; the same day is refused and the earlier end stays.
  const setEnd = (day: string) =>
    start && day > start ? change({ end: day }) : toast('结束时间必须大于开始时间');

  const dialogs = (
    <>
      <ContractModal
        ref={contractSheet}
        answer={contracts}
        labelOf={({ jointRes }) => jointRes}
        chosen={contract?.jointRes}
        onChoose={(next) => change({ contract: next, subject: undefined })}
      />
      <RuleModal
        ref={ruleSheet}
        rows={2}
        answer={rules}
        labelOf={({ value }) => value}
        chosen={terms.rule?.value}
        onChoose={(rule) => change({ rule })}
      />
      <SubjectModal ref={subjectSheet} chosen={terms.subject} onChoose={(subject) => change({ subject })} />
      <CalendarModal ref={startPicker} lastYear={lastYear} onPress={(date) => setStart(dayText(date))} />
      <CalendarModal ref={endPicker} lastYear={lastYear} onPress={(date) => setEnd(dayText(date))} />
    </>
  );
  return { terms, choose, setFee: (fee: string) => change({ fee }), dialogs };
}

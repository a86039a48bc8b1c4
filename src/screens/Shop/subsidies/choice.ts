import type { Code } from '@/base/codes';

export interface SubsidyChoice {
  subsidyId: Code;
  subsidyRecordId: Code;
}

export const NO_SUBSIDY: SubsidyChoice = { subsidyId: '', subsidyRecordId: '' };

/** The two ids of a record, an answer or a route; missing ones become empty. */
export const choiceOf = (source?: { [Key in keyof SubsidyChoice]?: Code | null }): SubsidyChoice => ({
  subsidyId: source?.subsidyId ?? '',
  subsidyRecordId: source?.subsidyRecordId ?? '',
});

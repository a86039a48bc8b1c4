/*
 * Lets the user pick the template of a package and hands the resulting draft to onChosen. A first
 * choice creates a draft on the server at once, the template already in use continues the present
 * draft, and a different one asks for confirmation first. Both ways of creating go through start
 * and share one submit, whose busy state reaches the list and the dialog.
 */
import { useRef, useState } from 'react';
import { sameCode } from '@/base/codes';
import { notice } from '@/components/dialogs/notices/notices';
import { getComboAddNew } from '@/services/combo';
import type { ComboEditRecord, ComboTemplate } from '@/services/comboDraft';
import type { Dialog } from '@/shell/Overlay';
import { useSubmit } from '@/shell/useSubmit';
import { TemplateList } from '../TemplateList';

/** Stays open until the new draft exists, so that a refusal can be retried. */
const ChangeModal = notice<{ busy: boolean; onChange: (template: ComboTemplate) => void }, [ComboTemplate]>(
  { fadeOut: 170 },
  ({ busy, onChange, dismiss, args: [template] }) => ({
    title: '更换模版吗？',
    text: '更换套餐模板会导致配置信息变更，您是否仍要更换?',
    buttons: [
      { label: '取消', press: busy ? undefined : dismiss },
      { label: '更换', busy, press: () => onChange(template) },
    ],
  }),
);

interface Props {
  draft?: ComboEditRecord;
  onChosen: (draft: ComboEditRecord) => void;
}

export function TemplateStep({ draft, onChosen }: Props) {
  const changeModal = useRef<Dialog<[ComboTemplate]>>(null);
  const submit = useSubmit();
  // Read just while submit is busy, so it needn't be cleared afterwards.
  const [sent, setSent] = useState<ComboTemplate>();

  const start = (template: ComboTemplate) =>
    void submit(
      () => {
        // Set inside the work, so the busy mark moves when a request really starts.
        setSent(template);
        return getComboAddNew(template.comboTemplateId);
      },
      {
        // Without a comboId the later steps would have no draft to change, so such an answer
        // doesn't count as success.
        requires: ({ comboId }) => comboId,
        // The answer is spread last, so its fields win over those of the template.
        onSuccessIfMounted: (created) => onChosen({ ...template, ...created }),
      },
    );
  const choose = (template: ComboTemplate) => {
    if (!draft) start(template);
    else if (sameCode(template.comboTemplateId, draft.comboTemplateId)) onChosen(draft);
    else changeModal.current?.show(template);
  };

  return (
    <>
      <TemplateList
        chosenId={draft?.comboTemplateId}
        busyId={submit.busy ? sent?.comboTemplateId : undefined}
        onChoose={choose}
      />
      <ChangeModal ref={changeModal} busy={submit.busy} onChange={start} />
    </>
  );
}

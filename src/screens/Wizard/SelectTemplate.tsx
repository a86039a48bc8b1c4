/*
 * Runs the four steps of making or editing a package: template, required courses, elective
 * courses, package details. SelectTemplate owns the step number and the stored package, Wizard
 * owns the draft that the steps pass along. When a package is edited, Wizard must not mount before
 * the stored record has arrived, because its draft starts from that record.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/base/theme';
import { CreatorsOnly } from '@/components/publishing/CreatorsOnly';
import { getUpdateInfo } from '@/services/combo';
import type { ComboEditRecord } from '@/services/comboDraft';
import { Answered } from '@/shell/Answered';
import { useParams } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';
import { useOnMount } from '@/shell/useOnMount';
import { CourseSelectionStep } from './steps/CourseSelectionStep';
import { PackageInfoStep } from './steps/PackageInfoStep';
import { StepHeader } from './steps/StepHeader';
import { TemplateStep } from './steps/TemplateStep';
import { TITLE } from './title';
import { forgetCounts } from './useDraftCourses';

interface Props {
  stored?: ComboEditRecord;
  step: number;
  onStep: (step: number) => void;
}

/** The steps are fragments, so that their dialogs cover the header too. */
function Wizard({ stored, step, onStep }: Props) {
  // The initial value is read on the first render alone; a record arriving later would not become
  // the draft.
  const [draft, setDraft] = useState(stored);
  // Without a draft the template step is shown whatever the number, so the steps below can rely on
  // having one.
  if (step === 1 || !draft) {
    return (
      <TemplateStep
        draft={draft}
        onChosen={(chosen) => {
          setDraft(chosen);
          onStep(2);
        }}
      />
    );
  }
  // A change of template replaces the draft and its price, but keeps the stored texts, cover and labels.
  if (step === 4) return <PackageInfoStep draft={draft} stored={stored} />;
  // Steps 2 and 3 are the same component. The key remounts it between them, so nothing from the
  // required courses is left in the electives.
  return (
    <CourseSelectionStep
      key={step}
      draft={draft}
      kind={step === 2 ? '必修' : '选修'}
      onBack={() => onStep(step - 1)}
      onNext={() => onStep(step + 1)}
    />
  );
}

export default function SelectTemplate() {
  const { comboId } = useParams<'SelectTemplate'>();
  // A new package has no `comboId`, so nothing is requested and `stored` stays without a value.
  const stored = useAnswer(() => getUpdateInfo(comboId), {
    key: comboId,
    enabled: !!comboId,
    requires: (record) => record.comboId,
  });
  const [chosenStep, setStep] = useState<number>();
  // Until the user moves, the step follows from the data: a new package starts at 1, an edited one
  // moves to 2 once its record is there.
  const step = chosenStep ?? (stored.value ? 2 : 1);
  // These counts live outside the component, so ones left from an earlier run are dropped at the
  // start.
  useOnMount(forgetCounts);

  // Creating the element mounts nothing yet; that happens where it is placed, which for an edited
  // package is inside Answered.
  const wizard = <Wizard stored={stored.value} step={step} onStep={setStep} />;
  return (
    <CreatorsOnly title={TITLE}>
      <View style={styles.page}>
        <StepHeader step={step} />
        {comboId ? <Answered answer={stored}>{() => wizard}</Answered> : wizard}
      </View>
    </CreatorsOnly>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });

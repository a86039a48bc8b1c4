/*
 * Collects the name, cover and introduction of a package and sends it, either just saved or put in
 * review. The default component decides where the package comes from: a comboId loads the stored
 * one, while `items` and `modal` from the params are joined into a new one. Form copies the three
 * editable values into its own state and passes the rest of the package through to the record. On
 * success a dialog offers the ways out, which differ between a new package and an edited one.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { SetMealModal } from '@/components/dialogs/notices/notices';
import { TextArea } from '@/components/forms/TextArea';
import { useTextLimit } from '@/components/forms/useTextLimit';
import { PictureTile } from '@/components/pictures/PictureTile';
import { COVER_SIZE, usePictureUpload } from '@/components/pictures/usePictureUpload';
import { AuditStatus } from '@/components/publications/audit';
import { newWork, submittedWork } from '@/components/publications/kinds';
import { CreatorsOnly } from '@/components/publishing/CreatorsOnly';
import { Screen } from '@/components/Screen';
import { getComboUpdateInfo, postComboAdd, postComboUpdate } from '@/services/combo';
import type { ComboLaunchRecord, WholeCombo } from '@/services/comboDraft';
import { Answered } from '@/shell/Answered';
import { toast } from '@/shell/feedback';
import { go, useClose, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { sendOnce } from '@/shell/sendOnce';
import { Text } from '@/shell/Text';
import { TextInput } from '@/shell/TextInput';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';
import { NothingChosen } from '../NothingChosen';
import { RELOAD_LISTS, SendBar } from '../SendBar';

const TITLE = '发布套餐';

/** With `comboId` it edits that package; without, every send adds one. */
function Form({ combo, comboId }: { combo: WholeCombo; comboId?: Code }) {
  // The three editable values are read from `combo` on the first render only; a later change of
  // the prop would not reach them.
  const [comboName, setName] = useState(combo.comboName ?? '');
  const [describes, setDescribes] = useState(combo.describes ?? '');
  // Only the first picture counts as the cover, and the record sends a list of one in return.
  const [picUrl, setPicUrl] = useState(combo.picUrlList?.[0] ?? '');
  const cover = usePictureUpload({ crop: COVER_SIZE });
  const success = useRef<Dialog>(null);
  const submit = useSubmit();
  const nameInput = useTextLimit({ value: comboName, limit: 15, onChange: setName });
  const introInput = useTextLimit({ value: describes, limit: 50, onChange: setDescribes });
  const close = useClose();

  // The checks follow the order of the fields on the screen, and the first one that fails ends the
  // send with its toast.
  const send = (isPublishing: boolean) => {
    if (!comboName) return toast('请输入套餐名称');
    if (!picUrl && !cover.uploading) return toast('请上传封面图');
    if (!describes) return toast('请填写套餐介绍');
    // The template's price goes out twice, as comboTemplatePrice and as originalPrice. The counts
    // are the limits that came with `combo`, not numbers taken from courseList.
    const record: ComboLaunchRecord = {
      auditStatus: isPublishing ? AuditStatus.inReview : AuditStatus.saved,
      comboId,
      comboName,
      comboTemplateId: combo.comboTemplateId,
      comboTemplateName: combo.comboTemplateName,
      comboTemplatePrice: combo.comboTemplatePrice,
      courseList: combo.courseList,
      describes,
      originalPrice: combo.comboTemplatePrice,
      requiredCount: combo.requiredCount,
      isHandpick: 0,
      electiveCount: combo.electiveCount,
      optionalElectiveCount: combo.optionalElectiveCount,
      picUrlList: [picUrl],
    };
    const call = () => {
      // Without a comboId the package is added, whichever button was pressed. For an existing one,
      // saving calls the update directly, while publishing sends the same update through sendOnce
      // with a submittedWork.
      if (!comboId) return sendOnce(postComboAdd, record, newWork('package', comboName));
      if (!isPublishing) return postComboUpdate(record);
      return sendOnce(postComboUpdate, record, submittedWork('package', comboId));
    };
    return void submit(call, {
      spinner: true,
      refused: '发布失败',
      failed: '发布失败',
      ...RELOAD_LISTS,
      onSuccessIfMounted: () => success.current?.show(),
    });
  };
  // The screens that a new package passes through, this one included.
  const leave = () => go.leave(['SearchCombination', 'SeleteCombination', 'LaunchPackage']);
  // Empties the fields but keeps `combo`, so the next send adds another package with the same
  // courses and template.
  const startOver = () => {
    setName('');
    setDescribes('');
    setPicUrl('');
    success.current?.dismiss();
  };

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <Text style={styles.template}>
          {combo.comboTemplatePrice}元{combo.comboTemplateName}
        </Text>
        <TextInput {...nameInput} placeholder="套餐名称" style={styles.name} />
        <View style={styles.coverRow}>
          <Text style={styles.label}>上传封面</Text>
          <PictureTile
            label="课程封面"
            url={picUrl}
            busy={cover.uploading > 0}
            style={styles.cover}
            onPress={() => cover.pick(setPicUrl, 'cover')}
          />
        </View>
        <TextArea {...introInput} placeholder="请填写套餐介绍，字数在150字以内" />
      </ScrollView>
      <SendBar save="保存" publish="发布到平台" onSend={send} />
      {cover.dialogs}
      <SetMealModal
        ref={success}
        cancelBtn={comboId ? close : leave}
        quiteBtn={comboId ? close : startOver}
      />
    </>
  );
}

export default function LaunchPackage() {
  const { comboId, items, modal } = useParams<'LaunchPackage'>();
  // The request depends on comboId and is switched off without one, when the package is composed
  // from the params instead.
  const stored = useAnswer(() => getComboUpdateInfo(comboId), {
    key: comboId,
    enabled: !!comboId,
    requires: ({ courseList }) => courseList,
  });
  // The spread keeps the template's price and limits, and the picked items become its courseList.
  const composed = items && modal && { ...modal, courseList: items };
  // Either source is enough to go on. When the params hold both, comboId wins below and the stored
  // package is edited.
  if (!comboId && !composed) return <NothingChosen title={TITLE} />;
  return (
    <CreatorsOnly title={TITLE}>
      <Screen title={TITLE}>
        {composed && !comboId ? (
          <Form combo={composed} />
        ) : (
          <Answered answer={stored}>{(combo) => <Form combo={combo} comboId={comboId} />}</Answered>
        )}
      </Screen>
    </CreatorsOnly>
  );
}

const styles = StyleSheet.create({
  form: { gap: 15, padding: px2dp(15) },
  template: {
    ...Theme.Semibold,
    padding: 12,
    borderRadius: 6,
    fontSize: 15,
    color: colors.blue,
    backgroundColor: `${colors.blue}14`,
  },
  name: { height: 48, borderBottomWidth: 1, borderBottomColor: colors.line, fontSize: 16 },
  coverRow: { ...layout.row, justifyContent: 'space-between' },
  label: { fontSize: 15, color: colors.title },
  cover: { width: 173, height: 96 },
});

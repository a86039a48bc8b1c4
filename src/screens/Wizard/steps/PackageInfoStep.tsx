/*
 * Renders the form that completes a package with its name, price, cover, introduction and labels,
 * and sends it as a saved draft or for review. Edits live in local state until send runs the
 * checks of findProblem and builds one record from that state. The two buttons of the bar and the
 * question asked on leaving all end in send, so the same checks guard each way out that stores
 * something. The screen closes after a successful answer, which leaves the typed values in place
 * when a request fails.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { TextArea } from '@/components/forms/TextArea';
import { useTextLimit } from '@/components/forms/useTextLimit';
import { PictureTile } from '@/components/pictures/PictureTile';
import { COVER_SIZE, usePictureUpload } from '@/components/pictures/usePictureUpload';
import { AuditStatus } from '@/components/publications/audit';
import { submittedWork } from '@/components/publications/kinds';
import { labelProblem, selectedLabels } from '@/components/publishing/labels';
import { relatedIds } from '@/components/publishing/related';
import { useChoices } from '@/components/publishing/useChoices';
import { useSaveQuestion } from '@/components/publishing/useSaveQuestion';
import { postUpdateNew } from '@/services/combo';
import type { ComboEditRecord } from '@/services/comboDraft';
import { toast } from '@/shell/feedback';
import { sendOnce } from '@/shell/sendOnce';
import { Text } from '@/shell/Text';
import { TextInput } from '@/shell/TextInput';
import { useSubmit } from '@/shell/useSubmit';
import { RELOAD_LISTS, SendBar } from '../SendBar';

/**
 * Shared by the input's limit and the counter beside it, so the two can't disagree.
 */
const NAME_LIMIT = 15;

interface Props {
  /**
   * Supplies the ids and prices that are sent or checked. After a change of template it differs
   * from `stored`.
   */
  draft: ComboEditRecord;
  /** The package that was opened for editing. */
  stored?: ComboEditRecord;
}

export function PackageInfoStep({ draft, stored }: Props) {
  // The name, cover and introduction start from `stored`, not from `draft`, so they survive a
  // change of template.
  const [comboName, setName] = useState(stored?.comboName ?? '');
  // The price starts from `draft`, so a new template brings its own. With no originalPrice and a
  // template price of 9.9 the field shows "9.9"; with neither it is empty.
  const [price, setPrice] = useState(String(draft.originalPrice ?? draft.comboTemplatePrice ?? ''));
  const [picUrl, setPicUrl] = useState(stored?.picUrl ?? '');
  const [describes, setDescribes] = useState(stored?.describes ?? '');
  const choices = useChoices({ stored, heading: '课程标签', title: comboName, text: describes });
  const cover = usePictureUpload({ purpose: '用于更换您的套餐封面', crop: COVER_SIZE });
  const submit = useSubmit();
  const nameInput = useTextLimit({ value: comboName, limit: NAME_LIMIT, onChange: setName });
  const introInput = useTextLimit({ value: describes, limit: 150, onChange: setDescribes });

  // Returns the first problem as the text to show, or undefined when the record may be sent.
  // Labels are checked last and just for publishing, so a draft can be saved without them.
  const findProblem = (isPublishing: boolean) => {
    if (!comboName) return '请填写套餐名称';
    // A cover that is still uploading passes here although picUrl is empty, so nobody is asked for
    // a picture they have just picked.
    if (!picUrl && !cover.uploading) return '请上传套餐封面';
    if (!price) return '请输入价格';
    const amount = Number(price);
    // With a template price of 9.9, "9.89" is refused and "9.9" passes. Text such as "十" becomes
    // NaN, which the finite check catches because a comparison with NaN is false.
    if (!Number.isFinite(amount) || amount < Number(draft.comboTemplatePrice)) return '请填写大于现价的值';
    return isPublishing ? labelProblem(choices.labels) : undefined;
  };
  const send = (isPublishing: boolean, close: () => void) => {
    const problem = findProblem(isPublishing);
    if (problem) return toast(problem);
    // Built from the state of this render. The price goes out as the typed text, not as the number
    // used in the check.
    const record = {
      auditStatus: String(isPublishing ? AuditStatus.inReview : AuditStatus.saved),
      comboId: draft.comboId,
      comboName,
      comboTemplateId: draft.comboTemplateId,
      originalPrice: price,
      describes,
      picUrl,
      labelList: selectedLabels(choices.labels),
      ...relatedIds(choices.related),
    };
    // Publishing passes the package's submittedWork to sendOnce, so that a lost answer can still
    // be recognised as a success. A plain save is posted directly and can be repeated.
    const publish = () => sendOnce(postUpdateNew, record, submittedWork('package', draft.comboId));
    return void submit(() => (isPublishing ? publish() : postUpdateNew(record)), {
      spinner: true,
      done: isPublishing ? '发布成功，等待审核' : '保存成功',
      ...RELOAD_LISTS,
      // Skipped when the user has already left, since closing then would act on another screen.
      onSuccessIfMounted: () => close(),
    });
  };
  // The question is dismissed before sending, so a problem or a failed request brings the user
  // back to the filled form. `close` is handed on and runs after success.
  const { leave, question } = useSaveQuestion(true, {
    onSave: (dismiss, close) => {
      dismiss();
      send(false, close);
    },
  });

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled">
        <View style={styles.row}>
          <TextInput {...nameInput} placeholder="请填写套餐名称" style={styles.input} />
          <Text style={styles.note}>{`${comboName.length}/${NAME_LIMIT}`}</Text>
        </View>
        <View style={styles.row}>
          <Text style={styles.label}>{Theme.isIOS ? '原价' : '售价'}</Text>
          <TextInput
            inputMode="decimal"
            placeholder="请输入价格"
            value={price}
            style={[styles.input, styles.price]}
            onChangeText={setPrice}
          />
          <Text style={styles.note}>Quoricoin（售价不得低于模版定价）</Text>
        </View>
        <PictureTile
          label="上传套餐封面"
          hint={'上传套餐封面\n（推荐比例16:9，图片不大于1M）'}
          icon={<Image source={images.creation.publish_add} style={styles.add} />}
          url={picUrl}
          busy={cover.uploading > 0}
          style={[styles.block, styles.cover]}
          onPress={() => cover.pick(setPicUrl, 'cover')}
        />
        <TextArea
          {...introInput}
          placeholder="请填写套餐介绍，字数在150字以内"
          style={[styles.block, styles.intro]}
        />
        {choices.fields}
      </ScrollView>
      <SendBar save="保存至本地" publish="发布" onSend={(isPublishing) => send(isPublishing, leave)} />
      {choices.sheets}
      {cover.dialogs}
      {question}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    ...layout.row,
    gap: 8,
    marginHorizontal: px2dp(15),
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  label: { fontSize: 15, color: colors.title },
  input: { flex: 1, minWidth: 0, height: 52, fontSize: 16 },
  price: { minWidth: 80, fontSize: 15, color: colors.money },
  note: { flexShrink: 1, fontSize: px2dp(11), color: colors.secondary },
  block: { marginTop: 15, marginHorizontal: px2dp(15) },
  cover: { height: 194 },
  add: { width: 44, height: 44 },
  intro: { minHeight: 100 },
});

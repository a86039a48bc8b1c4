/*
 * Collects a name, an ID number and pictures of both card sides, and submits them for real-name
 * verification. Text fields and finished uploads write into one form state through the same
 * setter. Pressing 提交 tracks the event, runs attestationProblem over the form and posts it with
 * useSubmit. Success refreshes the stored user and shows a dialog that leads back to the root
 * screen.
 */
import { useRef, useState } from 'react';
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, px2dp, Theme } from '@/base/theme';
import { ExamineModal } from '@/components/dialogs/notices/notices';
import { InputRow } from '@/components/forms/rows';
import { PictureTile } from '@/components/pictures/PictureTile';
import { usePictureUpload } from '@/components/pictures/usePictureUpload';
import { track } from '@/platform/analytics';
import { postAddAttestation } from '@/services/user';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { fetchUserInfo } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';
import { attestationProblem, type RealNameAttestation } from './attestation';
import { MainButton, RealNamePage } from './RealNamePage';

const { my } = images;

/**
 * The pairing looks swapped but must stay: attestationProblem asks for 正面 when `cardContraryUrl`
 * is empty, and for 反面 when `cardFrontUrl` is. The slot is the form field, the React key and the
 * upload's name at once.
 */
const SIDES = [
  { slot: 'cardContraryUrl', label: '身份证正面', placeholder: my.positive_bg },
  { slot: 'cardFrontUrl', label: '身份证反面', placeholder: my.otherside_bg },
] as const;

/**
 * The first picture shows how it should look, the other three show mistakes. The caption is also
 * the React key, so captions must differ.
 */
const EXAMPLES = [
  { caption: '标准', picture: my.card1, mark: my.success_icon },
  { caption: '边框缺失', picture: my.card2, mark: my.fail_icon },
  { caption: '照片模糊', picture: my.card3, mark: my.fail_icon },
  { caption: '闪光强烈', picture: my.card4, mark: my.fail_icon },
];

const Examples = () => (
  <View style={styles.frame}>
    <Text style={styles.frameTitle}>拍摄示例</Text>
    <View style={styles.examples}>
      {EXAMPLES.map(({ caption, picture, mark }) => (
        <View key={caption} style={styles.example}>
          <Image source={picture} style={styles.sample} />
          <Image source={mark} style={styles.mark} />
          <Text style={styles.note}>{caption}</Text>
        </View>
      ))}
    </View>
  </View>
);

export default function Authentication() {
  // Starts empty on every mount, so a user who comes back after a rejection types everything
  // again.
  const [form, setForm] = useState({ idName: '', idNo: '', cardContraryUrl: '', cardFrontUrl: '' });
  // Scaled down but never cropped: the review needs all four edges of the card.
  const pictures = usePictureUpload({ purpose: '用于实名认证领取免费课', quality: 0.9 });
  const submitted = useRef<Dialog>(null);
  const submit = useSubmit();
  // Merges into the latest state, not the one of the render that made the setter. A picture's url
  // can arrive after its upload, and must not wipe out text typed in the meantime.
  const set = (field: keyof RealNameAttestation) => (value: string) =>
    setForm((before) => ({ ...before, [field]: value }));

  const send = () => {
    track('mycenter_realname_submit');
    const problem = attestationProblem(form);
    if (problem && !pictures.uploading) return toast(problem);
    void submit(() => postAddAttestation(form), {
      spinner: true,
      done: '提交成功',
      // Brings the new `attestationStatus` into the store, even when the user has already left
      // this screen.
      onSuccess: () => void fetchUserInfo(),
      // The dialog belongs to this page, so it is shown only while the page is still there.
      onSuccessIfMounted: () => submitted.current?.show(),
    });
  };

  // The ID number may end in X, so the field asks for a keyboard with letters, under a different
  // name on each platform, and turns autocorrection off. Each tile passes its slot to both `pick`
  // and `isUploading`, so one upload marks only its own tile as busy. The placeholder covers a
  // tile until its slot has a url.
  return (
    <RealNamePage
      dialogs={
        <>
          {pictures.dialogs}
          <ExamineModal ref={submitted} quite={go.toRoot} />
        </>
      }
    >
      <Text style={styles.heading}>基本资料</Text>
      <InputRow label="姓名：" placeholder="姓名" value={form.idName} onChangeText={set('idName')} />
      <InputRow
        label="身份证："
        placeholder="身份证"
        keyboardType={Theme.select({ ios: 'ascii-capable', android: 'visible-password' } as const)}
        autoCorrect={false}
        value={form.idNo}
        onChangeText={set('idNo')}
      />
      <Text style={styles.heading}>上传身份证</Text>
      <Text style={[styles.note, styles.hint]}>
        拍摄时,请确保身份证<Text style={styles.stressed}>边框完整、字体清晰、亮度均匀</Text>
      </Text>
      {SIDES.map(({ slot, label, placeholder }) => (
        <PictureTile
          key={slot}
          label={label}
          hint=""
          url={form[slot]}
          busy={pictures.isUploading(slot)}
          style={styles.tile}
          onPress={() => pictures.pick(set(slot), slot)}
        >
          {!form[slot] && (
            <ImageBackground source={placeholder} style={styles.placeholder}>
              <Text style={styles.side}>{label}</Text>
            </ImageBackground>
          )}
        </PictureTile>
      ))}
      <Text style={[styles.note, styles.own]}>所传身份信息必须为您本人，否则将无法通过审核</Text>
      <Examples />
      <MainButton title="提交" onPress={send} />
    </RealNamePage>
  );
}

/**
 * Shared by the tile and its absolutely placed placeholder, so that one covers the other exactly.
 */
const TILE = { width: 260, height: 164 };

/**
 * The mark is 14 high and pulled up by 7, so it sits half over the lower edge of its sample
 * picture.
 */
const styles = StyleSheet.create({
  heading: {
    ...Theme.Semibold,
    marginTop: 20,
    marginHorizontal: px2dp(15),
    fontSize: 16,
    color: colors.title,
  },
  note: { fontSize: 12, color: colors.secondary },
  hint: { marginTop: 6, marginHorizontal: px2dp(15) },
  stressed: { fontSize: 12, color: colors.title },
  tile: { alignSelf: 'center', ...TILE, marginTop: 15 },
  placeholder: { position: 'absolute', ...TILE, alignItems: 'center', justifyContent: 'flex-end' },
  side: { marginBottom: 10, fontSize: 13, color: colors.deepBlue },
  own: { marginVertical: 15, textAlign: 'center' },
  frame: {
    gap: 10,
    marginHorizontal: px2dp(15),
    padding: 10,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.line,
  },
  frameTitle: { ...Theme.Medium, textAlign: 'center', color: colors.title },
  examples: { flexDirection: 'row', justifyContent: 'space-between' },
  example: { alignItems: 'center' },
  sample: { width: px2dp(74), height: px2dp(50) },
  mark: { width: 14, height: 14, marginTop: -7, marginBottom: 4 },
});

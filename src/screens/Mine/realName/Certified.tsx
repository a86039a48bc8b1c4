/*
 * Shows the verified user's name and ID number on a card, and offers the free course while it is
 * unclaimed. Two independent requests run when the screen opens: the attestation record fills the
 * card, and the login refresh decides about the offer. Accepting the offer leads to the screen
 * where the course is chosen.
 */
import { useEffect, useRef } from 'react';
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Avatar } from '@/components/Avatar';
import { RealNameSuccessModal } from '@/components/dialogs/notices/notices';
import { ValueRow } from '@/components/forms/rows';
import { realNameState } from '@/components/realName';
import { getRefresh } from '@/services/login';
import { getUserAttestation } from '@/services/user';
import { Answered } from '@/shell/Answered';
import { dataOf } from '@/shell/dataOf';
import { go } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { useAnswer } from '@/shell/useAnswer';
import { useUser } from '@/shell/user';
import { RealNamePage } from './RealNamePage';

/** Whether the free course can still be claimed. The server marks that with 0 or an empty text, not with null. */
async function hasUnclaimedReward() {
  // A missing answer becomes an empty object. Both fields are then undefined and the result is
  // false.
  const { attestationStatus, attestationPrizeStatus } = (await dataOf(getRefresh())) ?? {};
  // Number turns 0, '0' and '' into 0, but null as well, so the null check has to come first. A
  // status of 1 gives false.
  return (
    realNameState(String(attestationStatus)) === 'verified' &&
    attestationPrizeStatus != null &&
    Number(attestationPrizeStatus) === 0
  );
}

export default function Certified() {
  const headUrl = useUser('headUrl');
  // The card is built around the name, so an answer without `idName` doesn't count as a record.
  const record = useAnswer(getUserAttestation, { requires: ({ idName }) => idName });
  const offer = useRef<Dialog>(null);

  // Asks once per mount, so returning from the reward screen doesn't bring the offer up again. The
  // ref may be empty by the time the answer arrives, if the user has left.
  useEffect(() => {
    void hasUnclaimedReward().then((isUnclaimed) => isUnclaimed && offer.current?.show());
  }, []);

  // The offer is dismissed first. This screen stays underneath and is shown again after the claim,
  // and the dialog would still be open.
  const claim = () => {
    offer.current?.dismiss();
    go.open('RealNameActivityReward');
  };

  // The dialog sits outside Answered, so the offer can appear whether or not the record has
  // loaded. The ID number is printed just as it was received.
  return (
    <RealNamePage dialogs={<RealNameSuccessModal ref={offer} hidden goCourse={claim} />}>
      <Answered answer={record}>
        {({ idName, idNo }) => (
          <>
            <ImageBackground source={images.home.smrz_bg} style={styles.card}>
              <View style={styles.person}>
                <Avatar url={headUrl} size={56} />
                <View style={styles.texts}>
                  <Text numberOfLines={1} style={styles.name}>
                    {idName}
                  </Text>
                  <Text style={styles.number}>{idNo}</Text>
                </View>
              </View>
              <View style={styles.promise}>
                <Image source={images.my.icon_safety} style={styles.shield} />
                <Text style={styles.promiseText}>个人隐私信息安全保障中</Text>
              </View>
            </ImageBackground>
            <ValueRow label="证件审核" value="已完善" />
          </>
        )}
      </Answered>
    </RealNamePage>
  );
}

const styles = StyleSheet.create({
  card: { width: px2dp(345), height: px2dp(190), margin: px2dp(15), borderRadius: 16, overflow: 'hidden' },
  person: { ...layout.row, flex: 1, gap: 14, paddingHorizontal: 20 },
  texts: { flex: 1, gap: 6 },
  name: { ...Theme.Semibold, fontSize: 20, color: colors.white },
  number: { fontSize: 15, letterSpacing: 1, color: colors.white },
  promise: { ...layout.row, gap: 6, height: 44, paddingHorizontal: 20, backgroundColor: Theme.black12 },
  shield: { width: 16, height: 16 },
  promiseText: { fontSize: 12, color: colors.white },
});

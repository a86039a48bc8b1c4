/*
 * Shows another user's medals for viewing only, with a button that leads to the caller's own wall.
 * Header and grid both draw on the one list fetched for `userId`, since no record of that user is
 * loaded. Pressing a tile fetches that user's medals of the same category and opens them in the
 * viewer, which gets no callbacks for wearing, sharing or earning.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { sameCode } from '@/base/codes';
import { loginToken } from '@/base/session';
import { Theme } from '@/base/theme';
import { ViewMedalModal } from '@/components/rewards/dialogs';
import { GOLD } from '@/components/rewards/MedalCard';
import { getOtherMedalCategoryDetails, getUserOtherMedalList, type Medal } from '@/services/userMedal';
import { Button } from '@/shell/Button';
import { go, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';
import { MedalWall, WallHeader } from './MedalWall';

/**
 * Counts every entry whatever its `isHave`, so the list must hold earned medals only.
 */
const countLine = ({ length }: Medal[]) => (length ? `TA已获得${length}枚勋章` : 'TA暂未获得勋章');

/** The medals that another user has earned. */
export default function OtherPeopleMedal() {
  // Without an id the server would answer with the caller's own wall.
  const { userId = '0' } = useParams<'OtherPeopleMedal'>();
  // The request depends on `userId`, so the id is the key as well.
  const medals = useAnswer(() => getUserOtherMedalList(userId), { key: userId, fallback: [] });
  const viewer = useRef<Dialog<[medals: Medal[], first: number]>>(null);
  const submit = useSubmit();

  const open = ({ medalCategory }: Medal) =>
    submit(() => getOtherMedalCategoryDetails(medalCategory, userId), {
      // An empty family must not reach the viewer, which starts at index 0.
      requires: (family) => family.length,
      onSuccessIfMounted: (family) => viewer.current?.show(family, 0),
    });

  // The worn medal is the last entry with `isWear` 1; without one the header shows its "no medal"
  // picture. Until the list arrives there is no count line, so the page does not claim that the
  // user has no medals. The button checks the login token when pressed, because this page can be
  // open without a login.
  return (
    <MedalWall
      medals={medals}
      onOpen={(medal) => void open(medal)}
      header={
        <WallHeader
          title="TA的勋章"
          wornUrl={medals.value?.findLast(({ isWear }) => sameCode(isWear, 1))?.medalUrl}
          lines={medals.value ? [countLine(medals.value)] : []}
        />
      }
      footer={
        <>
          <Button
            title="查看我的勋章"
            size="large"
            color={GOLD}
            style={styles.button}
            titleStyle={styles.title}
            onPress={() => go.open(loginToken() ? 'MyMedal' : 'Login')}
          />
          <ViewMedalModal ref={viewer} type="people" />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  button: { marginTop: 10, marginHorizontal: 40, marginBottom: Theme.bottomBarHeight + 15 },
  title: { ...Theme.Semibold, color: '#5A3A0C' },
});

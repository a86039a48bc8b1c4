/*
 * Shows the user's own medals and lets them be worn, shared or earned. Two answers feed the page:
 * the user record fills the header and the medal list fills the grid, so a change of the worn
 * medal has to reload both. Pressing a tile fetches all medals of its category and opens them in
 * the viewer, whose buttons call back into `wear`, `share` and `obtain`. The viewer and the poster
 * are dialogs in the footer, opened and closed through refs.
 */
import { useRef } from 'react';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import type { UserRecord } from '@/base/session';
import { MedalRuleModal } from '@/components/dialogs/cards/cards';
import { useRules } from '@/components/dialogs/cards/useRules';
import { IconButton } from '@/components/IconButton';
import { earningRoute, type Jump, jump } from '@/components/jump';
import { ShareMedalModal, ViewMedalModal } from '@/components/rewards/dialogs';
import { getIsHaveGoods } from '@/services/goods';
import { getRefresh } from '@/services/login';
import {
  type EarnedMedal,
  getMedalCategoryDetails,
  getUserMedalList,
  type Medal,
  postUserMedalWear,
} from '@/services/userMedal';
import type { Dialog } from '@/shell/Overlay';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';
import { MedalWall, WallHeader } from './MedalWall';

const CLASSROOM: Jump = { resetToTabs: 1 };
const CREATION_CENTER: Jump = { resetToTabs: 2 };
/**
 * Categories 6 and 7 are missing from `TARGETS` because their destination is worked out in
 * `obtain` when the button is pressed.
 */
const GIFTS = 6;
const FRIENDS = 7;

/** Where a medal is earned, by category; gifts and friends depend on the user. */
const TARGETS: Partial<Record<string, Jump>> = {
  1: CLASSROOM,
  2: CREATION_CENTER,
  3: CREATION_CENTER,
  4: CLASSROOM,
  5: CLASSROOM,
  8: { route: 'ActivityCenter', how: 'replace' },
};

/**
 * A count of 0, '0' or null gives one line. With 3 medals there are two: the count, then either
 * the name of the worn medal or, if `medalName` is empty, a hint to put one on.
 */
function headerLines({ medalCnt, medalName }: UserRecord) {
  if (!Number(medalCnt)) return ['暂未获得勋章'];
  return [
    `已获得${medalCnt}枚勋章`,
    medalName ? `您当前佩戴的勋章是“${medalName}”` : '您已获取勋章，去点击佩戴吧',
  ];
}

export default function MyMedal() {
  const rules = useRules('medals', MedalRuleModal);
  const medals = useAnswer(getUserMedalList, { fallback: [], keepOnError: true });
  const owner = useAnswer(getRefresh, { keepOnError: true });
  const viewer = useRef<Dialog<[medals: Medal[], first: number]>>(null);
  const poster = useRef<Dialog<[medal: EarnedMedal]>>(null);
  const submit = useSubmit();

  const open = ({ medalCategory }: Medal) =>
    submit(() => getMedalCategoryDetails(medalCategory), {
      // The viewer is opened at index 0, so there must be at least one medal.
      requires: (family) => family.length,
      onSuccessIfMounted: (family) => viewer.current?.show(family, 0),
    });

  // The header's picture and lines come from the record, the 佩戴中 badge from the list; reloading
  // only one would let them disagree.
  const reload = () => {
    void owner.reload();
    void medals.reload();
  };
  // Toggles: `isWear` 0 sends 1, and any other value sends 0. The viewer closes only on success,
  // so after a refusal the user can press again at once. If the outcome is unknown the change may
  // still have been made, hence the reload.
  const wear = ({ isWear, medalConfigId }: Medal) =>
    submit(() => postUserMedalWear({ isWear: sameCode(isWear, 0) ? 1 : 0, medalConfigId }), {
      onSuccessIfMounted: () => {
        viewer.current?.dismiss();
        reload();
      },
      onUnknownOutcome: reload,
    });

  const share = (medal: Medal) => {
    viewer.current?.dismiss();
    poster.current?.show(medal);
  };

  // Friends lead to the route that `earningRoute` gives at that moment. Gifts first ask whether
  // the user owns any goods: a 1 opens the purchased courses, anything else the classroom tab.
  // With 'replace' the wall leaves the stack, so going back does not return to it.
  const obtain = ({ medalCategory }: Medal) => {
    viewer.current?.dismiss();
    if (sameCode(medalCategory, FRIENDS)) jump({ route: earningRoute(), how: 'replace' });
    else if (!sameCode(medalCategory, GIFTS)) jump(TARGETS[medalCategory]);
    else {
      void submit(getIsHaveGoods, {
        onSuccessIfMounted: (owns) =>
          jump(sameCode(owns, 1) ? { route: 'PurchasedCourses', how: 'replace' } : CLASSROOM),
      });
    }
  };

  // The header stays empty until the user record has arrived, while the grid below loads on its
  // own.
  return (
    <MedalWall
      dimsUnearned
      medals={medals}
      onOpen={(medal) => void open(medal)}
      header={
        owner.value && (
          <WallHeader
            title="我的勋章"
            button={
              <IconButton icon={images.my.icon_guize} label="勋章规则" size={18} onPress={rules.show} />
            }
            wornUrl={owner.value.medalUrl}
            lines={headerLines(owner.value)}
          />
        )
      }
      footer={
        <>
          <ViewMedalModal
            ref={viewer}
            wearBtn={(medal) => void wear(medal)}
            openShare={share}
            obtainBtn={obtain}
          />
          <ShareMedalModal ref={poster} />
          {rules.dialog}
        </>
      }
    />
  );
}

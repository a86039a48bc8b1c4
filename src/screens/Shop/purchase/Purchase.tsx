/*
 * Turns a package's state into its bottom bar and carries out what the bar's buttons ask for.
 * purchaseBar supplies the buttons with their actions, the bar hands a pressed action to `run`,
 * and `run` opens the matching dialog or sends the bargain request. After a payment the group card
 * may follow, and sharing from the cards goes through one share component. The dialogs are reached
 * through refs, so opening one doesn't change state here.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { type Code, sameCode } from '@/base/codes';
import { PurchaseCoursePopup, type PurchasePopup } from '@/components/purchase/PurchaseCoursePopup';
import { getCollageGroupDetails, postGiveItAGoodHit } from '@/services/activity';
import { COMBO_TYPE } from '@/services/combo';
import { passes } from '@/shell/access';
import { dataOf } from '@/shell/dataOf';
import { toast } from '@/shell/feedback';
import type { Dialog } from '@/shell/Overlay';
import { useUser } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';
import type { LoadedPackage, PackageDetails } from '../package/usePackage';
import { localTime } from '../sales/clock';
import { BargainModal, GroupModal, MyGroupsModal } from '../sales/dialogs';
import type { FoundedGroup } from '../sales/GroupCard';
import { GROUP_STATUS } from '../sales/groups';
import { SaleShare, type SaleShareHandle } from '../sales/SaleShare';
import { type BarAction, type BarKind, purchaseBar } from './bars';
import { Procurement, type ProcurementHandle } from './Procurement';
import { PurchaseBar } from './PurchaseBar';

export interface PurchaseHandle {
  /**
   * Opens the purchase popup for an existing group instead of founding a new one.
   */
  joinGroup: (collageGroupId: Code) => void;
}

interface Props {
  ref?: Ref<PurchaseHandle>;
  kind: BarKind;
  loaded: LoadedPackage;
  details: PackageDetails;
  /** The activity that opened the page. */
  activity?: { activId?: Code; activGoodsId?: Code };
  /**
   * Passed on to purchaseBar, which decides what the bar offers.
   */
  inReview?: boolean;
}

/** A package page's bottom bar, with every dialog that it opens. Place it last in the page. */
export function Purchase({ ref, kind, loaded, details, activity, inReview }: Props) {
  const { comboId, courses, reload } = loaded;
  // The activity that opened the page comes first, then the package's own. `||` also skips an
  // empty id, which `??` would keep.
  const activId = activity?.activId || details.activGoods?.activId || '';
  const activGoodsId = activity?.activGoodsId || details.activGoods?.activGoodsId || '';
  const userLevel = useUser('userLevel');
  const bar = purchaseBar(kind, details, { userLevel, inReview, fromActivity: !!activity });

  const popup = useRef<PurchasePopup>(null);
  const procurement = useRef<ProcurementHandle>(null);
  const sharing = useRef<SaleShareHandle>(null);
  const myGroups = useRef<Dialog>(null);
  const groupCard = useRef<Dialog<[FoundedGroup]>>(null);
  const bargainCard = useRef<Dialog<[hitPrice: Code]>>(null);
  const submit = useSubmit();

  // Reloads after an unknown outcome as well, because the hit may have counted although no answer
  // came.
  const bargain = () =>
    submit(() => postGiveItAGoodHit({ activId, goodsId: comboId }), {
      // Compares with null, so a hit price of 0 still counts as a valid answer.
      requires: ({ hitPrice }) => hitPrice != null,
      onSuccess: reload,
      onUnknownOutcome: reload,
      // The card belongs to this page, so it is shown only while the page is still there; the
      // reload doesn't depend on that.
      onSuccessIfMounted: ({ hitPrice }) => bargainCard.current?.show(hitPrice),
    });

  // An action has one type, so at most one of these lines acts. collageId matters to a purchase
  // alone: with it the buyer joins that group, and without it a new one is founded. `passes` comes
  // first, so the popup stays closed for a user who may not buy.
  const run = (action: BarAction, collageId?: Code) => {
    if (action.type === 'purchase' && passes(action.need)) popup.current?.show(action.terms, collageId);
    if (action.type === 'bargain') void bargain();
    if (action.type === 'shareBargain') sharing.current?.shareBargain();
    if (action.type === 'enterpriseCart') procurement.current?.addToCart();
    if (action.type === 'procure') procurement.current?.order();
  };
  // Joining has the same terms as founding, which is the group bar's main button.
  useImperativeHandle(ref, () => ({ joinGroup: (id) => run(bar.buttons.at(-1)!.action, id) }));

  // Asks for the group's current state, since the payment may just have filled it. A group that is
  // still open gets the card for inviting friends; otherwise a toast is enough. Without data
  // nothing is shown.
  const showGroup = async (collageGroupId: Code) => {
    const group = await dataOf(getCollageGroupDetails(collageGroupId));
    if (!group) return;
    if (!sameCode(group.status, GROUP_STATUS.open)) return toast('拼团成功');
    // The group's end is converted with the server's own time from the same answer, so the
    // countdown doesn't depend on the device's clock being right.
    groupCard.current?.show({ ...group, collageGroupId, endsAt: localTime(group.endTime, group.nowTime) });
  };
  // A payment without a group id needs no follow-up here.
  const afterPayment = (payment?: { collageGroupId?: Code }) => {
    if (payment?.collageGroupId) void showGroup(payment.collageGroupId);
  };
  // Used by both the list of groups and the card shown after a payment.
  const invite = (id: Code) => sharing.current?.inviteToGroup(id);

  return (
    <>
      <PurchaseBar
        {...bar}
        kind={kind}
        details={details}
        busy={submit.busy ? 'bargain' : undefined}
        onAction={run}
        onMyGroups={() => passes('signedIn') && myGroups.current?.show()}
      />
      <PurchaseCoursePopup
        ref={popup}
        comboId={comboId}
        details={details}
        // An activity's electives must be chosen.
        comboType={activity ? COMBO_TYPE.withElectives : details.comboType}
        requiredList={courses.value?.requiredList ?? []}
        activId={activId}
        activGoodsId={activGoodsId}
        callBack={afterPayment}
      />
      {kind === 'enterprise' && <Procurement ref={procurement} comboId={comboId} details={details} />}
      <MyGroupsModal ref={myGroups} activGoodsId={activGoodsId} onInvite={invite} />
      <GroupModal ref={groupCard} onInvite={invite} />
      <BargainModal ref={bargainCard} onShare={() => sharing.current?.shareBargain()} />
      <SaleShare ref={sharing} activId={activId} comboId={comboId} quiet={!!activity} />
    </>
  );
}

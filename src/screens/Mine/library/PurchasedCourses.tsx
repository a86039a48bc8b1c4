/*
 * Lists the packages and courses the user owns in two tabs and routes a pressed row to its player,
 * its gift bag or the expiry dialog. Each tab fetches by its goods type, and the same type decides
 * whether its rows can be given away. Giving runs through one shared `giving` object, whose
 * outcome either shows a dialog or a toast. The dialogs are mounted once for the screen and opened
 * through refs.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { colors, layout } from '@/base/theme';
import { ExpireMoadl, notice } from '@/components/dialogs/notices/notices';
import { MedalFloatIaImage } from '@/components/MedalFloatIaImage';
import { Screen } from '@/components/Screen';
import { useGiving } from '@/components/sharing/useGiving';
import { TabbedLists } from '@/components/tabs/TabbedLists';
import { GIVE_TYPE } from '@/services/give';
import { getMyGoodsListPage, type MyGoodsRecord } from '@/services/goods';
import { openContent } from '@/shell/content';
import { toast } from '@/shell/feedback';
import { go, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { browseMore } from './emptyTargets';
import { hasExpired, OwnedRow } from './OwnedRow';

const PACKAGE = '1';
const COURSE = '2';
const TABS = [
  { label: '套餐', goodsType: PACKAGE },
  { label: '课程', goodsType: COURSE },
];
/**
 * Offsets the giving dialog so that it starts beneath the tabs and leaves them uncovered.
 */
const TAB_BAR_HEIGHT = 45;

const Tip = notice<{ text: string }>({ fadeOut: 170 }, ({ text, dismiss }) => ({
  title: '温馨提示',
  text,
  buttons: [{ label: '确定', press: dismiss }],
}));

export default function PurchasedCourses() {
  // The ref keeps the value from the first render, so the hint is due only if the screen was
  // opened with a `messageType`.
  const isHintDue = useRef(useParams<'PurchasedCourses'>().messageType !== undefined);
  const hint = useRef<Dialog>(null);
  const shared = useRef<Dialog>(null);
  const expiry = useRef<Dialog>(null);
  // Only 'done' counts as success; every other outcome, a cancelled share included, shows the
  // failure toast.
  const giving = useGiving((outcome) => (outcome === 'done' ? shared.current?.show() : toast('分享失败')), {
    belowTitle: true,
  });

  // Runs for the pages of the package tab, so the flag is cleared at the first call and later
  // pages can't bring the hint back.
  const showHint = () => {
    if (isHintDue.current) hint.current?.show();
    isHintDue.current = false;
  };
  const showExpiry = () => expiry.current?.show();

  // The order of the checks matters. Goods that are neither package nor course go to the gift bag
  // before expiry is looked at, so an expired bag still opens; expired packages and courses stop
  // at the dialog.
  const open = (goods: MyGoodsRecord) => {
    const { goodsType, goodsId, goodsName, goodsPicUrl } = goods;
    if (!sameCode(goodsType, PACKAGE) && !sameCode(goodsType, COURSE))
      go.open('GiftBag', { comboId: goodsId });
    else if (hasExpired(goods)) showExpiry();
    else if (sameCode(goodsType, COURSE)) openContent('course', goodsId);
    else
      go.open('PlayContinuouslyDetail', {
        courseId: goodsId,
        name: goodsName,
        goodsPicUrl: goodsPicUrl ?? '',
      });
  };

  return (
    <Screen title="我的课程">
      <TabbedLists<MyGoodsRecord>
        fixed
        onChange={giving.dismiss}
        tabs={TABS.map(({ label, goodsType }) => ({
          label,
          cover: true,
          type: label,
          blueBtn: browseMore,
          style: styles.list,
          // Asks for ten records a page. Only the package tab reloads on 'giftsChanged', since
          // only its rows show how many copies are left.
          fetch: (page) => getMyGoodsListPage(10, page, goodsType),
          reloadOn: goodsType === PACKAGE ? ['giftsChanged'] : undefined,
          onPage: goodsType === PACKAGE ? showHint : undefined,
          // `isPackage` comes from the tab and not from the record, whereas `open` looks at the
          // record's own `goodsType`.
          cell: (goods) => (
            <OwnedRow
              goods={goods}
              isPackage={goodsType === PACKAGE}
              onOpen={() => open(goods)}
              onExpiry={showExpiry}
              onGive={() =>
                giving.give({ giveType: GIVE_TYPE.bought, id: goods.id, parentId: goods.parentId })
              }
            />
          ),
        }))}
      />
      <MedalFloatIaImage page="PurchasedCourses" />
      <View style={styles.belowTabs}>{giving.dialog}</View>
      <ExpireMoadl ref={expiry} />
      <Tip ref={hint} text="赠人玫瑰，手有余香！您可将您拥有的套餐赠送给您的好友一起学习哦～" />
      <Tip ref={shared} text="分享成功，您可继续赠送套餐给您的好友一起学习哦～" />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.white },
  belowTabs: { ...layout.cover, top: TAB_BAR_HEIGHT, pointerEvents: 'box-none' },
});

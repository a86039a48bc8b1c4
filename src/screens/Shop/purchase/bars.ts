/*
 * Decides which purchase bar a package page gets and what its buttons do. barKind turns a package
 * record into a kind or undefined, and purchaseBar turns a kind, the same record and the viewer
 * into plain data: texts, prices and a BarAction for each button. Nothing is bought or rendered
 * here, so the code that draws the bar has to act on the chosen BarAction.
 */
import { type Code, sameCode } from '@/base/codes';
import { toCents } from '@/base/money';
import type { Terms } from '@/components/purchase/PurchaseSheet';
import { SALE_TYPE } from '@/components/saleTypes';
import { type PackageDetailRecord, COMBO_TYPE, PURCHASE_RIGHT } from '@/services/combo';
import { isOrganisation } from '@/shell/user';

export type BarKind = 'buy' | 'enterprise' | 'reduction' | 'bargain' | 'group' | 'flash';

/**
 * An activity type without an entry here falls through to BY_RIGHT, so such a package still gets
 * the bar of the user's own right.
 */
const BY_ACTIVITY: Record<Code, BarKind> = {
  [SALE_TYPE.group]: 'group',
  [SALE_TYPE.flash]: 'flash',
  [SALE_TYPE.reduction]: 'reduction',
  [SALE_TYPE.bargain]: 'bargain',
};
const BY_RIGHT: Record<Code, BarKind> = {
  [PURCHASE_RIGHT.buy]: 'buy',
  [PURCHASE_RIGHT.procure]: 'enterprise',
};

/** An activity's bar wins over the user's; undefined means no bar. */
export const barKind = ({ activGoods, operatAuth }: PackageDetailRecord): BarKind | undefined =>
  BY_ACTIVITY[activGoods?.activTypeId ?? ''] ?? BY_RIGHT[operatAuth];

/**
 * A purchase carries the terms it is made on, while the other actions are bare signals whose
 * handler must find its own data.
 */
export type BarAction =
  | { type: 'purchase'; need: 'signedIn' | 'buyer'; terms: Terms }
  | { type: 'bargain' | 'shareBargain' | 'enterpriseCart' | 'procure' };

export interface BarButton {
  /**
   * Shown on the button; it may differ from terms.source, as it does for "发起拼团", whose source
   * stays "立即购买".
   */
  label: string;
  /** Shown with the label. */
  price?: Code;
  action: BarAction;
}

export interface Bar {
  /** The text above the bar. */
  banner?: string;
  hidesBasePrice?: boolean;
  /** "Quoricoin" follows the price too. */
  showsUnit?: boolean;
  /** The last is the main one. */
  buttons: BarButton[];
}

export interface Viewer {
  userLevel: string;
  /** The author is looking at a package that is still in review. */
  inReview?: boolean;
  /** The page was opened from an activity, not from the catalogue. */
  fromActivity?: boolean;
}

/** What each kind of bar shows, and what its buttons do. */
export function purchaseBar(kind: BarKind, details: PackageDetailRecord, viewer: Viewer): Bar {
  // The right (operatAuth) still matters after the kind is chosen, because it also decides the
  // banner.
  const { goodsMoney, basePrice, activGoods, subsidyGoodsInfo, operatAuth, comboType } = details;
  const banner =
    viewer.fromActivity || !sameCode(operatAuth, PURCHASE_RIGHT.none)
      ? subsidyGoodsInfo?.discountDesc
      : undefined;
  // Both conditions must hold. The result goes into the "buy" and "enterprise" bars, while the
  // activity bars leave it undefined.
  const hidesBasePrice = isOrganisation(viewer.userLevel) && sameCode(comboType, COMBO_TYPE.fixed);
  // `more` is spread last, so it overrides the defaults: inSale turns kanjiaStatus to true, and
  // the group's first button swaps goodsMoney for basePrice. `as const` keeps 'purchase' a literal
  // type, which BarAction needs.
  const buy = (source: Terms['source'], more?: Partial<Terms>, need: 'signedIn' | 'buyer' = 'buyer') => ({
    label: source,
    action: {
      type: 'purchase',
      need,
      terms: { source, price: goodsMoney, kanjiaStatus: false, ...more },
    } as const,
  });
  const inSale = (rukouSource: Terms['rukouSource']) => ({ kanjiaStatus: true, rukouSource });

  const bargain = (): Bar => {
    // Number() is needed because a code may be a string and "0" is truthy. Zero and a missing
    // stock both count as sold out, which leaves a purchase with kanjiaStatus false.
    if (!Number(activGoods?.surplusStock)) {
      return { banner: '砍价套餐已抢光', buttons: [buy('原价购买', { rukouSource: '砍价' })] };
    }
    const hit: BarButton = Number(activGoods?.isHit)
      ? { label: '分享砍价', action: { type: 'shareBargain' } }
      : { label: '砍价', action: { type: 'bargain' } };
    // Prices are compared in cents, so 9.9 and "9.90" count as equal. At the lowest price the
    // bargain or share button goes and the purchase stays alone.
    const isAtFloor = toCents(activGoods?.activPrice) === toCents(activGoods?.activPriceMin);
    return { buttons: [...(isAtFloor ? [] : [hit]), buy('立即购买', inSale('砍价'))] };
  };

  // Every bar is built on each call, whatever the kind, so each entry must cope with a record that
  // lacks activGoods. Without one, bargain() returns its sold-out bar and the lookup below drops
  // it.
  const bars: Record<BarKind, Bar> = {
    buy: { banner, hidesBasePrice, buttons: viewer.inReview ? [] : [buy('加入购物车'), buy('立即购买')] },
    enterprise: {
      banner,
      hidesBasePrice,
      buttons: [
        { label: '加入购物车', action: { type: 'enterpriseCart' } },
        { label: '采购课程', action: { type: 'procure' } },
      ],
    },
    reduction: { banner, buttons: [buy('加入购物车', inSale('满减')), buy('立即购买', inSale('满减'))] },
    bargain: bargain(),
    group: {
      buttons: [
        {
          ...buy('原价购买', { price: basePrice }, viewer.fromActivity ? 'signedIn' : 'buyer'),
          price: basePrice,
        },
        { ...buy('立即购买', inSale('拼团'), 'signedIn'), label: '发起拼团', price: goodsMoney },
      ],
    },
    flash: {
      banner: '秒杀剩余时间',
      showsUnit: viewer.fromActivity,
      buttons: [buy('立即购买', inSale('秒杀'), 'signedIn')],
    },
  };
  return bars[kind];
}

import { type Ref, useImperativeHandle, useRef } from 'react';
import type { Code } from '@/base/codes';
import { priceFor } from '@/components/cells/cards';
import { toast } from '@/shell/feedback';
import type { Dialog } from '@/shell/Overlay';
import { user } from '@/shell/user';
import type { PackageDetails } from './usePackage';

export interface Procuring {
  addToCart: () => void;
  order: () => void;
}

interface Props {
  ref?: Ref<Procuring>;
  comboId: Code;
  details: PackageDetails;
}

/** What the two buttons of the enterprise bar open. */
export function Procurement({ ref, comboId, details }: Props) {
  const quantitySheet = useRef<Dialog<[url: string, price: Code, source: '购物车']>>(null);
  const orderSheet = useRef<Dialog<[lines: object[], source: '采购课程']>>(null);
  const { cover, comboName } = details;
  const unitPrice = () => priceFor(details, user('userLevel')) ?? 0;

  const order = () => {
    if (user('purchaseOrder') !== '1') return toast('暂无权限');
    const line = {
      objName: comboName,
      scId: '',
      objId: comboId,
      goodsPicUrl: cover,
      demandUnitPrice: unitPrice(),
      count: '5',
    };
    return orderSheet.current?.show([line], '采购课程');
  };
  useImperativeHandle(ref, () => ({
    addToCart: () => quantitySheet.current?.show(cover, unitPrice(), '购物车'),
    order,
  }));
  return null;
}

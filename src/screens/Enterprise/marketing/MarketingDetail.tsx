/*
 * Lays out the detail page that the keyword, advertising and promotion screens share. It loads the
 * order by the route's orderNo, turns each item tuple into three labelled lines, and then adds the
 * caller's information and the amounts unless the order is part of a composite one.
 */
import type { ReactNode } from 'react';
import type { Code } from '@/base/codes';
import { Facts } from '@/components/orders/Facts';
import { OrderPage } from '@/components/orders/OrderPage';
import type { MarketingOrderDetail } from '@/services/companyOrder';
import type { Answer } from '@/services/request';
import { useParams } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';
import { COMPOSITE } from '../orders/codes';
import { Amounts, ItemsPanel } from '../orders/parts';

/**
 * A code outside 0 to 5 finds no text here, and its state line then gets undefined as its value.
 */
const ITEM_STATES: Record<Code, string> = {
  0: '任务中',
  1: '已完成',
  2: '待发放',
  3: '处理中',
  4: '待开始',
  5: '已关闭',
};

interface Props<Order> {
  title: string;
  heading?: string;
  fetch: (orderNo: Code) => Promise<Answer<Order>>;
  labels: [name: string, amount: string, state: string];
  /**
   * Each tuple must keep the order of labels, since the two are paired by position. Undefined
   * gives an empty items panel.
   */
  items: (order: Order) => [name: string, amount: Code, state: Code][] | undefined;
  information: (order: Order) => ReactNode;
}

/** A marketing order. As a part of a composite order it shows only its items. */
export function MarketingDetail<Order extends MarketingOrderDetail>({
  fetch,
  labels,
  items,
  information,
  ...page
}: Props<Order>) {
  // When type is COMPOSITE, orderNo is the number of the whole composite order, whose own screen
  // already shows the information and amounts left out here.
  const { orderNo, type } = useParams<
    'MarketOrderDetail' | 'AdvertisingOrderDetail' | 'PromotionOrderDetail'
  >();
  const answer = useAnswer(() => fetch(orderNo), { key: orderNo });
  return (
    <OrderPage {...page} answer={answer}>
      {(order) => (
        <>
          <ItemsPanel
            items={items(order)?.map(([name, amount, state]) => (
              <Facts
                key={name}
                lines={[
                  [labels[0], name],
                  [labels[1], `¥${amount ?? ''}`, true],
                  [labels[2], ITEM_STATES[state], true],
                ]}
              />
            ))}
          />
          {type !== COMPOSITE && (
            <>
              {information(order)}
              <Amounts {...order} yuan />
            </>
          )}
        </>
      )}
    </OrderPage>
  );
}

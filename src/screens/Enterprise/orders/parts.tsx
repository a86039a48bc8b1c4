/*
 * Holds the building blocks that the order lists and detail pages share. PartiesCard turns a row
 * into an OrderCard, taking the status text and the unpaid mark from the same orderStatus. The
 * detail pages stack ItemsPanel, Information and Amounts, and spread a loaded order into the
 * latter two, so the prop names must match the order's fields.
 */
import { type ReactNode, Fragment } from 'react';
import { Image, StyleSheet } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { AmountRow } from '@/components/orders/AmountRow';
import { type Fact, Facts } from '@/components/orders/Facts';
import { OrderCard, Yuan } from '@/components/orders/OrderCard';
import { Panel } from '@/components/orders/Panel';
import { Price } from '@/components/Price';
import type { CompanyOrderRow } from '@/services/companyOrder';
import { Text } from '@/shell/Text';
import { isUnpaid, statusText } from './codes';

interface CardProps {
  order: CompanyOrderRow;
  /**
   * Given apart from order because keyword orders are numbered by batchNo and the others by
   * orderNo. It goes on to OrderCard with onPress through the rest properties.
   */
  number: string;
  /** The line above the parties. */
  kind?: Fact;
  /**
   * Replaces the 乙方机构 line with false, which Facts accepts in place of a line; kind is false by
   * default in the same way.
   */
  hidesSupplier?: boolean;
  quantity: Fact;
  totalLabel?: string;
  onPress: () => void;
}

/** A row of the marketing and integrated lists. */
export const PartiesCard = ({
  order,
  kind = false,
  hidesSupplier,
  quantity,
  totalLabel = '成交总额：',
  ...card
}: CardProps) => (
  <OrderCard
    {...card}
    status={statusText(order.orderStatus)}
    isUnpaid={isUnpaid(order.orderStatus)}
    totalLabel={totalLabel}
    total={<Yuan>{order.totalAmount}</Yuan>}
  >
    <Facts
      lines={[
        kind,
        ['甲方机构', order.companyNameA],
        !hidesSupplier && ['乙方机构', order.companyNameB],
        quantity,
      ]}
    />
  </OrderCard>
);

/** A panel with a dashed line between its items. */
export const ItemsPanel = ({ items = [] }: { items?: ReactNode[] }) => (
  <Panel>
    {items.map((item, index) => (
      // oxlint-disable-next-line react/no-array-index-key -- items have no ids and never move
      <Fragment key={index}>
        {index > 0 && <Image source={images.shop.line_bg} resizeMode="stretch" style={styles.line} />}
        {item}
      </Fragment>
    ))}
  </Panel>
);

interface InformationProps {
  contractNo: string;
  orderNo: string;
  time?: string | null;
}

/**
 * The callers name time explicitly, as the field is createTime in some orders and orderTime in
 * others. A prop set after the spread overrides the order's own, which is how MarketOrderDetail
 * shows its batch number.
 */
export const Information = ({ contractNo, orderNo, time }: InformationProps) => (
  <Panel title="订单信息">
    <Facts
      selectable
      lines={[
        ['合同编号', contractNo],
        ['订单编号', orderNo],
        ['下单时间', time],
      ]}
    />
  </Panel>
);

/**
 * The single Text joins several children into one run, such as the ¥ sign and the number in
 * Amounts.
 */
export const PlainAmount = ({ label, children }: { label: string; children: ReactNode }) => (
  <AmountRow label={label}>
    <Text>{children}</Text>
  </AmountRow>
);

/**
 * The amounts are shown as they come: nothing here adds fee to orderAmount, so totalAmount has to
 * be the final figure already.
 */
interface AmountsProps {
  orderAmount: Code;
  fee: Code;
  totalAmount: Code;
  /** In yuan, not in coins. */
  yuan?: boolean;
  /** More rows above the total. */
  children?: ReactNode;
}

/**
 * With yuan, an orderAmount of 100 and a fee of 5 read ¥100 and ¥5, and Yuan draws the total;
 * without it they read 100 and 5, and Price draws the total. Rows passed as children stand between
 * the fee and the total.
 */
export const Amounts = ({ orderAmount, fee, totalAmount, yuan, children }: AmountsProps) => (
  <Panel>
    <PlainAmount label="订单金额">
      {yuan && '¥'}
      {orderAmount}
    </PlainAmount>
    <PlainAmount label="服务费">
      {yuan && '¥'}
      {fee}
    </PlainAmount>
    {children}
    <AmountRow label="成交金额">
      {yuan ? <Yuan>{totalAmount}</Yuan> : <Price fontSize={18}>{totalAmount}</Price>}
    </AmountRow>
  </Panel>
);

/**
 * Drawn before each item except the first, so three items have two lines and a single item has
 * none.
 */
const styles = StyleSheet.create({ line: { width: '100%', height: 1, marginVertical: 8 } });

import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { toCents } from '@/base/money';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { MyOrderCollectionRecordCell } from '@/components/cells/orders';
import { Price } from '@/components/cells/parts';
import { useCoinCheckout } from '@/components/checkout/useCoinCheckout';
import { BottomBar } from '@/components/forms/BottomBar';
import { NavBar } from '@/components/NavBar';
import { AmountRow } from '@/components/orders/AmountRow';
import { Facts } from '@/components/orders/Facts';
import { Panel } from '@/components/orders/Panel';
import { type GoodsOrder, getGoodsOrderInfo } from '@/services/goodsOrder';
import { Answered } from '@/shell/Answered';
import { go, useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useAnswer } from '@/shell/useAnswer';
import { OrderActions } from './OrderActions';
import { STATUS_NAMES } from './status';
import { useCancelOrder } from './useCancelOrder';
import { type TimedOrder, useTimeLeft, withExpiry } from './useTimeLeft';

/** The served time wins over the opener's, which is stale after a browser reload. */
async function fetchOrder(orderId: Code, unlockTime: number) {
  const answer = await getGoodsOrderInfo(orderId);
  const { data } = answer;
  return { ...answer, data: data && withExpiry({ ...data, unlockTime: data.unlockTime ?? unlockTime }) };
}

export default function MyOrderDetail() {
  const { orderId, unlockTime, callBack } = useParams<'MyOrderDetail'>();
  const answer = useAnswer(() => fetchOrder(orderId, unlockTime), { key: orderId, keepOnError: true });
  const onChange = () => {
    callBack?.();
    void answer.reload();
  };
  const checkout = useCoinCheckout({ onPaid: onChange });
  const cancel = useCancelOrder(onChange);

  return (
    <View style={styles.page}>
      <Gradient>
        <NavBar
          whiteBack
          title="订单详情"
          color="transparent"
          titleStyle={styles.white}
          leftIcon={images.base.white_back}
        />
      </Gradient>
      <Answered answer={answer}>
        {(order) => (
          <Details
            order={order}
            onRunOut={onChange}
            onCancel={() => cancel(order)}
            onPay={() => checkout.start(order)}
          />
        )}
      </Answered>
      {checkout.dialogs}
    </View>
  );
}

const Gradient = ({ children }: { children: ReactNode }) => (
  <LinearGradient colors={[colors.blue, '#3A86F3']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }}>
    {children}
  </LinearGradient>
);

interface DetailsProps {
  order: TimedOrder;
  onRunOut: () => void;
  onCancel: () => void;
  onPay: () => void;
}

function Details({ order, onRunOut, ...actions }: DetailsProps) {
  const { isUnpaid, hasRunOut, text } = useTimeLeft(order);
  const reportRunOut = useEffectEvent(onRunOut);
  useEffect(() => {
    if (hasRunOut) reportRunOut();
  }, [hasRunOut]);

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Gradient>
          <View style={styles.statusLine}>
            <Text style={[styles.status, styles.white]}>{STATUS_NAMES[order.orderStatus]}</Text>
            {isUnpaid && <Text style={styles.white}>剩余{text}</Text>}
          </View>
        </Gradient>
        <View style={styles.raised}>
          <Panel>
            {order.goodsList?.map((goods) => (
              <MyOrderCollectionRecordCell
                key={goods.goodsId}
                item={goods}
                type
                onPress={() => go.open('PackageDetail', { comboId: goods.goodsId })}
              />
            ))}
          </Panel>
        </View>
        <Panel title="订单信息">
          <Facts
            selectable
            lines={[
              ['订单编号', order.orderNo],
              ['创建时间', order.createTime],
              !!order.verifyTime && ['完成时间', order.verifyTime],
            ]}
          />
        </Panel>
        <Amounts order={order} />
      </ScrollView>
      {isUnpaid && (
        <BottomBar>
          <OrderActions size="medium" timeLeft={text} {...actions} />
        </BottomBar>
      )}
    </>
  );
}

function Amounts({ order }: { order: GoodsOrder }) {
  const { goodsCount, subsidyDiscount, discountDesc, activDiscount, payableMoney } = order;
  const [showsNote, setShowsNote] = useState(false);
  return (
    <Panel>
      <AmountRow label="数量">
        <Text>{goodsCount}</Text>
      </AmountRow>
      {toCents(subsidyDiscount) > 0 && (
        <AmountRow
          label="补贴"
          amount={`-${subsidyDiscount}`}
          arrow={images.base.icon_down}
          onPress={() => setShowsNote(!showsNote)}
        />
      )}
      {showsNote && <Text style={styles.note}>{discountDesc}</Text>}
      {toCents(activDiscount) > 0 && <AmountRow label="活动优惠" amount={`-${activDiscount}`} />}
      <AmountRow label="共计">
        <Price fontSize={18}>{payableMoney}</Price>
      </AmountRow>
    </Panel>
  );
}

const styles = StyleSheet.create({
  page: { ...layout.fill, backgroundColor: colors.ground },
  content: { paddingBottom: 12 },
  white: { color: colors.white },
  statusLine: {
    ...layout.row,
    gap: 12,
    paddingTop: 16,
    paddingBottom: 56,
    paddingHorizontal: px2dp(15) + 12,
  },
  status: { ...Theme.Semibold, fontSize: 22 },
  raised: { marginTop: -46 },
  note: {
    padding: 10,
    borderRadius: 4,
    fontSize: 12,
    color: colors.secondary,
    backgroundColor: colors.ground,
  },
});

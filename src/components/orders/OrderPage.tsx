import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { colors, px2dp, Theme } from '@/base/theme';
import { PicturePage } from '@/components/PicturePage';
import { Answered } from '@/shell/Answered';
import { Text } from '@/shell/Text';
import type { AnswerState } from '@/shell/useAnswer';

interface Props<Order> {
  title: string;
  answer: AnswerState<Order>;
  /** The order's status, large and white above its panels. */
  heading?: ReactNode;
  /** A bottom bar and dialogs. */
  footer?: ReactNode;
  /** The order's `Panel`s. */
  children: (order: Order) => ReactNode;
}

/** One order under a blue band, with its loading and failed states. */
export const OrderPage = <Order,>({ title, answer, heading, footer, children }: Props<Order>) => (
  <PicturePage picture={images.shop.order_band} height={px2dp(250)} title={title} footer={footer}>
    <Answered answer={answer}>
      {(order) => (
        <ScrollView contentContainerStyle={styles.content}>
          <Text style={styles.heading}>{heading}</Text>
          {children(order)}
        </ScrollView>
      )}
    </Answered>
  </PicturePage>
);

const styles = StyleSheet.create({
  content: { paddingBottom: Theme.bottomBarHeight + 12 },
  heading: {
    ...Theme.Semibold,
    height: 64,
    marginLeft: px2dp(15) + 12,
    fontSize: 22,
    lineHeight: 64,
    color: colors.white,
  },
});

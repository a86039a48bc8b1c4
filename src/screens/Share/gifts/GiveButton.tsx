/*
 * Decides from the remaining stock whether a gift can still be given.
 */
import type { GiftStockRecord } from '@/services/give';
import { Button } from '@/shell/Button';

/**
 * A missing count becomes NaN, which isn't above 0, so it counts as none left.
 */
export const hasCopies = ({ surplusCount }: GiftStockRecord) => Number(surplusCount) > 0;

interface Props {
  stock: GiftStockRecord;
  /** The label when no copy is left. */
  usedUp: string;
  /**
   * Not called once the copies run out.
   */
  onPress: () => void;
}

export const GiveButton = ({ stock, usedUp, onPress }: Props) =>
  hasCopies(stock) ? (
    <Button title="赠送" size="small" onPress={onPress} />
  ) : (
    <Button title={usedUp} size="small" disabled />
  );

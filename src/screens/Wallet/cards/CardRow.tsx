/*
 * Draws one bank card as a touchable panel, either as a large tile with a watermark or, when
 * `compact`, as a single line with an arrow. Without a card it shows a prompt to choose one, so a
 * form can use the same row before and after the choice.
 */
import { Image, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Arrow } from '@/components/Arrow';
import { RemoteImage } from '@/platform/RemoteImage';
import type { BankCardRecord } from '@/services/userBank';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { Panel } from '../parts/WalletPage';
import { lastFour } from './cardNumber';

interface Props {
  /**
   * Null and undefined both lead to the prompt.
   */
  card?: BankCardRecord | null;
  /** One line with an arrow, for a form. */
  compact?: boolean;
  onPress: () => void;
}

/**
 * `!!` turns an empty `iconUrl` into false; a bare empty string would be rendered as a child,
 * which React Native rejects outside a text element. Of the number just the last four characters
 * appear, so one ending in 1234 shows as "**** **** **** 1234".
 */
export const CardRow = ({ card, compact, onPress }: Props) => (
  <Panel flush>
    <Touch style={compact ? styles.line : styles.card} onPress={onPress}>
      {!compact && <Image source={images.video.bg_bankcard} style={styles.watermark} />}
      {!!card?.iconUrl && (
        <RemoteImage aria-label={card.bankName} url={card.iconUrl} resizeMode="contain" style={styles.logo} />
      )}
      {card ? (
        <Text style={compact ? styles.smallNumber : styles.number}>
          **** **** **** {lastFour(card.bankNo)}
        </Text>
      ) : (
        <Text style={styles.placeholder}>请选择银行卡</Text>
      )}
      {compact && <Arrow />}
    </Touch>
  </Panel>
);

const styles = StyleSheet.create({
  card: { gap: 14, padding: px2dp(18) },
  line: { ...layout.row, gap: 2, height: 64, paddingHorizontal: px2dp(15) },
  watermark: { position: 'absolute', right: 0, bottom: 0, width: 150, height: 110 },
  logo: { width: px2dp(126), height: px2dp(36) },
  number: { ...Theme.Semibold, fontSize: 20, letterSpacing: 1.5, color: colors.title },
  smallNumber: { flex: 1, fontSize: px2dp(14), textAlign: 'right', color: colors.title },
  placeholder: { flex: 1, fontSize: 15 },
});

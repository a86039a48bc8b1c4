import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { Text } from '@/shell/Text';
import { CodeBoxes, SendCode } from './fields';

interface Props {
  phone: string;
  /** The first code is sent without being asked for. */
  atOnce?: boolean;
  onChange?: (code: string) => void;
  /** Called with the complete code. */
  onEnd?: (code: string) => void;
}

/** A known phone, and six boxes for the code that it is sent. */
export const PhoneProof = ({ phone, atOnce, onChange, onEnd }: Props) => (
  <>
    <View style={styles.line}>
      <Text style={styles.phone}>{phone}</Text>
      <SendCode phone={phone} atOnce={atOnce} />
    </View>
    <CodeBoxes onChange={onChange} onEnd={onEnd} />
  </>
);

const styles = StyleSheet.create({
  line: { ...layout.row, justifyContent: 'space-between', marginBottom: 16 },
  phone: { fontSize: 20, color: colors.title },
});

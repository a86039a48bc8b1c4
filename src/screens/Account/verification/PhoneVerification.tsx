import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { Text } from '@/shell/Text';
import { CodeBoxes, SendCode } from '../parts/fields';

interface Props {
  phone: string;
  sendOnMount?: boolean;
  onChange?: (code: string) => void;
  /** Called with the complete code. */
  onEnd?: (code: string) => void;
}

/** Shows a known phone number and six boxes for its SMS code. */
export const PhoneVerification = ({ phone, sendOnMount, onChange, onEnd }: Props) => (
  <>
    <View style={styles.line}>
      <Text style={styles.phone}>{phone}</Text>
      <SendCode phone={phone} sendOnMount={sendOnMount} />
    </View>
    <CodeBoxes onChange={onChange} onEnd={onEnd} />
  </>
);

const styles = StyleSheet.create({
  line: { ...layout.row, justifyContent: 'space-between', marginBottom: 16 },
  phone: { fontSize: 20, color: colors.title },
});

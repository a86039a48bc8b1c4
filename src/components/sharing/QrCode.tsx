import { StyleSheet, View } from 'react-native';
import { encode } from 'uqr';
import { colors, layout } from '@/base/theme';

/** Drawn at whole units and then scaled: layout would round fractional modules unevenly. */
const MODULE = 3;

/** Each line as a text of 0 and 1; none if the value is too long for a QR code. */
function linesOf(value: string) {
  try {
    return encode(value).data.map((line) => line.map(Number).join(''));
  } catch (error) {
    console.warn('No QR code', error);
    return [];
  }
}

export function QrCode({ value, size }: { value: string; size: number }) {
  const lines = linesOf(value);
  if (!lines.length) return null;
  const side = lines.length * MODULE;
  return (
    <View role="img" aria-label="二维码" style={[styles.frame, { width: size, height: size }]}>
      <View style={{ width: side, height: side, transform: [{ scale: size / side }] }}>
        {lines.flatMap((line, y) =>
          [...line.matchAll(/1+/g)].map((run) => (
            <View
              key={`${run.index} ${y}`}
              style={[
                styles.run,
                { left: run.index * MODULE, top: y * MODULE, width: run[0].length * MODULE },
              ]}
            />
          )),
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { ...layout.centred, backgroundColor: colors.white },
  run: { position: 'absolute', height: MODULE, backgroundColor: '#000000' },
});

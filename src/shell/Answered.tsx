import type { ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { Failure } from './Failure';
import type { useAnswer } from './useAnswer';

interface Props<Data> {
  answer: ReturnType<typeof useAnswer<Data>>;
  /** What the value looks like. */
  children: (value: Data) => ReactNode;
}

/** Shows a value of the server, or why there is none. */
export function Answered<Data>({ answer: { value, refused, failed, reload }, children }: Props<Data>) {
  if (value !== undefined) return children(value);
  if (refused !== undefined) return <Failure text={refused} />;
  if (failed !== undefined) return <Failure text={failed} retry={() => void reload()} />;
  return (
    <View style={[layout.fill, layout.centred]}>
      <ActivityIndicator color={colors.blue} />
    </View>
  );
}

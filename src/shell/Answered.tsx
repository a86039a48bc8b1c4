import type { ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { Failure } from './Failure';
import type { AnswerState } from './useAnswer';

interface Props<Data> {
  answer: AnswerState<Data>;
  /** Renders the value once it has loaded. */
  children: (value: Data) => ReactNode;
}

/** Shows the loaded value, a loading indicator, or the failure view. */
export function Answered<Data>({ answer: { value, refused, failed, reload }, children }: Props<Data>) {
  if (value !== undefined) return children(value);
  if (refused !== undefined) return <Failure text={refused} />;
  if (failed !== undefined) return <Failure text={failed} retry={reload} />;
  return (
    <View style={[layout.fill, layout.centred]}>
      <ActivityIndicator color={colors.blue} />
    </View>
  );
}

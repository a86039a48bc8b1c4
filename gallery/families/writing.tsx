/*
 * Shows the text input and label components, with sample text chosen to bring out their behaviour.
 */
import { View } from 'react-native';
import { AutoGrowInput, MarqueeLabel, TagLabel } from '@/components';
import { InputLayer } from '@/components/dialogs/entry/InputLayer';
import { opened, toastCall } from '../opened';

export const writing = {
  AutoGrowInput: () => <AutoGrowInput placeholder="请输入回复内容" />,
  InputLayer: opened(InputLayer, { onSend: toastCall('onSend') }, '回复@林小安'),
  // The fixed width of 300 gives a short and a long text the same room, so both cases can be
  // compared.
  MarqueeLabel: () => (
    <View style={{ width: 300 }}>
      <MarqueeLabel text="短的不动" />
      <MarqueeLabel text="请您添加其他小伙伴的银行卡，添加后视同您可以将部分任务委托给该银行卡持卡人完成。" />
    </View>
  ),
  TagLabel: () => <TagLabel tag="广告" text="全民消防演练月" />,
};

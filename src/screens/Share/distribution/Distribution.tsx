import { DISTRIBUTION_AGREEMENT_URL } from '@/base/config';
import { layout } from '@/base/theme';
import { Screen } from '@/components/Screen';
import { WebFrame } from '@/platform/WebFrame';

export default function Distribution() {
  return (
    <Screen>
      <WebFrame source={{ uri: DISTRIBUTION_AGREEMENT_URL }} style={layout.fill} />
    </Screen>
  );
}

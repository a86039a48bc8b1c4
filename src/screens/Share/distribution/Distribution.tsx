import { View } from 'react-native';
import { DISTRIBUTION_AGREEMENT_URL } from '@/base/config';
import { colors, layout } from '@/base/theme';
import { NavBar } from '@/components/NavBar';
import { WebFrame } from '@/platform/WebFrame';

export default function Distribution() {
  return (
    <View style={[layout.fill, { backgroundColor: colors.white }]}>
      <NavBar />
      <WebFrame source={{ uri: DISTRIBUTION_AGREEMENT_URL }} style={layout.fill} />
    </View>
  );
}

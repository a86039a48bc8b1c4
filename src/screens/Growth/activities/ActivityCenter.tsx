import { View } from 'react-native';
import { layout } from '@/base/theme';
import { MedalFloatIaImage } from '@/components/MedalFloatIaImage';
import { NavBar } from '@/components/NavBar';
import { ActivityList } from '@/components/search/ActivityList';

export default function ActivityCenter() {
  return (
    <View style={layout.fill}>
      <NavBar title="活动中心" />
      <ActivityList />
      <MedalFloatIaImage page="ActivityCenter" />
    </View>
  );
}

/*
 * Puts the list of activities and the page's floating medal image on a titled screen.
 */
import { ActivityList } from '@/components/adverts/ActivityList';
import { MedalFloatIaImage } from '@/components/MedalFloatIaImage';
import { Screen } from '@/components/Screen';

export default function ActivityCenter() {
  return (
    <Screen title="活动中心">
      <ActivityList />
      <MedalFloatIaImage page="ActivityCenter" />
    </Screen>
  );
}

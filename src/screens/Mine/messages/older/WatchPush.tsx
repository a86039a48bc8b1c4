import { View } from 'react-native';
import { colors } from '@/base/theme';
import { ListScreen } from '@/components/lists/ListScreen';
import type { MessageDay } from '@/services/message';
import { go } from '@/shell/go';
import { TimeLine, WatchCard } from '../parts';
import { useGroup } from './groups';

const dayCell = ({ createTime, list }: MessageDay) => (
  <View>
    <TimeLine text={createTime} />
    {list?.map((message) => (
      <WatchCard
        key={message.recordId}
        message={message}
        onPress={() => go.push('ArticleDetail', { comboId: message.topId ?? '' })}
      />
    ))}
  </View>
);

export default function WatchPush() {
  const { title, fetch } = useGroup<MessageDay>(5);
  return <ListScreen title={title} fetch={fetch} cell={dayCell} style={{ backgroundColor: colors.ground }} />;
}

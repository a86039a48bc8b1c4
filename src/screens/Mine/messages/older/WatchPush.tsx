/*
 * Lists pushed articles by day: each row from useGroup is a day whose messages become cards, and a
 * tap opens the article by topId.
 */
import { colors } from '@/base/theme';
import { UnderTime } from '@/components/cells/messages';
import { ListScreen } from '@/components/lists/ListScreen';
import type { MessageDay } from '@/services/message';
import { go } from '@/shell/go';
import { WatchCard } from '../parts';
import { useGroup } from './groups';

/**
 * A day without a list still shows its time, with no cards below.
 */
const dayCell = ({ createTime, list }: MessageDay) => (
  <UnderTime time={createTime}>
    {list?.map((message) => (
      <WatchCard
        key={message.recordId}
        message={message}
        onPress={() => go.push('ArticleDetail', { comboId: message.topId ?? '' })}
      />
    ))}
  </UnderTime>
);

export default function WatchPush() {
  const { title, fetch } = useGroup<MessageDay>(5);
  return <ListScreen title={title} fetch={fetch} cell={dayCell} style={{ backgroundColor: colors.ground }} />;
}

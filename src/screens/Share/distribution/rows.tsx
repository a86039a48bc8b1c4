/*
 * Shares the pieces that friend and profit lists have in common: a page fetcher, a key, a display
 * name and two row layouts.
 */
import { Arrow } from '@/components/Arrow';
import { Avatar } from '@/components/Avatar';
import { Row, RowValue } from '@/components/cells/Row';
import type { ProfitRecord } from '@/services/userAccount';
import { type DistributorRecord, getDistributorListPage } from '@/services/userShare';
import { go } from '@/shell/go';
import { pageOf } from '@/shell/pageOf';

export const boundFriendsPage = (page: number) => pageOf(getDistributorListPage(10, page, false));

/**
 * React keys are strings, hence the conversion. Any record with a `userId` will do.
 */
export const userKey = ({ userId }: Pick<DistributorRecord, 'userId'>) => String(userId);

/**
 * `||` rather than `??`, so a blank nickname gets the anonymous name too.
 */
export const nameOf = ({ nickname }: DistributorRecord) => nickname || '匿名用户';

interface FriendProps {
  friend: DistributorRecord;
  /** Follows the time of binding. */
  suffix: string;
  /** Called on return from the friend's page. */
  reload: () => void;
}

/**
 * Without a `createTime` the suffix is dropped as well, so it never stands alone.
 */
export const BoundFriendRow = ({ friend, suffix, reload }: FriendProps) => (
  <Row
    leading={<Avatar url={friend.headUrl} size={44} />}
    title={nameOf(friend)}
    subtitle={friend.createTime && friend.createTime + suffix}
    onPress={() => go.open('PersonDetail', { item: friend, callBack: reload })}
  >
    <Arrow />
  </Row>
);

/**
 * An amount of 12.5 reads "+12.5"; a missing one reads "+0".
 */
export const ProfitRow = ({ title, record }: { title: string; record: ProfitRecord }) => (
  <Row title={title} subtitle={record.createTime}>
    <RowValue value={`+${record.money ?? 0}`} description={record.describes} />
  </Row>
);

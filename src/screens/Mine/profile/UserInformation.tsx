/*
 * Shows a user's homepage: a header over a picture, and below it a tab with a publication list for
 * each kind in TABS. The page works out whose id it shows and whether that is the signed-in user,
 * and passes both down. That second answer decides where the header's name and picture come from,
 * whether the edit button appears and which screen a course opens.
 */
import { Image, StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { Avatar } from '@/components/Avatar';
import { PicturePage } from '@/components/PicturePage';
import { AuditStatus, hasStatus } from '@/components/publications/audit';
import { idOf, type Kind, KINDS, openPackage } from '@/components/publications/kinds';
import { PublicationList } from '@/components/publications/PublicationList';
import { MedalBadge } from '@/components/rewards/MedalBadge';
import { BadgeTabBar } from '@/components/tabs/TabBars';
import { TabView } from '@/components/tabs/TabView';
import type { PublicationRow } from '@/services/publication';
import { getUserHomepageInfo } from '@/services/user';
import { Button } from '@/shell/Button';
import { openContent } from '@/shell/content';
import { go, useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';
import { useUser } from '@/shell/user';

const TABS: Kind[] = ['article', 'note', 'course', 'package'];
const PICTURE_HEIGHT = 220;
const PANEL_OVERLAP = 16;

/**
 * Packages go first because openPackage takes them whatever their status; the other kinds must be
 * approved. Notes and articles both open as 'article'. An approved course opens PostVideo for its
 * owner and VideoDetail for everyone else.
 */
function openPublication(kind: Kind, row: PublicationRow, isOwn: boolean) {
  if (kind === 'package') return openPackage(row);
  if (!hasStatus(row, 'approved')) return;
  if (kind !== 'course') openContent('article', idOf(row));
  else if (isOwn) go.open('PostVideo', { courseId: idOf(row) });
  else go.push('VideoDetail', { courseId: idOf(row) });
}

function Header({ userId, isOwn }: { userId: Code; isOwn: boolean }) {
  // Requested for the own page too, because the medal badge and count come from here in both
  // cases. There may be no value yet, hence the optional access below.
  const { value: info } = useAnswer(() => getUserHomepageInfo(userId), { key: userId });
  // The own page follows the store, so that it shows what was just edited.
  const own = { userName: useUser('nickname'), userHeadImg: useUser('headUrl') };
  // Both objects use the same field names, so the markup needs no cases. The store is read outside
  // this choice because hooks must run on every render.
  const person = isOwn ? own : info;
  // A medal count of 0 is shown as 勋章0枚, while null or undefined leaves just the label, because ==
  // null matches only those two.
  return (
    <View style={styles.header}>
      <View style={styles.rim}>
        <Avatar url={person?.userHeadImg} size={60} />
      </View>
      <View style={styles.identity}>
        <View style={layout.row}>
          <Text numberOfLines={1} style={styles.name}>
            {person?.userName}
          </Text>
          {!!info?.medalName && <MedalBadge of={info} />}
        </View>
        <View style={styles.controls}>
          <Touch
            style={styles.medals}
            onPress={() => (isOwn ? go.open('MyMedal') : go.open('OtherPeopleMedal', { userId }))}
          >
            <Image source={images.mine.chip_medal} style={styles.medal} />
            <Text style={styles.medalCount}>
              {info?.medalCnt == null ? '勋章' : `勋章${info.medalCnt}枚`}
            </Text>
          </Touch>
          {isOwn && (
            <Button
              title="编辑资料"
              size="small"
              variant="outline"
              color={colors.white}
              onPress={() => go.open('Personal')}
            />
          )}
        </View>
      </View>
    </View>
  );
}

/** A user's public homepage. */
export default function UserInformation() {
  const ownId = useUser('userId');
  const userId = useParams<'UserInformation'>().userId ?? ownId;
  // Signed out, ownId is empty and isOwn is false without comparing, so two missing ids can't
  // count as a match.
  const isOwn = !!ownId && sameCode(userId, ownId);
  return (
    <PicturePage picture={images.mine.grzy_bg} height={PICTURE_HEIGHT}>
      <Header userId={userId} isOwn={isOwn} />
      <View style={styles.panel}>
        <TabView
          fixed
          Bar={BadgeTabBar}
          tabs={TABS.map((kind) => ({
            label: KINDS[kind].label,
            page: (
              <PublicationList
                kind={kind}
                variant="homepage"
                isDrafts={0}
                userId={userId}
                auditStatus={AuditStatus.approved}
                onOpen={(row) => openPublication(kind, row, isOwn)}
              />
            ),
          }))}
        />
      </View>
    </PicturePage>
  );
}

/**
 * The header's height leaves room for the panel: with a status bar of 24 it is 220 - 16 - 24 - 44
 * = 136. PANEL_OVERLAP is also the panel's corner radius, so both change together. The rim's
 * radius of 32 is half of 64, the avatar's 60 plus 2 of padding on each side.
 */
const styles = StyleSheet.create({
  header: {
    ...layout.row,
    gap: 12,
    height: PICTURE_HEIGHT - PANEL_OVERLAP - Theme.statusBarHeight - 44,
    paddingHorizontal: 15,
    paddingBottom: 12,
  },
  rim: { padding: 2, borderRadius: 32, backgroundColor: colors.white },
  identity: { flex: 1, gap: 6 },
  name: {
    ...Theme.Semibold,
    flexShrink: 1,
    maxWidth: 160,
    fontSize: 18,
    lineHeight: 25,
    color: colors.white,
  },
  controls: { ...layout.row, justifyContent: 'space-between', height: 28 },
  medals: {
    ...layout.row,
    gap: 4,
    height: 24,
    paddingHorizontal: 9,
    borderRadius: 12,
    backgroundColor: Theme.black12,
  },
  medal: { width: 16, height: 16 },
  medalCount: { fontSize: 12, color: colors.white },
  panel: {
    flex: 1,
    borderTopLeftRadius: PANEL_OVERLAP,
    borderTopRightRadius: PANEL_OVERLAP,
    overflow: 'hidden',
  },
});

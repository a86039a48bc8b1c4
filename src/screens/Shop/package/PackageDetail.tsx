/*
 * Presents a package with a header, three tabs, sharing, collecting and, when it can be bought, a
 * purchase bar. The outer component loads the package and shows a notice for one held for giving;
 * the page frame calls for the content only once details exist. The content then works on two
 * answers: details for texts, counts and prices, and courses for the catalogue and for deciding
 * whether a bar appears. Sharing and collecting feed their results back into the details, so the
 * header's counters follow. A package in review hides the sharing and collecting controls.
 */
import { useRef } from 'react';
import { Image, ImageBackground, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { useEvent } from '@/base/events';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { type Related, RelatedView } from '@/components/adverts/RelatedView';
import { useRelated } from '@/components/adverts/useRelated';
import { Avatar } from '@/components/Avatar';
import { PackageModal } from '@/components/dialogs/cards/cards';
import { AuditStatus } from '@/components/publications/audit';
import { Share, type Sharing } from '@/components/sharing/Share';
import { HeaderTabView } from '@/components/tabs/HeaderTabView';
import { BadgeTabBar } from '@/components/tabs/TabBars';
import { useCollect } from '@/components/useCollect';
import { type PackageCourse, PURCHASE_RIGHT } from '@/services/combo';
import { GIVE_TYPE } from '@/services/give';
import { Answered } from '@/shell/Answered';
import { go, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { barKind } from '../purchase/bars';
import { Purchase } from '../purchase/Purchase';
import { CourseRow, ListHeading } from './CourseRow';
import { PackageHeader, PackagePage } from './PackagePage';
import { type LoadedPackage, type PackageDetails, usePackage } from './usePackage';

/**
 * Values of isPayment that this page reacts to: owned turns on the progress bars in the catalogue,
 * heldForGiving brings up the gift notice.
 */
const PAYMENT = { owned: 1, heldForGiving: 3 };

interface Props {
  loaded: LoadedPackage;
  details: PackageDetails;
}

/**
 * Lists required and elective courses under separate headings, each with its count. A missing list
 * counts as 0 and draws no rows.
 */
function Catalogue({ loaded, details }: Props) {
  const { comboId, courseId, type } = useParams<'PackageDetail'>();
  // With a type in the route, each row opens the continuous player for the whole package, which is
  // why comboId is passed as courseId and the pressed course is ignored. Without one, the pressed
  // course opens by itself.
  const open = (course: PackageCourse) =>
    type
      ? go.open('PlayContinuouslyDetail', {
          courseId: comboId,
          name: details.comboName,
          goodsPicUrl: details.cover,
        })
      : go.push('VideoDetail', { courseId: course.courseId });
  // The route's courseId marks the course to be picked out in the list. Progress is passed only
  // for an owned package, since an undefined width leaves the bar out.
  const row = (course: PackageCourse) => (
    <CourseRow
      key={course.courseId}
      course={course}
      highlighted={sameCode(course.courseId, courseId)}
      progressWidth={sameCode(details.isPayment, PAYMENT.owned) ? 120 : undefined}
      onPress={() => open(course)}
    />
  );
  return (
    <Answered answer={loaded.courses}>
      {({ requiredList, electiveList }) => (
        <View style={styles.catalogue}>
          <ListHeading title="必修课程" note={`${requiredList?.length ?? 0}节`} />
          {requiredList?.map(row)}
          <ListHeading
            title="选修课程"
            note={`${electiveList?.length ?? 0}节(可选${details.electiveCount ?? 0}节)`}
          />
          {electiveList?.map(row)}
        </View>
      )}
    </Answered>
  );
}

const Introduction = ({ details }: Pick<Props, 'details'>) => (
  <View style={styles.introduction}>
    <Touch style={styles.author} onPress={() => go.open('UserInformation', { userId: details.offerUserId })}>
      <Avatar url={details.offerPicUrl} size={36} />
      <Text numberOfLines={1} style={styles.authorName}>
        {details.offerUserName}
      </Text>
    </Touch>
    <Text style={styles.describes}>{details.describes}</Text>
  </View>
);

interface CounterProps {
  label: string;
  icon: ImageSourcePropType;
  /**
   * Takes its type from the details, so a missing count is allowed and shown as 0.
   */
  count: PackageDetails['shareCount'];
  onPress: () => void;
}

/**
 * The picture and the number don't tell a screen reader what a press does, so the label is given
 * to the touch area.
 */
const Counter = ({ label, icon, count, onPress }: CounterProps) => (
  <Touch aria-label={label} style={styles.counter} onPress={onPress}>
    <Image source={icon} style={styles.counterIcon} />
    <Text style={styles.count}>{count ?? 0}</Text>
  </Touch>
);

/**
 * Joins the header, the tabs, the purchase bar and the share sheet. It's rendered with details
 * present, but the courses may still be loading, so they are read with fallbacks.
 */
function Content({ loaded, details }: Props) {
  const { comboId: id, auditStatus, callBack } = useParams<'PackageDetail'>();
  const { comboName: name, describes, cover, shareLink, isCollect } = details;
  const inReview = sameCode(auditStatus, AuditStatus.inReview);
  // Stays undefined until the courses have arrived with at least one required course, so the bar
  // is absent while they load and for a package that has none.
  const kind = loaded.courses.value?.requiredList?.length ? barKind(details) : undefined;
  // One sheet serves both the header's counter and the floating button. The button passes an extra
  // string to show; the counter passes nothing.
  const share = useRef<Sharing>(null);
  const related = useRelated(id, 2);
  const recommended = useRef<Related>(null);
  // Goes through the ref at the time of the event, so nothing happens while the recommendation
  // view isn't mounted.
  useEvent('NewsRefresh', () => recommended.current?.reloadActivityFetch());

  const { collected, toggle } = useCollect({
    kind: 'package',
    id,
    name,
    collected: isCollect,
    // Reloads the details so that collectCount comes from the server instead of being worked out
    // here, then tells the opening page '1' for collected or '2' for not.
    onChange: (isCollected) => {
      void loaded.details.reload();
      callBack?.(isCollected ? '1' : '2');
    },
  });
  // Raises the count in the loaded details without a request. Number matters for a count that
  // arrives as text: '7' becomes 8, where plain addition would give '71'.
  const countShare = () =>
    loaded.details.update((old) => ({ ...old, shareCount: Number(old.shareCount) + 1 }));

  // In review the children are false, so the header shrinks to the summary. The course count reads
  // 0 until the courses arrive.
  const header = (
    <PackageHeader details={details} counts={`教程 ${loaded.courses.value?.courseCount ?? 0}`}>
      {!inReview && (
        <View style={layout.row}>
          <Counter
            label="分享"
            icon={images.mine.icon_share_wite}
            count={details.shareCount}
            onPress={() => share.current?.show()}
          />
          <Counter
            label={collected ? '取消收藏' : '收藏'}
            icon={collected ? images.video.icon_collect_h : images.video.icon_collect_wite}
            count={details.collectCount}
            onPress={toggle}
          />
        </View>
      )}
    </PackageHeader>
  );
  const introduction = (
    <>
      <Introduction details={details} />
      {related && <RelatedView {...related} source="简介" />}
    </>
  );
  // The related block appears in two tabs, but only the one under 推荐 carries the ref, so the
  // refresh event reloads that one alone.
  const tabs = [
    { label: '简介', page: introduction },
    { label: '目录', page: <Catalogue loaded={loaded} details={details} /> },
    { label: '推荐', page: related && <RelatedView ref={recommended} {...related} source="推荐" /> },
  ];

  // The floating button is positioned inside the area above the purchase bar. Without a bar that
  // area reaches the bottom of the screen, so the button gets an extra margin of bottomBarHeight.
  return (
    <>
      <View style={layout.fill}>
        <HeaderTabView header={header} Bar={BadgeTabBar} tabs={tabs} first={1} />
        {!inReview && (
          <Touch
            style={[styles.float, !kind && styles.floatWithoutBar]}
            onPress={() => share.current?.show('packpage_sharemoney')}
          >
            <ImageBackground source={images.shop.share_money} style={styles.floatPicture}>
              <Text style={styles.floatText}>分享赚钱</Text>
            </ImageBackground>
          </Touch>
        )}
      </View>
      {kind && <Purchase kind={kind} loaded={loaded} details={details} inReview={inReview} />}
      <Share
        ref={share}
        subject={{ kind: 'package', id, title: name, description: describes ?? '', cover, link: shareLink }}
        onCounted={countShare}
      />
    </>
  );
}

export default function PackageDetail() {
  const { comboId } = useParams<'PackageDetail'>();
  // The notice lives outside the page frame, so its ref doesn't depend on the details being shown.
  const giftNotice = useRef<Dialog<[content?: string]>>(null);
  // The check runs on load: isPayment 3 shows the notice, and any other value dismisses it, so a
  // notice left open closes once a later load finds the state changed.
  const loaded = usePackage(comboId, {
    onLoad: ({ isPayment }) =>
      sameCode(isPayment, PAYMENT.heldForGiving) ? giftNotice.current?.show() : giftNotice.current?.dismiss(),
  });
  // hasCart is worked out even before the details exist. That early result has no effect, because
  // the frame draws the cart only together with loaded details.
  return (
    <>
      <PackagePage loaded={loaded} hasCart={!sameCode(loaded.details.value?.operatAuth, PURCHASE_RIGHT.none)}>
        {(details) => <Content loaded={loaded} details={details} />}
      </PackagePage>
      <PackageModal
        ref={giftNotice}
        onPress={() => go.open('BlueShareMoney', { giveType: GIVE_TYPE.received })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // Lets the last row scroll clear of the floating button.
  catalogue: { paddingBottom: 84 },
  introduction: { gap: 12, padding: px2dp(15), borderBottomWidth: 8, borderBottomColor: colors.ground },
  author: { ...layout.row, gap: 10 },
  authorName: { ...Theme.Semibold, flex: 1, fontSize: 15, color: colors.title },
  describes: { fontSize: 14, lineHeight: 22 },
  counter: { flex: 1, alignItems: 'center', gap: 2 },
  counterIcon: { width: 22, height: 22 },
  count: { fontSize: 12, color: colors.disabled },
  float: { position: 'absolute', right: 10, bottom: 16 },
  floatWithoutBar: { marginBottom: Theme.bottomBarHeight },
  floatPicture: { alignItems: 'center', justifyContent: 'flex-end', width: 60, height: 64 },
  floatText: { ...Theme.Semibold, fontSize: 11, lineHeight: 20, color: colors.white },
});

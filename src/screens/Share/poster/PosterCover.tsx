/*
 * Lets the user swipe through poster templates and save or share the one in front. For a signed-in
 * user the profile is loaded first and the templates after it; a signed-out user goes straight to
 * the templates. Each template becomes a PosterCard, and the settled slide's index decides which
 * card holds the ref. A press on an action hands that card's view to the poster hook, whose note
 * is drawn over the page.
 */
import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { ExpiredPage } from '@/components/ExpiredPage';
import { NavBar } from '@/components/NavBar';
import { SlideRow } from '@/components/rewards/SlideRow';
import { Screen } from '@/components/Screen';
import { type PosterTarget, usePoster } from '@/components/sharing/usePoster';
import { getRefresh } from '@/services/login';
import { getDistributionTemplateList } from '@/services/userAccount';
import { Answered } from '@/shell/Answered';
import { Failure } from '@/shell/Failure';
import { useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { errorOf, useAnswer } from '@/shell/useAnswer';
import { useUser } from '@/shell/user';
import { POSTER_SIZE, PosterCard } from './PosterCard';

/**
 * The target doubles as the React key, so each may occur once. With satisfies, a target outside
 * PosterTarget fails to compile while the icons keep their own type.
 */
const ACTIONS = [
  { label: '保存图片', icon: images.base.icon_download, target: 'album' },
  { label: '微信好友', icon: images.base.logo_wechat, target: 'wechat' },
  { label: '朋友圈', icon: images.base.logo_friends, target: 'moments' },
] satisfies { label: string; icon: unknown; target: PosterTarget }[];

export default function PosterCover() {
  const content = useParams<'PosterCover'>();
  const isSignedIn = !!useUser('token');
  const profile = useAnswer(getRefresh, { enabled: isSignedIn });
  // True while a signed-in user has no profile yet. It holds back the templates, so the posters
  // don't first appear without the medal.
  const awaitsProfile = isSignedIn && !profile.value;
  const templates = useAnswer(getDistributionTemplateList, {
    enabled: !awaitsProfile,
    // An empty list has length 0, which is falsy and so does not meet this requirement.
    requires: (list) => list.length,
  });
  // Starts at 0 to match the first slide given to SlideRow, and changes only when a slide has
  // settled.
  const [current, setCurrent] = useState(0);
  // Points at the settled poster only. When current goes from 0 to 1, React takes the ref off the
  // first card and puts it on the second, so the actions send what the user sees.
  const card = useRef<View>(null);
  const poster = usePoster();
  // This return must stay below the hooks, which have to run in the same order on every render.
  if (!content.shareLink) return <ExpiredPage />;

  // The request the page is waiting for now. Answered watches the templates alone, so a failed
  // profile has to be caught here, and the retry then reloads whichever of the two failed.
  const pending = awaitsProfile ? profile : templates;
  const error = errorOf(pending);
  // The comparison with undefined lets even an empty message count as a failure.
  if (error !== undefined) {
    return (
      <Screen>
        <Failure text={error} retry={pending.reload} />
      </Screen>
    );
  }

  return (
    <View style={styles.page}>
      <NavBar whiteBack color="transparent" leftIcon={images.base.white_back} />
      <Answered answer={templates}>
        {(list) => (
          <>
            <ScrollView style={styles.posters} contentContainerStyle={styles.content}>
              <SlideRow
                step={POSTER_SIZE.width}
                height={POSTER_SIZE.height}
                first={0}
                sideOpacity={0.7}
                onSettle={setCurrent}
                slides={list.map((template, index) => ({
                  key: String(index),
                  label: `海报${index + 1}`,
                  slide: (
                    <PosterCard
                      ref={index === current ? card : undefined}
                      template={template}
                      content={content}
                      medalUrl={profile.value?.medalUrl}
                    />
                  ),
                }))}
              />
            </ScrollView>
            <View style={styles.actions}>
              {ACTIONS.map(({ label, icon, target }) => (
                <Touch
                  key={target}
                  style={styles.action}
                  onPress={() => void poster.send(card.current, target)}
                >
                  <Image source={icon} style={styles.icon} />
                  <Text style={styles.label}>{label}</Text>
                </Touch>
              ))}
            </View>
          </>
        )}
      </Answered>
      {poster.note}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#2E3034' },
  // On a short screen the poster scrolls above the buttons.
  posters: { flexGrow: 0 },
  content: { paddingTop: 29, paddingBottom: 17, overflow: 'hidden' },
  actions: {
    ...layout.row,
    justifyContent: 'center',
    gap: 40,
    paddingTop: 16,
    paddingBottom: 16 + Theme.bottomBarHeight,
  },
  action: { alignItems: 'center', gap: 8 },
  icon: { width: 50, height: 50, borderRadius: 25 },
  label: { fontSize: 11, color: colors.white },
});

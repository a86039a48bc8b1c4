/*
 * Mounts the root of the app: `start` reports each launch step through `setStep`, and `StartStep`
 * draws the page for it until the step `root` brings up the navigator. The link that started the
 * app and the links that arrive later share one handler, which parks them in `waiting`. The
 * feedback host lies outside the step's page, so it stays mounted while the steps change.
 */
import * as SplashScreen from 'expo-splash-screen';
import { useEffect, useState } from 'react';
import { Linking, StatusBar, StyleSheet, View } from 'react-native';
import { useEvent } from '@/base/events';
import { colors, layout } from '@/base/theme';
import { Rewards } from '@/components/rewards/rewards';
import { download } from '@/platform/download';
import { orientation } from '@/platform/orientation';
import { toast } from '@/shell/feedback';
import { FeedbackHost } from '@/shell/FeedbackHost';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { startLink } from './address';
import { preload } from './LazyScreen';
import { Navigator } from './Navigator';
import { screens } from './screens';
import { ForcedUpgrade } from './start/ForcedUpgrade';
import { LaunchAdvert } from './start/LaunchAdvert';
import { PrivacyNotice } from './start/PrivacyNotice';
import { start, type Step } from './start/start';
import { useModeSwitch } from './teenMode';
import { useUserSwitch } from './userSwitch';
import { openWaiting, waiting } from './waiting';

export function App() {
  const [step, setStep] = useState<Step>();
  useModeSwitch();
  useUserSwitch();

  useEffect(() => {
    orientation.portrait();
    void start(setStep);
    const open = (link: string | null) => {
      // A start without a link must not overwrite one that an event has already parked.
      if (!link) return;
      // Until the tabs show, the link waits for them.
      waiting.link = link;
      openWaiting();
    };
    void startLink().then(open);
    void SplashScreen.hideAsync();
    const links = Linking.addEventListener('url', ({ url }) => open(url));
    return () => links.remove();
  }, []);

  useEvent('loginEnded', ({ message }) => {
    toast(message);
    // If a login page is already on top, a further event only shows its message and stacks no
    // second login.
    if (!['Login', 'PhoneLogin', 'GuidanceScreen'].includes(go.current() ?? '')) go.open('Login');
  });

  // `LazyScreen` looks the code up by this same loader function, so a screen preloaded here skips
  // its waiting state.
  useEvent('opensSoon', ({ route }) => download(() => preload(screens[route as keyof typeof screens])));

  return (
    <View style={[layout.fill, styles.app]}>
      <StatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
      <View style={styles.pages}>
        <StartStep step={step} />
      </View>
      <FeedbackHost />
    </View>
  );
}

function StartStep({ step }: { step?: Step }) {
  switch (step?.at) {
    // Nothing is known until `start` first calls `setStep`.
    case undefined:
      return <Waiting />;
    case 'consent':
      return <PrivacyNotice agree={step.agree} />;
    case 'upgrade':
      return <ForcedUpgrade upgrade={step.upgrade} />;
    case 'advert':
      return <LaunchAdvert {...step} />;
    case 'root':
      // `Rewards` comes after the navigator, and so mounts only once the launch steps are over.
      return (
        <>
          <Navigator root={step.root} />
          <Rewards />
        </>
      );
  }
}

/** Blank at first; explains the wait after three seconds. */
function Waiting() {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), 3000);
    return () => clearTimeout(timer);
  }, []);
  return <View style={[layout.fill, layout.centred]}>{isSlow && <Text>网络较慢，正在努力连接…</Text>}</View>;
}

const styles = StyleSheet.create({
  app: { backgroundColor: colors.white },
  // On a phone, the z-index of a reward would otherwise also lift it above the toasts and questions.
  pages: { flex: 1, isolation: 'isolate' },
});

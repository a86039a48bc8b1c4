import {
  type ComponentType,
  createContext,
  type Ref,
  use,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Animated, Easing, Keyboard, StyleSheet, View, type ViewStyle } from 'react-native';
import { layout, Theme } from '@/base/theme';
import { downloadWhenIdle } from '@/platform/download';
import { trapFocus } from '@/platform/focus';
import { TapArea } from '@/platform/TapArea';
import { fingerArea, ignoreSecondTap } from './doubleTap';
import { failureText } from './failureText';
import { toast } from './feedback';
import { useIsTopmost } from './useIsTopmost';

/** The handle through which a screen opens and closes a dialog. */
export interface Dialog<Args extends unknown[] = []> {
  show: (...args: Args) => void;
  dismiss: () => void;
}

/** The props that a dialog's body gets in addition to those from its screen. */
export interface Shown<Args extends unknown[] = []> {
  args: Args;
  dismiss: () => void;
}

/** While true, the dialogs inside keep their state but aren't shown. */
export const HideDialogs = createContext(false);

/** The z-order among the open dialogs of one screen. */
const RANKS = { plain: 0, sheet: 1, setPassword: 2, password: 3, medal: 4, activityShare: 5 };

export interface Options {
  place: 'bottom' | 'centre' | 'full';
  /** Fade durations in milliseconds. */
  fadeIn?: number;
  fadeOut: number;
  /** The backdrop's colour. */
  backdrop?: string;
  /** What a tap outside the dialog's controls does. */
  tap?: 'close' | 'hideKeyboard';
  /** For a dialog whose field takes the focus as it opens; every other one closes the keyboard. */
  keepsKeyboard?: boolean;
  rank?: keyof typeof RANKS;
  /** Leaves the title bar uncovered. */
  belowTitle?: boolean;
  /** Keeps the body's state from one opening to the next. */
  remembers?: boolean;
  /** Return false to ignore a `show` call. */
  opens?: (...args: never[]) => boolean;
}

type Load<Props, Args extends unknown[]> = () => Promise<{ default: ComponentType<Props & Shown<Args>> }>;

interface HandleProps<Args extends unknown[]> {
  ref?: Ref<Dialog<Args>>;
  /** Called once per opening, however the dialog is closed. */
  onClose?: () => void;
}

/**
 * Creates a dialog component, which a screen renders after its content. The body is loaded after the screen.
 * `fixed` holds the props that tell this dialog from others with the same body.
 */
export const dialog =
  <Given extends object, Args extends unknown[] = [], Fixed extends object = object>(
    load: Load<Given & Fixed, Args>,
    options: Options,
    fixed?: Fixed,
  ) =>
  ({ ref, onClose, ...given }: Given & HandleProps<Args>) => (
    <Overlay
      ref={ref as Ref<Dialog<unknown[]>>}
      onClose={onClose}
      load={load as unknown as Load<object, unknown[]>}
      options={options}
      props={{ ...fixed, ...given }}
    />
  );

interface OverlayProps extends HandleProps<unknown[]> {
  load: Load<object, unknown[]>;
  options: Options;
  props: object;
}

function Overlay({ ref, onClose, load, options, props }: OverlayProps) {
  const { place, fadeIn = 275, fadeOut, backdrop = Theme.black70, tap, rank = 'plain', belowTitle } = options;
  const [body, setBody] = useState<{
    Body: ComponentType<Shown<unknown[]>>;
    args: unknown[];
    key?: number;
  }>();
  const [phase, setPhase] = useState<'hidden' | 'open' | 'closing'>('hidden');
  const isHidden = use(HideDialogs) || phase === 'hidden';
  const [finger, setFinger] = useState<ViewStyle>();
  const [fade] = useState(() => new Animated.Value(0));
  const open = useRef(false);
  const layer = useRef<View>(null);

  const animate = (toValue: number, duration: number, done?: () => void) =>
    Animated.timing(fade, { toValue, duration, easing: Easing.linear, useNativeDriver: false }).start(
      ({ finished }) => finished && done?.(),
    );

  const show = async (...args: unknown[]) => {
    if (options.opens?.(...(args as never[])) === false) return;
    if (!options.keepsKeyboard) Keyboard.dismiss();
    // A new key resets the body, even while it is still fading out.
    const key = open.current || options.remembers ? body?.key : (body?.key ?? 0) + 1;
    open.current = true;
    try {
      const { default: Body } = await load();
      // Dismissed while the body was loading.
      if (!open.current) return;
      setBody({ Body, args, key });
      setPhase('open');
      animate(1, fadeIn);
    } catch (error) {
      dismiss();
      toast(failureText(error));
    }
  };

  const dismiss = () => {
    if (!open.current) return;
    open.current = false;
    setFinger(fingerArea());
    setPhase((before) => (before === 'open' ? 'closing' : before));
    animate(0, fadeOut, () => {
      setPhase('hidden');
      if (!options.remembers) setBody(undefined);
    });
    onClose?.();
  };

  // Else a dialog that was never opened is missing when the connection is lost.
  useEffect(() => downloadWhenIdle(load), [load]);

  useImperativeHandle(ref, () => ({ show: (...args) => void show(...args), dismiss }));
  // An uncovered title bar must stay reachable, and so must the page while the dialog fades out.
  const isModal = !belowTitle && !isHidden && phase === 'open';
  const isTopmost = useIsTopmost(isModal, RANKS[rank]);
  useEffect(() => (isModal ? trapFocus(layer.current) : undefined), [isModal]);

  if (!body) return null;
  const Container = tap ? TapArea : View;
  // In a browser a tap on the field itself bubbles up to here, and must not blur it.
  const hideKeyboard = () => Keyboard.isVisible() && Keyboard.dismiss();
  const onPress = { close: dismiss, hideKeyboard };
  const zIndex = RANKS[rank];
  return (
    <>
      <View
        ref={layer}
        role="dialog"
        accessibilityViewIsModal={isTopmost}
        style={[
          layout.cover,
          { zIndex },
          belowTitle && styles.belowTitle,
          phase === 'closing' && styles.untouchable,
          isHidden && styles.hidden,
        ]}
      >
        <Animated.View style={[layout.cover, { backgroundColor: backdrop, opacity: fade }]} />
        <Container
          accessible={false}
          focusable={false}
          style={[layout.fill, styles[place]]}
          onPress={(event) => tap && ignoreSecondTap(onPress[tap])(event)}
        >
          <body.Body key={body.key} {...props} args={body.args} dismiss={dismiss} />
        </Container>
      </View>
      {phase === 'closing' && finger && (
        <View collapsable={false} style={[styles.finger, finger, { zIndex }]} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  belowTitle: { top: Theme.statusBarHeight + 44 },
  // While the dialog fades out, taps reach the page, except for the second tap of a double tap.
  untouchable: { pointerEvents: 'none' },
  finger: { position: 'absolute' },
  hidden: { display: 'none' },
  // Keeps the head of a high sheet below the status bar when the keyboard is open.
  bottom: { justifyContent: 'flex-end', paddingTop: Theme.statusBarHeight },
  centre: { alignItems: 'center', justifyContent: 'center' },
  full: {},
});

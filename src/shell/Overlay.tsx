import { type ComponentType, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Easing, Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { layout, Theme } from '@/base/theme';
import { holdFocus } from '@/platform/focus';
import { toast } from './feedback';
import { failureText } from './useAnswer';

/** What a screen holds of a dialog. */
export interface Dialog<Args extends unknown[] = []> {
  show: (...args: Args) => void;
  dismiss: () => void;
}

/** What the body of a dialog gets besides the properties that its screen set. */
export interface Shown<Args extends unknown[] = []> {
  args: Args;
  dismiss: () => void;
}

/** Which of two open dialogs of one screen lies above the other. */
const RANKS = { plain: 0, sheet: 1, setPassword: 2, password: 3, medal: 4, activityShare: 5 };

export interface Options {
  place: 'bottom' | 'centre' | 'full';
  /** Fades, in milliseconds. */
  fadeIn?: number;
  fadeOut: number;
  dark?: string;
  /** What a tap does that no control of the dialog takes. */
  tap?: 'close' | 'hideKeyboard';
  rank?: keyof typeof RANKS;
  /** Leaves the title bar free. */
  belowTitle?: boolean;
  /** Keeps the body's state from one opening to the next. */
  remembers?: boolean;
  /** Whether there is anything to show; without it the dialog always opens. */
  opens?: (...args: never[]) => boolean;
}

type Load<Props, Args extends unknown[]> = () => Promise<{ default: ComponentType<Props & Shown<Args>> }>;

interface Held<Args extends unknown[]> {
  ref?: Ref<Dialog<Args>>;
  /** Called once for each opening, whoever closes it. */
  onClose?: () => void;
}

/**
 * Makes a dialog, which is a door that its screen places after its content: nothing is drawn and nothing
 * of the body is loaded until `show`. `fixed` are the properties in which this dialog differs from others
 * with the same body.
 */
export const dialog =
  <Given extends object, Args extends unknown[] = [], Fixed extends object = object>(
    load: Load<Given & Fixed, Args>,
    options: Options,
    fixed?: Fixed,
  ) =>
  ({ ref, onClose, ...given }: Given & Held<Args>) => (
    <Overlay
      ref={ref as Ref<Dialog<unknown[]>>}
      onClose={onClose}
      load={load as unknown as Load<object, unknown[]>}
      options={options}
      props={{ ...fixed, ...given }}
    />
  );

interface OverlayProps extends Held<unknown[]> {
  load: Load<object, unknown[]>;
  options: Options;
  props: object;
}

function Overlay({ ref, onClose, load, options, props }: OverlayProps) {
  const { place, fadeIn = 275, fadeOut, dark = Theme.black70, tap, rank = 'plain', belowTitle } = options;
  const [body, setBody] = useState<{
    Body: ComponentType<Shown<unknown[]>>;
    args: unknown[];
    key?: number;
  }>();
  const [drawn, setDrawn] = useState(false);
  const [fade] = useState(() => new Animated.Value(0));
  const open = useRef(false);
  const layer = useRef<View>(null);

  const run = (toValue: number, duration: number, done?: () => void) =>
    Animated.timing(fade, { toValue, duration, easing: Easing.linear, useNativeDriver: false }).start(
      ({ finished }) => finished && done?.(),
    );

  const show = async (...args: unknown[]) => {
    if (options.opens?.(...(args as never[])) === false) return;
    // Begins anew, even if it still fades from the last time.
    const key = open.current || options.remembers ? body?.key : (body?.key ?? 0) + 1;
    open.current = true;
    try {
      const { default: Body } = await load();
      // Closed again before its body had come.
      if (!open.current) return;
      setBody({ Body, args, key });
      setDrawn(true);
      run(1, fadeIn);
    } catch (error) {
      dismiss();
      toast(failureText(error));
    }
  };

  const dismiss = () => {
    if (!open.current) return;
    open.current = false;
    run(0, fadeOut, () => {
      setDrawn(false);
      if (!options.remembers) setBody(undefined);
    });
    onClose?.();
  };

  useImperativeHandle(ref, () => ({ show: (...args) => void show(...args), dismiss }));
  // A title bar that stays free can be used all the while.
  const isModal = !belowTitle;
  useEffect(() => (drawn && isModal ? holdFocus(layer.current) : undefined), [drawn, isModal]);

  if (!body) return null;
  const Blank = tap ? Pressable : View;
  // A browser has no such keyboard and leaves a field by itself; there a tap on the field would end here too.
  const hideKeyboard = () => Keyboard.isVisible() && Keyboard.dismiss();
  const onPress = { close: dismiss, hideKeyboard };
  return (
    <View
      ref={layer}
      role="dialog"
      accessibilityViewIsModal={isModal}
      style={[
        layout.cover,
        { zIndex: RANKS[rank] },
        belowTitle && styles.belowTitle,
        !drawn && styles.hidden,
      ]}
    >
      <Animated.View style={[layout.cover, { backgroundColor: dark, opacity: fade }]} />
      <Blank
        accessible={false}
        focusable={false}
        style={[layout.fill, styles[place]]}
        onPress={tap && onPress[tap]}
      >
        <body.Body key={body.key} {...props} args={body.args} dismiss={dismiss} />
      </Blank>
    </View>
  );
}

const styles = StyleSheet.create({
  belowTitle: { top: Theme.statusBarHeight + 44 },
  hidden: { display: 'none' },
  bottom: { justifyContent: 'flex-end' },
  centre: { alignItems: 'center', justifyContent: 'center' },
  full: {},
});

import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';
import { formatTime } from './playback';
import { Slider } from './Slider';

/** A scrim that keeps white controls visible on any picture. */
export const SHADE = Theme.black56;
export const CLEAR = 'rgba(0,0,0,0)';

interface ButtonProps {
  label: string;
  icon: ImageSourcePropType;
  onPress?: () => void;
  repeatable?: boolean;
}

export const PlayerButton = ({ label, icon, ...press }: ButtonProps) => (
  <Pressable role="button" aria-label={label} style={styles.button} {...press}>
    <Image source={icon} style={styles.icon} />
  </Pressable>
);

/** The large button in the middle of a cover or a paused player. */
export const PlayButton = ({ label, ...press }: Omit<ButtonProps, 'icon'>) => (
  <Pressable role="button" aria-label={label} {...press}>
    <Image source={images.base.play_icon} style={styles.play} />
  </Pressable>
);

/** A short message on top of a picture. */
export const Notice = ({ children }: { children: string }) => <Text style={styles.notice}>{children}</Text>;

interface Props {
  isPaused: boolean;
  /** Seconds. */
  position: number;
  duration: number;
  /** Seeks during the drag instead of on release. */
  live?: boolean;
  /** The height of a system bar below the controls, as on a tablet in full screen. */
  bottom?: number;
  /** Without it there is no play button. */
  onToggle?: () => void;
  onSeek: (seconds: number) => void;
  /** Rendered at the right end. */
  children?: ReactNode;
}

/** The controls along the bottom edge of a player. */
export const ControlBar = ({
  isPaused,
  position,
  duration,
  live,
  bottom = 0,
  onToggle,
  onSeek,
  children,
}: Props) => (
  <LinearGradient
    colors={[CLEAR, SHADE]}
    style={[styles.bar, { height: 50 + bottom, paddingBottom: bottom }]}
  >
    {onToggle ? (
      <PlayerButton
        label={isPaused ? '继续播放' : '暂停'}
        icon={isPaused ? images.video.play : images.video.pause}
        repeatable
        onPress={onToggle}
      />
    ) : (
      <View style={styles.button} />
    )}
    <Text style={styles.time}>{formatTime(position)}</Text>
    <Slider position={position} duration={duration} live={live} onSeek={onSeek} />
    <Text style={styles.time}>{formatTime(duration)}</Text>
    {children}
  </LinearGradient>
);

const styles = StyleSheet.create({
  bar: { ...layout.row, ...layout.cover, top: 'auto' },
  button: { ...layout.centred, width: 44, height: 44 },
  icon: { width: 24, height: 24 },
  notice: {
    marginTop: 8,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 12,
    fontSize: 13,
    color: colors.white,
    backgroundColor: SHADE,
  },
  play: { width: 50, height: 50 },
  time: { paddingHorizontal: 6, fontSize: 12, fontVariant: ['tabular-nums'], color: colors.white },
});

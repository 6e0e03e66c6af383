/*
 * Draws a strip with a play button, a seek bar and, if `onFullScreen` is given, a button for the
 * full screen. Playing state, length and position come from the player, but the owner can replace
 * the position and the toggle with its own. Moving the film is left to the owner: `onChange` and
 * `onRelease` go to the seek bar, and nothing here seeks.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Icon } from '@/components/Icon';
import { playerTime } from '@/components/player/playTime';
import { SeekBar } from '@/components/player/SeekBar';
import { Press } from '@/components/Press';
import { Picture } from '@/platform/Picture';
import type { Player } from '@/platform/player';

/**
 * The bundler finds images by the literal string in `require`, so these paths cannot be put
 * together at run time.
 */
const pictures = {
  play: require('@/images/icon_control_play.png') as ImageSourcePropType,
  pause: require('@/images/icon_control_pause.png') as ImageSourcePropType,
  thumb: require('@/images/icon_control_slider.png') as ImageSourcePropType,
};

interface Props {
  player: Player;
  /** Where the thumb is, while it moves. */
  positionMs?: number;
  /**
   * When left out, a press toggles the player directly. `FullScreenVideoPlayer` passes its own to
   * show its large mark as well.
   */
  onToggle?: () => void;
  onChange: (ms: number) => void;
  onRelease?: (ms: number) => void;
  /** For a film that does not fill the screen yet. */
  onFullScreen?: () => void;
}

/** Over the bottom of a film. */
export const PlayerBar = observer(({ player, onFullScreen, ...props }: Props) => {
  const { isPlaying, durationMs } = player;
  // Defaults replace only `undefined`, so a `positionMs` of 0 holds the thumb at the start.
  // `slider` is left with `onChange` and `onRelease`.
  const { positionMs = player.positionMs, onToggle = player.toggle, ...slider } = props;
  return (
    <View style={[styles.bar, !onFullScreen && styles.free]}>
      <Press aria-label={isPlaying ? '暂停' : '播放'} style={styles.button} onPress={onToggle}>
        <Picture own={isPlaying ? pictures.pause : pictures.play} style={styles.mark} />
      </Press>
      <SeekBar
        {...slider}
        positionMs={positionMs}
        durationMs={durationMs}
        timeText={playerTime}
        thumb={<Picture own={pictures.thumb} style={styles.thumb} />}
      />
      {onFullScreen && (
        <Press aria-label="全屏播放" style={styles.button} onPress={onFullScreen}>
          <Icon icon="0xe74c" size={20} color="#fff" />
        </Press>
      )}
    </View>
  );
});

/**
 * `free` keeps the seek bar off the right edge when no button stands there.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 38,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  free: { paddingRight: 10 },
  // Fingers need more height than the bar has.
  button: {
    width: 44,
    height: 40,
    marginTop: -2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  mark: { width: 24, height: 24 },
  thumb: { width: 20, height: 20 },
});

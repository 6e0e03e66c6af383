import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { playerTime } from '../components/player/playTime';
import { SeekBar } from '../components/player/SeekBar';
import { Press } from '../components/Press';
import { Picture } from '../platform/Picture';
import type { Player } from '../platform/player';

const pictures = {
  play: require('../images/icon_control_play.png') as ImageSourcePropType,
  pause: require('../images/icon_control_pause.png') as ImageSourcePropType,
  thumb: require('../images/icon_control_slider.png') as ImageSourcePropType,
};

interface Props {
  player: Player;
  /** Where the thumb is, while it moves. */
  positionMs?: number;
  onToggle?: () => void;
  onChange: (ms: number) => void;
  onRelease?: (ms: number) => void;
  /** More controls. */
  children?: ReactNode;
}

/** Over the bottom of a film. */
export const PlayerBar = observer(({ player, children, ...props }: Props) => {
  const { isPlaying, durationMs } = player;
  const { positionMs = player.positionMs, onToggle = player.toggle, ...slider } = props;
  return (
    <View style={styles.bar}>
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
      {children}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 38,
    paddingRight: 10,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  button: { width: 44, height: 38, alignItems: 'center', justifyContent: 'center' },
  mark: { width: 24, height: 24 },
  thumb: { width: 20, height: 20 },
});

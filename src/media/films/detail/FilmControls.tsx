/*
 * Lets the viewer play, seek, mute and go full screen from a strip laid over the film. Play and
 * mute go straight to the player, while the slider works through a Seeking object that stands
 * between the two. As long as Seeking has a target, the slider and the time show it; otherwise
 * they follow the player.
 */
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { playTime } from '@/components/player/playTime';
import { PositionSlider } from '@/components/player/PositionSlider';
import { Seeking } from '@/components/player/Seeking';
import { Press } from '@/components/Press';
import { SPACE } from '@/components/theme';
import type { Player } from '@/platform/player';
import { Text } from '@/platform/Text';

interface Props {
  player: Player;
  onFullScreen: () => void;
}

/** The bar over the bottom of the film. */
export const FilmControls = observer(({ player, onFullScreen }: Props) => {
  const { isPlaying, durationMs, adjustment } = player;
  // Seeking has to outlive a render: a new one each time would lose the target in the middle of a
  // drag. Another player gets its own.
  const seeking = useMemo(() => new Seeking(player), [player]);
  // A target of 0 is valid, hence ?? and not ||. Dragged to the start while the player is at
  // 42000, this gives 0, where || would jump back to 42000.
  const positionMs = seeking.targetMs ?? player.positionMs;
  // An unset isMuted counts as audible, so the first press sends true.
  const isMuted = !!adjustment.isMuted;
  return (
    <View style={styles.bar}>
      <Control
        label={isPlaying ? '暂停' : '播放'}
        icon={isPlaying ? '0xe744' : '0xe73e'}
        onPress={player.toggle}
      />
      <PositionSlider
        positionMs={positionMs}
        durationMs={durationMs}
        onChange={seeking.move}
        onRelease={seeking.end}
        style={styles.slider}
      />
      <Text style={styles.time}>{`${playTime(positionMs)}/ ${playTime(durationMs)}`}</Text>
      <Control
        label={isMuted ? '打开声音' : '静音'}
        icon={isMuted ? '0xe745' : '0xe747'}
        onPress={() => player.adjust({ isMuted: !isMuted })}
      />
      <Control label="全屏播放" icon="0xe74c" onPress={onFullScreen} />
    </View>
  );
});

interface ControlProps {
  /**
   * The button shows only an icon, so this is the sole text a screen reader can speak for it.
   */
  label: string;
  icon: string;
  onPress: () => void;
}

const Control = ({ label, icon, onPress }: ControlProps) => (
  <Press aria-label={label} style={styles.control} onPress={onPress}>
    <Icon icon={icon} size={20} color="#fff" />
  </Press>
);

/**
 * The slider takes whatever width the others leave. Digits of equal width keep the time, and with
 * it the slider, from changing size at every second. Controls are as high as the bar, so its full
 * height takes a press.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  slider: { flex: 1 },
  time: { marginLeft: SPACE.xs, fontSize: 12, fontVariant: ['tabular-nums'], color: '#fff' },
  control: { width: 40, height: 50, alignItems: 'center', justifyContent: 'center' },
});

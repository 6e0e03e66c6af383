import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { Slider } from '@/components/Slider';
import type { Player } from '@/platform/player';
import { Text } from '@/platform/Text';
import { playTime } from './playTime';
import { Seeking } from './Seeking';

const KEY_STEP_MS = 5000;

interface Props {
  player: Player;
  style?: StyleProp<ViewStyle>;
}

/** The bar at the bottom of a film. */
export const VideoControls = observer(({ player, style }: Props) => {
  const { isPlaying, positionMs, durationMs = 0 } = player;
  const seeking = useMemo(() => new Seeking(player), [player]);
  const shownMs = seeking.targetMs ?? positionMs;
  return (
    <View style={[styles.bar, style]}>
      <Press aria-label={isPlaying ? '暂停' : '播放'} style={styles.button} onPress={player.toggle}>
        <Icon icon={isPlaying ? '0xe744' : '0xe73e'} size={22} color="#fff" />
      </Press>
      <Text style={styles.time}>{playTime(shownMs)}</Text>
      <Slider
        aria-label="播放进度"
        aria-valuetext={playTime(shownMs)}
        value={positionMs}
        maximum={durationMs}
        step={KEY_STEP_MS}
        minimumTrackColor="orange"
        maximumTrackColor="#fff"
        style={styles.slider}
        onChange={seeking.move}
        onRelease={seeking.end}
      />
      <Text style={styles.time}>{playTime(durationMs)}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 30,
    right: 30,
    bottom: 20,
    height: 40,
    paddingRight: 8,
    borderRadius: 4,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: 'rgba(255,255,255,0.2)',
  },
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  time: { minWidth: 36, fontSize: 12, color: '#fff', textAlign: 'center' },
  slider: { flex: 1, marginHorizontal: 12 },
});

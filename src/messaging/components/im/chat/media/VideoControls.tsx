/*
 * Draws a button for play and pause and a seek bar over a film, from what the player tells of
 * itself. During a drag the bar follows the target in Seeking and not the player's position; on
 * release the player takes over again.
 */
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/components/Icon';
import { SeekBar } from '@/components/player/SeekBar';
import { Press } from '@/components/Press';
import type { Player } from '@/platform/player';
import { Seeking } from '@/components/player/Seeking';

interface Props {
  player: Player;
  style?: StyleProp<ViewStyle>;
}

/** The bar at the bottom of a film. */
export const VideoControls = observer(({ player, style }: Props) => {
  // Read while the observer renders, so a change of any of the three draws the bar again.
  const { isPlaying, positionMs, durationMs } = player;
  // The same Seeking has to last through a drag, as it keeps the target between renders. Only
  // another player gets a new one.
  const seeking = useMemo(() => new Seeking(player), [player]);
  // The target is undefined outside a drag. The ?? lets a target of 0, the very start, count as a
  // place. The methods toggle, move and end are handed over without their object, so they have to
  // stay bound to it.
  return (
    <View style={[styles.bar, style]}>
      <Press aria-label={isPlaying ? '暂停' : '播放'} style={styles.button} onPress={player.toggle}>
        <Icon icon={isPlaying ? '0xe744' : '0xe73e'} size={22} color="#fff" />
      </Press>
      <SeekBar
        positionMs={seeking.targetMs ?? positionMs}
        durationMs={durationMs}
        minimumTrackColor="orange"
        onChange={seeking.move}
        onRelease={seeking.end}
      />
    </View>
  );
});

/**
 * The bar lies over whatever view holds it, 30 from its sides and 20 from its bottom.
 */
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
});

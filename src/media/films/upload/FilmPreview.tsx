/*
 * Shows the film at `videoPath` in a small player, with a play button over it and a link for
 * taking another film beside it. When the player reports a failure, an alert text replaces the
 * play button, while the link stays usable. What playing and choosing mean is left to the two
 * callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { observer } from 'mobx-react-lite';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, FLEXBOX, SPACE, TEXT } from '@/components/theme';
import { PlayerView, usePlayer } from '@/platform/player';
import { Text } from '@/platform/Text';

interface Props {
  videoPath: string;
  onPlay: () => void;
  onChoose: () => void;
}

/** What the film looks like, and the ways to watch it and to take another one. */
export const FilmPreview = observer(({ videoPath, onPlay, onChoose }: Props) => {
  const player = usePlayer(videoPath, undefined, true);
  return (
    <View style={styles.row}>
      <View style={styles.film}>
        <PlayerView player={player} style={StyleSheet.absoluteFill} />
        {player.hasFailed ? (
          <Text role="alert" style={styles.failure}>
            视频加载失败
          </Text>
        ) : (
          <Press aria-label="播放视频" onPress={onPlay}>
            <Icon icon="0xe6cd" size={45} color="#fff" style={styles.play} />
          </Press>
        )}
      </View>
      <Press style={styles.choose} onPress={onChoose}>
        <Text style={styles.link}>重选视频</Text>
      </Press>
    </View>
  );
});

/**
 * `as const` keeps the literal types; as plain strings these values would not fit the style types
 * below.
 */
const middle = { alignItems: 'center', justifyContent: 'center' } as const;
/**
 * The film takes 60% of the width and the link the rest: a width of 375 gives a picture of 225 by
 * about 127.
 */
const styles = StyleSheet.create({
  row: { padding: SPACE.m, flexDirection: 'row' },
  film: {
    ...middle,
    width: 0.6 * FLEXBOX.width,
    aspectRatio: 16 / 9,
    borderRadius: 5,
    backgroundColor: '#000',
    overflow: 'hidden',
  },
  failure: { ...TEXT.body, color: '#fff' },
  // Films may be white.
  play: { textShadowColor: 'rgba(0,0,0,0.5)', textShadowRadius: 6 },
  choose: { ...middle, flex: 1, minHeight: 40 },
  link: { ...TEXT.body, color: COLORS.link },
});

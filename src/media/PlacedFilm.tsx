import { observer } from 'mobx-react-lite';
import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { PlayerFailure } from '@/components/player/PlayerFailure';
import { Picture } from '@/platform/Picture';
import { PlayerView, type Player } from '@/platform/player';

interface Props {
  player: Player;
  cover: string;
  /** `cover` crops the film and its cover to fill the place. */
  fit?: 'contain' | 'cover';
  areControlsShown: boolean;
  /** Of the film itself: shows or hides its controls. */
  onTouch: () => void;
  /** The place. */
  style: StyleProp<ViewStyle>;
  /** The controls, of no use for a film that does not load. */
  children: ReactNode;
}

/** A film in its place on a page. It shows its cover until it plays, and says when it cannot. */
export const PlacedFilm = observer((props: Props) => {
  const { player, cover, fit = 'contain', areControlsShown, onTouch, style, children } = props;
  const { isLoaded, isPlaying, isBuffering, hasFailed, positionMs } = player;
  // At its end the film is back at its start, but shows itself.
  const [begun, setBegun] = useState<Player>();
  if (positionMs && begun !== player) setBegun(player);
  const isWaiting = !isLoaded || (isPlaying && isBuffering);
  return (
    <View style={[styles.place, style]}>
      {begun !== player && !hasFailed && <FilmCover uri={cover} fit={fit} />}
      <PlayerView player={player} fit={fit} style={styles.whole} />
      <Pressable
        role="button"
        aria-label={areControlsShown ? '隐藏播放控件' : '显示播放控件'}
        style={[styles.whole, styles.touch]}
        onPress={onTouch}
      />
      {hasFailed && <PlayerFailure onRetry={player.open} />}
      {isWaiting && !hasFailed && <FilmLoading />}
      {!hasFailed && children}
    </View>
  );
});

export const FilmCover = ({ uri, fit = 'contain' }: { uri: string; fit?: Props['fit'] }) => (
  <Picture uri={uri} fit={fit} style={styles.cover} />
);

/** Whatever a film takes, the rest of the page stays within reach. */
export const FilmLoading = () => (
  <View pointerEvents="none" style={styles.loading}>
    <ActivityIndicator toast text="正在加载中..." />
  </View>
);

const styles = StyleSheet.create({
  place: { overflow: 'hidden', backgroundColor: '#000' },
  whole: StyleSheet.absoluteFill,
  cover: { position: 'absolute', width: '100%', height: '100%' },
  touch: { outlineWidth: 0 },
  loading: { ...StyleSheet.absoluteFill, top: -50, bottom: 50 },
});

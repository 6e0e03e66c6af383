import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { PlayerFailure } from '@/components/player/PlayerFailure';
import { Picture } from '@/platform/Picture';
import { PlayerView, type Player } from '@/platform/player';
import { FilmControls } from './FilmControls';

interface Props {
  player: Player;
  cover: string;
  onFullScreen: () => void;
}

/** The film in its place on the page. */
export const Film = observer(({ player, cover, onFullScreen }: Props) => {
  const [showVideoToolBar, setShowVideoToolBar] = useState(true);
  const { isLoaded, isPlaying, isBuffering, hasFailed, positionMs } = player;
  // At its end the film is back at its start, but shows itself.
  const [hasBegun, setHasBegun] = useState(false);
  if (positionMs && !hasBegun) setHasBegun(true);
  const isWaiting = !isLoaded || (isPlaying && isBuffering);
  return (
    <View style={styles.place}>
      {!hasBegun && !hasFailed && <Cover uri={cover} />}
      <PlayerView player={player} style={styles.whole} />
      <Pressable
        role="button"
        aria-label={showVideoToolBar ? '隐藏播放控件' : '显示播放控件'}
        style={[styles.whole, styles.touch]}
        onPress={() => setShowVideoToolBar(!showVideoToolBar)}
      />
      {hasFailed && <PlayerFailure onRetry={player.open} />}
      {isWaiting && !hasFailed && <FilmLoading />}
      {showVideoToolBar && !hasFailed && (
        <FilmControls player={player} onFullScreen={onFullScreen} />
      )}
    </View>
  );
});

interface ComingProps {
  cover: string;
  /** It is not known where the film is. */
  hasFailed: boolean;
  onRetry: () => void;
}

/** Keeps the film's place, so that nothing moves when it comes. */
export const ComingFilm = ({ cover, hasFailed, onRetry }: ComingProps) => (
  <View style={styles.place}>
    {hasFailed ? (
      <PlayerFailure onRetry={onRetry} />
    ) : (
      <>
        <Cover uri={cover} />
        <FilmLoading />
      </>
    )}
  </View>
);

const Cover = ({ uri }: { uri: string }) => (
  <Picture uri={uri} fit="contain" style={styles.cover} />
);

/** Whatever a film takes, the rest of the page stays within reach. */
const FilmLoading = () => (
  <View pointerEvents="none" style={styles.loading}>
    <ActivityIndicator toast text="正在加载中..." />
  </View>
);

const styles = StyleSheet.create({
  place: { height: 250, overflow: 'hidden', backgroundColor: '#000' },
  whole: StyleSheet.absoluteFill,
  cover: { position: 'absolute', width: '100%', height: '100%' },
  touch: { outlineWidth: 0 },
  loading: { ...StyleSheet.absoluteFill, top: -50, bottom: 50 },
});

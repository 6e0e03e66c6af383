import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayerFailure } from '@/components/player/PlayerFailure';
import type { Player } from '@/platform/player';
import { FilmCover, FilmLoading, PlacedFilm } from '../../PlacedFilm';
import { FilmControls } from './FilmControls';

interface Props {
  player: Player;
  cover: string;
  onFullScreen: () => void;
}

/** The film in its place on the page. */
export const Film = ({ player, cover, onFullScreen }: Props) => {
  const [showVideoToolBar, setShowVideoToolBar] = useState(true);
  return (
    <PlacedFilm
      player={player}
      cover={cover}
      areControlsShown={showVideoToolBar}
      onTouch={() => setShowVideoToolBar(!showVideoToolBar)}
      style={styles.place}
    >
      {showVideoToolBar && <FilmControls player={player} onFullScreen={onFullScreen} />}
    </PlacedFilm>
  );
};

interface ComingProps {
  cover: string;
  /** Why it is not known where the film is. */
  failure?: string;
  onRetry: () => void;
}

/** Keeps the film's place, so that nothing moves when it comes. */
export const ComingFilm = ({ cover, failure, onRetry }: ComingProps) => (
  <View style={styles.place}>
    {failure ? (
      <PlayerFailure reason={failure} onRetry={onRetry} />
    ) : (
      <>
        <FilmCover uri={cover} />
        <FilmLoading />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  place: { height: 250, overflow: 'hidden', backgroundColor: '#000' },
});

/*
 * Draws the top of a course page: the film with its controls when there is a player, otherwise the
 * cover, and the back button over either. The controls show at first and hide by themselves after
 * a while, and a touch on the film switches them. While the slider is dragged, its target position
 * takes the place of the player's, and the controls stay.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Icon } from '@/components/Icon';
import { Seeking } from '@/components/player/Seeking';
import { Press } from '@/components/Press';
import { Picture } from '@/platform/Picture';
import type { Player } from '@/platform/player';
import { PlacedFilm } from '../PlacedFilm';
import { PlayerBar } from '../PlayerBar';

const HIDE_CONTROLS_MS = 5000;

interface Props {
  /** None while there is nothing to play: then the cover shows. */
  player?: Player;
  cover: string;
  onBack: () => void;
  onFullScreen: () => void;
}

/** The lesson over a course. */
export const CourseFilm = ({ player, cover, onBack, onFullScreen }: Props) => (
  <View style={styles.place}>
    {player ? (
      <Lesson player={player} cover={cover} onFullScreen={onFullScreen} />
    ) : (
      <Picture uri={cover} style={styles.cover} />
    )}
    <Press aria-label="返回" style={styles.back} onPress={onBack}>
      <View style={styles.disc}>
        <Icon icon="0xe62c" size={20} color="#fff" />
      </View>
    </Press>
  </View>
);

/**
 * The player is required here: the film is mounted only when there is one, so its hooks need not
 * deal with a missing player.
 */
type LessonProps = Required<Pick<Props, 'player' | 'cover' | 'onFullScreen'>>;

const Lesson = observer(({ player, cover, onFullScreen }: LessonProps) => {
  // Bound to one player, so another player gets a fresh one without an old target.
  const seeking = useMemo(() => new Seeking(player), [player]);
  // A target exists only during a drag, and its presence alone tells that one is going on.
  const isSeeking = seeking.targetMs !== undefined;
  const [showSlider, setShowSlider] = useState(true);
  const { isLoaded, isPlaying } = player;
  // The countdown runs only while the controls show, the film is loaded and nobody drags. A change
  // of any of these clears the timer, so letting go starts a full one: released at second 10, the
  // controls hide at second 15. Pausing does not restart it, as isPlaying is not among the
  // dependencies.
  useEffect(() => {
    if (!showSlider || !isLoaded || isSeeking) return undefined;
    const timer = setTimeout(() => setShowSlider(false), HIDE_CONTROLS_MS);
    return () => clearTimeout(timer);
  }, [showSlider, isLoaded, isSeeking]);
  return (
    <PlacedFilm
      player={player}
      cover={cover}
      fit="cover"
      areControlsShown={showSlider}
      onTouch={() => setShowSlider(!showSlider)}
      style={styles.film}
    >
      {isLoaded && !isPlaying && !isSeeking && (
        <View pointerEvents="box-none" style={styles.middle}>
          <Press aria-label="继续播放" onPress={player.play}>
            <Picture
              own={require('@/images/icon_video_play.png') as ImageSourcePropType}
              style={styles.play}
            />
          </Press>
        </View>
      )}
      {showSlider && (
        <PlayerBar
          player={player}
          positionMs={seeking.targetMs}
          onChange={seeking.move}
          onRelease={seeking.end}
          onFullScreen={onFullScreen}
        />
      )}
    </PlacedFilm>
  );
});

/**
 * Spread into three styles below; the const assertion keeps the literal types that the style sheet
 * asks for.
 */
const middle = { alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  place: { width: '100%', aspectRatio: 16 / 9, backgroundColor: '#000' },
  film: StyleSheet.absoluteFill,
  cover: { width: '100%', height: '100%' },
  back: { position: 'absolute', top: 0, left: 0, width: 44, height: 44, ...middle },
  // The film may be white, too.
  disc: { width: 32, height: 32, borderRadius: 16, backgroundColor: 'rgba(0,0,0,0.4)', ...middle },
  middle: { ...StyleSheet.absoluteFill, ...middle },
  play: { width: 50, height: 50 },
});

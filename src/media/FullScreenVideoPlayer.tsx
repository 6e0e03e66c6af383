/*
 * Plays one film on a black page. The outer component settles the address and lays the navigation
 * bar over everything, while `Film` owns the player and what is drawn on it. The player tells
 * whether the film is loaded, playing or failed; two local flags add whether the large mark and
 * the bar show. A failure hides mark, bar and spinner in favour of the retry view.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { HostProps } from '@/components/HostScreen';
import { Icon } from '@/components/Icon';
import { NavBar } from '@/components/NavBar';
import { PlayerFailure } from '@/components/player/PlayerFailure';
import { Press } from '@/components/Press';
import { PlayerView, usePlayer } from '@/platform/player';
import { Spinner } from '@/platform/Spinner';
import { Text } from '@/platform/Text';
import { useTurning } from '@/platform/useTurning';
import { PlayerBar } from './PlayerBar';

interface Props extends HostProps {
  playUrl?: string | null;
  /** Where the film goes on that began on another page. */
  startMs?: number;
  navigationTitle?: string;
}

/** One film over the whole screen. It starts at once and ends with the page. */
export function FullScreenVideoPlayer({ playUrl, startMs, navigationTitle, navigator }: Props) {
  // Kept from the first render: a later `playUrl` does not swap the film while the page is open.
  const [url] = useState(playUrl);
  useTurning();
  return (
    <View style={styles.screen}>
      {typeof url === 'string' ? (
        <Film url={url} startMs={startMs} />
      ) : (
        <Text style={styles.text}>loading</Text>
      )}
      <View style={styles.title}>
        <NavBar transparent title={navigationTitle} leftIcon="0xe183" navigator={navigator} />
      </View>
    </View>
  );
}

const Film = observer(({ url, startMs = 0 }: { url: string; startMs?: number }) => {
  const player = usePlayer(url);
  // Runs after mounting and again only when the player or `startMs` changes, so an ordinary redraw
  // does not throw the film back.
  useEffect(() => player.seek(startMs), [player, startMs]);
  /** The large mark shows after a pause by hand, not at the end of the film. */
  const [showPause, setShowPause] = useState(false);
  const [showSlider, setShowSlider] = useState(true);
  const { isLoaded, isPlaying, hasFailed } = player;

  const toggle = () => {
    // `isPlaying` is still the value from before the toggle: true means that this press pauses, so
    // the mark appears; false means that it starts the film, so the mark goes.
    setShowPause(isPlaying);
    player.toggle();
  };
  const goOn = () => {
    setShowPause(false);
    setShowSlider(true);
    player.play();
  };
  const onSliderValueChanged = (ms: number) => {
    player.seek(ms);
    // Moving the slider of a resting film also starts it, and `goOn` clears the mark. While the
    // film plays, only its position changes.
    if (!isPlaying) goOn();
  };

  // Later siblings lie over earlier ones. The full-size touch layer covers the film, so the retry
  // view, the mark and the bar must come after it to get their own presses; the spinner lets
  // touches through.
  return (
    <>
      <PlayerView player={player} style={StyleSheet.absoluteFill} />
      <Pressable
        role="button"
        aria-label={showSlider ? '隐藏播放控件' : '显示播放控件'}
        style={[StyleSheet.absoluteFill, styles.film]}
        onPress={() => setShowSlider(!showSlider)}
      />
      {hasFailed && <PlayerFailure onRetry={player.open} />}
      {!isLoaded && !hasFailed && <Spinner size={50} color="#fff" style={styles.spinner} />}
      {showPause && !hasFailed && (
        <View pointerEvents="box-none" style={styles.overlay}>
          <Press aria-label="继续播放" onPress={goOn}>
            <Icon icon="0xe6cd" size={45} color="#fff" />
          </Press>
        </View>
      )}
      {showSlider && !hasFailed && (
        <PlayerBar player={player} onToggle={toggle} onChange={onSliderValueChanged} />
      )}
    </>
  );
});

const middle = { alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  screen: { flex: 1, ...middle, backgroundColor: '#000' },
  text: { fontSize: 15, color: '#fff' },
  title: { position: 'absolute', top: 0, left: 0, right: 0 },
  film: { outlineWidth: 0 },
  spinner: { pointerEvents: 'none' },
  overlay: {
    ...StyleSheet.absoluteFill,
    ...middle,
    top: 64,
    bottom: 64,
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
});

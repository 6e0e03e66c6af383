import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Pressable, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import type { HostProps } from '../components/HostScreen';
import { Icon } from '../components/Icon';
import { NavBar } from '../components/NavBar';
import { PlayerFailure } from '../components/player/PlayerFailure';
import { playerTime } from '../components/player/playTime';
import { SeekBar } from '../components/player/SeekBar';
import { Press } from '../components/Press';
import { Picture } from '../platform/Picture';
import { PlayerView, usePlayer } from '../platform/player';
import { Spinner } from '../platform/Spinner';
import { Text } from '../platform/Text';

const pictures = {
  play: require('../images/icon_control_play.png') as ImageSourcePropType,
  pause: require('../images/icon_control_pause.png') as ImageSourcePropType,
  thumb: require('../images/icon_control_slider.png') as ImageSourcePropType,
};

interface Props extends HostProps {
  playUrl?: string | null;
  navigationTitle?: string;
}

/** One film over the whole screen. It starts at once and ends with the page. */
export function FullScreenVideoPlayer({ playUrl, navigationTitle, navigator }: Props) {
  const [url] = useState(playUrl);
  return (
    <View style={styles.screen}>
      {typeof url === 'string' ? <Film url={url} /> : <Text style={styles.text}>loading</Text>}
      <View style={styles.title}>
        <NavBar transparent title={navigationTitle} leftIcon="0xe183" navigator={navigator} />
      </View>
    </View>
  );
}

const Film = observer(({ url }: { url: string }) => {
  const player = usePlayer(url);
  /** The large mark shows after a pause by hand, not at the end of the film. */
  const [showPause, setShowPause] = useState(false);
  const [showSlider, setShowSlider] = useState(true);
  const { isLoaded, isPlaying, hasFailed, positionMs, durationMs } = player;

  const toggle = () => {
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
    if (!isPlaying) goOn();
  };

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
        <View style={styles.controls}>
          <Press aria-label={isPlaying ? '暂停' : '播放'} style={styles.button} onPress={toggle}>
            <Picture own={isPlaying ? pictures.pause : pictures.play} style={styles.mark} />
          </Press>
          <SeekBar
            positionMs={positionMs}
            durationMs={durationMs}
            timeText={playerTime}
            thumb={<Picture own={pictures.thumb} style={styles.thumb} />}
            onChange={onSliderValueChanged}
          />
        </View>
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
  controls: {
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
  button: { width: 44, height: 38, ...middle },
  mark: { width: 24, height: 24 },
  thumb: { width: 20, height: 20 },
});

/*
 * Shows a film over the window, with a cover, a mark in the middle, controls and a close button.
 * Closing has two ways in, the overlay's back action and the button, and both end in the owner's
 * onClosedClick. One player object made from the film's address is shared by the picture, the
 * mark, the controls, the retry and the key handler. Observers read its state while they draw, so
 * loading, playing and failing each change what lies on top.
 */
import { observer } from 'mobx-react-lite';
import { useRef, type KeyboardEvent } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/Icon';
import { PlayerFailure } from '@/components/player/PlayerFailure';
import { Press } from '@/components/Press';
import { useFocusInside } from '@/components/sheet/useFocusInside';
import { Overlay } from '@/platform/Overlay';
import { PlayerView, usePlayer, type Player } from '@/platform/player';
import { Spinner } from '@/platform/Spinner';
import { useTurning } from '@/platform/useTurning';
import type { ChatMessage } from '@/messaging/core/records';
import { PlayMark } from '../PlayMark';
import { VideoControls } from './VideoControls';

export interface VideoPlayerProps {
  data: NonNullable<ChatMessage['VideoContent']>;
  onClosedClick: () => void;
}

/** A film over the whole window. It starts by itself. */
export const VideoPlayer = (props: VideoPlayerProps) => (
  <Overlay onBack={props.onClosedClick}>
    <Screen {...props} />
  </Overlay>
);

const Screen = observer(({ data, onClosedClick }: VideoPlayerProps) => {
  // The cover is drawn only while positionMs is 0 or unset, and it lies beneath PlayerView because
  // it comes earlier among the children.
  const { Url = '', PicUrl: cover } = data;
  const player = usePlayer(Url);
  const view = useRef<View>(null);
  const { top, left, right, bottom } = useSafeAreaInsets();
  useFocusInside(view, true);
  useTurning();
  return (
    <View
      ref={view}
      role="dialog"
      aria-modal
      aria-label="视频"
      tabIndex={-1}
      style={styles.screen}
      {...browserKeys(player)}
    >
      {!!cover && !player.positionMs && (
        <Image source={{ uri: cover }} resizeMode="contain" style={StyleSheet.absoluteFill} />
      )}
      <PlayerView player={player} style={StyleSheet.absoluteFill} />
      <Pressable
        role="button"
        aria-label={player.isPlaying ? '暂停' : '播放'}
        style={styles.picture}
        onPress={player.toggle}
      >
        <Mark player={player} />
      </Pressable>
      {player.hasFailed && <PlayerFailure onRetry={player.open} />}
      {player.isLoaded && !player.hasFailed && (
        <VideoControls
          player={player}
          style={{ marginLeft: left, marginRight: right, marginBottom: bottom }}
        />
      )}
      <Press
        aria-label="关闭"
        style={[styles.close, { marginTop: top, marginLeft: left }]}
        onPress={onClosedClick}
      >
        <Icon icon="0xe65f" size={18} color="#fff" />
      </Press>
    </View>
  );
});

/** The space bar plays and pauses from the start. Buttons have it for themselves. */
const browserKeys = (player: Player): object => ({
  onKeyDown(event: KeyboardEvent) {
    // Keys pressed on a button inside bubble up to here as well. With the focus on the picture,
    // its button would toggle once and this handler again, and the film would go on as before.
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    // Keeps the browser from scrolling the page on a space.
    event.preventDefault();
    player.toggle();
  },
});

/** In the middle: that it loads, or that it waits for a tap. */
const Mark = observer(
  ({ player: { isLoaded, isPlaying, isBuffering, hasFailed } }: { player: Player }) => {
    // Failure goes first: a film that fails before it has loaded would otherwise reach the next
    // line and turn a spinner beside PlayerFailure.
    if (hasFailed) return null;
    // Buffering counts only while playing. A paused film that still buffers shows the play mark,
    // as it is the tap that it waits for.
    if (!isLoaded || (isPlaying && isBuffering)) return <Spinner size={50} color="#fff" />;
    return isPlaying ? null : <PlayMark size={70} />;
  },
);

/**
 * The const assertion keeps 'center' a literal type, which the style types ask for when this is
 * spread into them.
 */
const middle = { alignItems: 'center', justifyContent: 'center' } as const;
/**
 * The close button's insets come as margins on top of these offsets: a top inset of 40 puts it 20
 * + 40 = 60 from the edge.
 */
const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: '#000' },
  picture: { ...StyleSheet.absoluteFill, ...middle, outlineWidth: 0 },
  close: {
    ...middle,
    position: 'absolute',
    left: 20,
    top: 20,
    width: 30,
    height: 30,
    borderRadius: 4,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
});

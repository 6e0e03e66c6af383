/*
 * Shows a sheet with the current song's details and its transport controls, all driven by one
 * shared `MusicPlayer`. The panel keeps no state of its own: it reads `isOpen` and `musicInfo`,
 * and closes by telling the player `show(false)`. The position strip and the buttons are observers
 * of their own, so what they read redraws them without the whole sheet. The player's handlers are
 * passed on detached from it, so they must work without being called as its methods.
 */
import { observer } from 'mobx-react-lite';
import { Pressable, ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { playerTime } from '@/components/player/playTime';
import { SeekBar } from '@/components/player/SeekBar';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { Sheet } from '@/components/sheet/Sheet';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Picture } from '@/platform/Picture';
import { Text } from '@/platform/Text';
import type { MusicPlayer } from './MusicPlayer';

/**
 * `paused` is the picture for the paused state, `play` the one for a song that is playing.
 */
const pictures = {
  music: require('@/images/music_ico.png') as ImageSourcePropType,
  play: require('@/images/music_play.png') as ImageSourcePropType,
  paused: require('@/images/music_paused.png') as ImageSourcePropType,
  thumb: require('@/images/icon_control_slider.png') as ImageSourcePropType,
};

interface Props {
  player: MusicPlayer;
}

/** What is known of the current song, and all controls. A press beside these closes it. */
export const PlayerPanel = observer(({ player }: Props) => {
  // Without a song the sheet can be open, but has nothing below its title.
  const { isOpen, musicInfo } = player;
  const close = () => player.show(false);
  // Shared by two surfaces: one fills the sheet behind everything, the other lies inside the
  // scroll view, which would otherwise keep presses from reaching the first. Both stay out of the
  // focus order and of screen readers, for which the labelled close button does the same.
  const ground = { accessible: false, tabIndex: -1 as const, onPress: close };
  return (
    <Sheet visible={isOpen} title="歌曲详情" onClose={close}>
      {musicInfo && (
        <>
          <Pressable {...ground} style={StyleSheet.absoluteFill} />
          <View pointerEvents="box-none" style={styles.header}>
            <Picture own={pictures.music} style={styles.music} />
            <Text role="heading" numberOfLines={1} style={styles.title}>
              {musicInfo.MusicName}
            </Text>
            <Press style={styles.close} onPress={close}>
              <Text style={styles.closeText}>关闭</Text>
            </Press>
          </View>
          <ScrollView style={styles.texts}>
            <Pressable {...ground} style={styles.lines}>
              <Text style={TEXT.body}>{`上传者：${musicInfo.UserName}`}</Text>
              <Text style={TEXT.body}>{`歌曲流派：${musicInfo.LabelName}`}</Text>
              <Text style={TEXT.body}>
                {`歌曲介绍：${musicInfo.Intro || '该歌曲暂无介绍内容'}`}
              </Text>
            </Pressable>
          </ScrollView>
          {/* The next song is none of the finger's business that has moved this one to its end. */}
          <Position key={musicInfo.ID} player={player} />
          <Controls player={player} />
        </>
      )}
    </Sheet>
  );
});

/**
 * A failed sound has no position to move, so a message takes the place of the seek bar. The
 * surrounding view lets presses beside its children through to the surface that closes the sheet.
 */
const Position = observer(({ player: { sound, onSliderValueChanged } }: Props) => (
  <View pointerEvents="box-none" style={styles.position}>
    {sound.hasFailed ? (
      <Text role="alert" style={styles.failure}>
        无法播放
      </Text>
    ) : (
      <SeekBar
        positionMs={sound.positionMs}
        durationMs={sound.durationMs}
        timeText={playerTime}
        timeColor={COLORS.textSecondary}
        maximumTrackColor={COLORS.line}
        thumb={<Picture own={pictures.thumb} style={styles.thumb} />}
        onChange={onSliderValueChanged}
      />
    )}
  </View>
));

/**
 * The label names what a press will do, while the picture follows the state: when `isPause` is
 * true, the label says play and the picture is `paused`.
 */
const Controls = observer(({ player }: Props) => (
  <View pointerEvents="box-none" style={styles.controls}>
    <Press aria-label="上一首" style={styles.step} onPress={player.previous}>
      <Icon icon="0xe749" size={26} color={COLORS.textLight} />
    </Press>
    <Press aria-label={player.isPause ? '播放' : '暂停'} onPress={player.toggle}>
      <Picture own={player.isPause ? pictures.paused : pictures.play} style={styles.play} />
    </Press>
    <Press aria-label="下一首" style={styles.step} onPress={player.next}>
      <Icon icon="0xe743" size={26} color={COLORS.textLight} />
    </Press>
  </View>
));

/**
 * `as const` keeps the literal types, which would widen to `string` and no longer fit a style once
 * spread below.
 */
const middle = { alignItems: 'center', justifyContent: 'center' } as const;
/**
 * `texts` is as high as its content until room runs out, then shrinks and scrolls, so a long
 * introduction does not push the controls away. The header's picture and title take no touches, so
 * a press on them closes the sheet too.
 */
const styles = StyleSheet.create({
  header: {
    height: 52,
    paddingLeft: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.listBorder,
  },
  music: { width: 24, height: 24, pointerEvents: 'none' },
  title: { ...TEXT.heading, flex: 1, fontWeight: 'bold', pointerEvents: 'none' },
  close: { height: 44, paddingHorizontal: SPACE.m, justifyContent: 'center' },
  closeText: { ...TEXT.body, color: COLORS.primary },
  texts: { flexGrow: 0, flexShrink: 1 },
  lines: { padding: SPACE.m, gap: SPACE.s },
  position: {
    height: 40,
    paddingHorizontal: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.xs,
  },
  failure: { ...TEXT.note, flex: 1, textAlign: 'center' },
  thumb: {
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: '#fff',
    boxShadow: '0 1px 3px rgba(0,0,0,0.3)',
  },
  controls: { ...middle, paddingVertical: SPACE.m, flexDirection: 'row', gap: SPACE.xl },
  step: { ...middle, width: 44, height: 44 },
  play: { width: 50, height: 50 },
});

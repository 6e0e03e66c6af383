/*
 * Draws the bar with the current song's title, a button that toggles playback and one that opens
 * the details. `PlayerPanel` is mounted here for good and gets the same player, so `show(true)`
 * from the bar opens it and its own `show(false)` closes it. The bar holds no state itself.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { MarqueeText } from '@/components/bars';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, FLEXBOX, SPACE, TEXT } from '@/components/theme';
import { Picture } from '@/platform/Picture';
import { Text } from '@/platform/Text';
import type { MusicPlayer } from './MusicPlayer';
import { PlayerPanel } from './PlayerPanel';

const musicIco = require('@/images/music_ico.png') as ImageSourcePropType;

interface Props {
  player: MusicPlayer;
}

/** Below a list of songs: what plays. */
export const SongBar = observer(({ player }: Props) => {
  const { musicInfo, isPause } = player;
  // Until there is a song, both buttons are disabled and their icons take the pale line colour.
  const color = musicInfo ? COLORS.primary : COLORS.line;
  return (
    <View style={styles.bar}>
      <View style={styles.disc}>
        <Picture own={musicIco} style={styles.picture} />
      </View>
      <View style={styles.title}>
        <Title player={player} />
      </View>
      <Press
        aria-label={isPause ? '播放' : '暂停'}
        disabled={!musicInfo}
        style={styles.control}
        onPress={player.toggle}
      >
        {isPause ? (
          <Icon icon="0xe742" size={24} color={color} />
        ) : (
          <View style={styles.ring}>
            <Icon icon="0xe744" size={16} color={color} />
          </View>
        )}
      </Press>
      <Press
        aria-label="歌曲详情"
        disabled={!musicInfo}
        style={styles.control}
        onPress={() => player.show(true)}
      >
        <Icon icon="0xe735" size={24} color={color} />
      </Press>
      <PlayerPanel player={player} />
    </View>
  );
});

/**
 * Has three outcomes: nothing without a song, a still message when the sound has failed, and
 * otherwise the moving title. As an observer of its own it can follow the sound without redrawing
 * the buttons.
 */
const Title = observer(({ player: { sound, musicInfo } }: Props) => {
  if (!musicInfo) return null;
  const { MusicName } = musicInfo;
  if (sound.hasFailed)
    return (
      <Text role="alert" numberOfLines={1} style={[TEXT.body, styles.failure]}>
        {`无法播放：${MusicName}`}
      </Text>
    );
  // The key mounts a fresh marquee for another name, so a new title does not start halfway through
  // the old one's movement. Two songs of the same name in a row share one marquee.
  return (
    <MarqueeText
      key={MusicName}
      data={MusicName}
      delay={3000}
      textStyle={TEXT.body}
      scrollStyle={styles.copy}
    />
  );
});

const middle = { alignItems: 'center', justifyContent: 'center' } as const;
/**
 * `title` takes the width the disc and buttons leave, and cuts off the text that moves through it.
 * `copy` gets its width from a constant, not from the layout, so it has to be adapted when the
 * disc, buttons or margins change.
 */
const styles = StyleSheet.create({
  bar: {
    height: 48,
    paddingLeft: SPACE.s,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 1,
    borderTopColor: COLORS.listBorder,
    backgroundColor: '#fff',
  },
  disc: { ...middle, width: 36, height: 36, borderRadius: 18, backgroundColor: '#ebebeb' },
  picture: { width: 24, height: 24 },
  title: { flex: 1, marginHorizontal: SPACE.s, overflow: 'hidden' },
  // As wide as its place: a short title is away no longer than it has to be.
  copy: { minWidth: FLEXBOX.width - 155 },
  failure: { color: COLORS.textSecondary },
  control: { ...middle, width: 48, height: 48 },
  ring: {
    ...middle,
    width: 28,
    height: 28,
    borderRadius: 14,
    borderWidth: 1.5,
    borderColor: COLORS.primary,
  },
});

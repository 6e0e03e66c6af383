/*
 * Lets the user pick one track from a fixed list and hands the caller a downloaded copy of it. The
 * chosen track is the state the rest hangs on: tapping a row replaces it, which gives the player
 * another address and moves the radio mark. Confirming downloads that track, passes it on with its
 * local path and then leaves the page; without a file the page stays open and the choice is kept.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { Icon } from '@/components/Icon';
import { GuardedCall } from '@/components/load/GuardedCall';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Toast } from '@/components/Toast';
import { usePage } from '@/navigation';
import { joinAddress } from '@/net/address';
import { downloadFile } from '@/platform/download';
import { fileName } from '@/platform/fileName';
import { usePlayer } from '@/platform/player';
import { Text } from '@/platform/Text';
import { settings } from '@/settings';

interface BackgroundTrack {
  name: string;
  /** Where it plays from; once it is downloaded, the path of its file. */
  url: string;
  isSelect: boolean;
}

interface Props extends HostProps {
  getBgMusic: (track: BackgroundTrack) => void;
}

/**
 * Index 0 gives `#001` and `New%20Composition001.mp3`, index 40 gives `#041`. The space is already
 * percent-encoded here. The names differ from one another, which the row keys below depend on.
 */
const musicData = Array.from({ length: 41 }, (_, index) => {
  const number = String(index + 1).padStart(3, '0');
  const path = `New%20Composition${number}.mp3`;
  return { name: `#${number}`, url: joinAddress(settings.backgroundMusicUrl, path) };
});

/** The chosen track is heard at once. */
export function BackgroundMusicPage({ getBgMusic, navigator }: Props) {
  const page = usePage();
  const [call] = useState(() => new GuardedCall(page));
  // Holds an element of `musicData` itself, not a copy, because a row is marked by comparing
  // identity. The list is never empty, so the first element exists.
  const [musicInfo, setMusicInfo] = useState(musicData[0]!);
  const { name, url } = musicInfo;
  usePlayer(url);

  // Works with the name and address of the render in which the button was pressed; a tap on
  // another row meanwhile does not change what is being downloaded.
  const download = async () => {
    const file = await call.run(
      (signal) =>
        downloadFile({ address: url, name: fileName(name, 'mp3'), folder: 'own', signal }),
      { loading: '下载选中音乐', failure: '下载失败，请稍后重试!', expired: '下载超时，稍后再试!' },
    );
    if (!file) return;
    Toast.info('音乐下载完成', 2);
    // The caller gets the path of the saved file in place of the server address, and gets it
    // before the page is popped.
    getBgMusic({ name, url: file.path, isSelect: true });
    page?.pop();
  };
  return (
    <HostScreen
      title="背景音乐"
      leftIcon="0xe183"
      rightText="确定"
      onRightClick={() => void download()}
      navigator={navigator}
    >
      <ScrollView role="radiogroup" style={styles.list}>
        {musicData.map((track) => (
          <Track
            key={track.name}
            name={track.name}
            isSelect={track === musicInfo}
            onPress={() => setMusicInfo(track)}
          />
        ))}
      </ScrollView>
    </HostScreen>
  );
}

interface TrackProps {
  name: string;
  isSelect: boolean;
  onPress: () => void;
}

const Track = ({ name, isSelect, onPress }: TrackProps) => (
  <Press role="radio" aria-checked={isSelect} style={styles.track} onPress={onPress}>
    <Icon
      icon={isSelect ? '0xe176' : '0xe174'}
      size={20}
      color={isSelect ? COLORS.primary : COLORS.textLighter}
    />
    <Text style={styles.name}>{name}</Text>
  </Press>
);

const styles = StyleSheet.create({
  list: { borderTopWidth: 10, borderTopColor: '#ebebeb', backgroundColor: '#fff' },
  track: {
    height: 44,
    paddingHorizontal: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderBottomWidth: 0.8,
    borderBottomColor: '#ebebeb',
  },
  name: { ...TEXT.body, color: COLORS.link },
});

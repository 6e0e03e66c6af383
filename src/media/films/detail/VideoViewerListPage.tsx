/*
 * Shows the play records it was handed as one long list of faces and names and asks the server for
 * nothing. Rows are keyed by their place, so a person who occurs twice causes no clash of keys.
 */
import { StyleSheet } from 'react-native';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { SPACE } from '@/components/theme';
import { LongList } from '@/platform/LongList';
import type { VideoPlayRecord } from '../records';
import { PersonRow } from '../../PersonRows';

interface Props extends HostProps {
  /**
   * The array the film's page has already loaded, not a copy. It is cast below only to fit the
   * list's type and must not be changed.
   */
  VideoPlayLists: readonly VideoPlayRecord[];
}

/** Everybody who has watched a film. */
export const VideoViewerListPage = ({ VideoPlayLists, navigator }: Props) => (
  <HostScreen title="播放列表" navigator={navigator}>
    <LongList
      data={VideoPlayLists as VideoPlayRecord[]}
      keyExtractor={(_, index) => String(index)}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => <PersonRow face={item.UserFace} name={item.PersonName} />}
    />
  </HostScreen>
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: SPACE.m, backgroundColor: '#fff' },
});

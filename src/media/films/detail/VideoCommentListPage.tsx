/*
 * Lists the comments it is handed on a screen of their own and loads nothing itself. Each row is
 * the same FilmComment as on the film's page, with a face looked up by the writer's UserCode.
 */
import { StyleSheet } from 'react-native';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { SPACE } from '@/components/theme';
import { UtilFunc } from '@/net/UtilFunc';
import { LongList } from '@/platform/LongList';
import type { VideoComment } from '../records';
import { FilmComment } from './FilmComment';

interface Props extends HostProps {
  /**
   * The cast below only lifts readonly for the list's type; the array is still not to be changed.
   * Rows are keyed by position, so a key stays with its comment only while the order holds.
   */
  VideoComments: readonly VideoComment[];
}

/** Everything that is said of a film. */
export const VideoCommentListPage = ({ VideoComments, navigator }: Props) => (
  <HostScreen title="评论列表" navigator={navigator}>
    <LongList
      data={VideoComments as VideoComment[]}
      keyExtractor={(_, index) => String(index)}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <FilmComment comment={item} face={UtilFunc.getUserPicture(item.UserCode, 3)} />
      )}
    />
  </HostScreen>
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: SPACE.m, backgroundColor: '#fff' },
});

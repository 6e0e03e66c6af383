/*
 * Draws courses as a paged list of rows, each with a picture, title, presenter, labels and counts.
 * The pages that use it bring the list, the loading text, the way to find a picture and what a
 * press does. The list is handed on to the paged view, which gets the texts for an empty list and
 * for its end from here.
 */
import { StyleSheet, View } from 'react-native';
import type { PagedList } from '@/components/load/PagedList';
import { PagedListView } from '@/components/load/PagedListView';
import { Photo } from '@/components/Photo';
import { Press } from '@/components/Press';
import { StateView } from '@/components/StateView';
import { SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import { counted } from './counted';
import type { Course } from './records';

interface RowProps {
  course: Course;
  /** None leaves its place empty. */
  picture?: string;
  onPress: () => void;
}

/**
 * Labels are joined into one line, as in 日本、签证, and no labels give an empty text. That text
 * stretches and is cut after one line, so the counts keep their place at the right. Counts that
 * are not known leave nothing behind.
 */
export const CourseRow = ({ course, picture, onPress }: RowProps) => (
  <Press style={styles.row} onPress={onPress}>
    <Photo uri={picture} style={styles.picture} />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={TEXT.body}>
        {course.Title}
      </Text>
      <Text numberOfLines={1} style={TEXT.note}>
        {course.PresenterName}
      </Text>
      <View style={styles.facts}>
        <Text numberOfLines={1} style={styles.labels}>
          {course.Labels.map(({ Name }) => Name).join('、')}
        </Text>
        <Text style={TEXT.caption}>{counted('共', course.VideoQty, '节')}</Text>
        <Text style={styles.plays}>{counted('', course.Views, '次播放')}</Text>
      </View>
    </View>
  </Press>
);

interface Props {
  list: PagedList<Course>;
  /** Said while the first of them are on their way. */
  loading: string;
  /** What they were searched for: then they show from the first one on. */
  search?: string;
  /**
   * Left to the caller because the pages differ: the course list falls back to a common cover, the
   * learning centre passes ImageUrl as it is, and undefined leaves the place empty.
   */
  pictureOf: (course: Course) => string | undefined;
  onPress: (course: Course) => void;
}

/** Courses below each other, as many as there are. */
export const CourseRows = ({ list, loading, search, pictureOf, onPress }: Props) => (
  <View style={styles.ground}>
    <PagedListView
      list={list}
      search={search}
      keyExtractor={({ ID }) => `${ID}`}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <CourseRow course={item} picture={pictureOf(item)} onPress={() => onPress(item)} />
      )}
      loading={loading}
      empty={<StateView state="empty" text="暂无数据" />}
      end="没有更多数据了"
    />
  </View>
);

/**
 * The picture has the ratio 3 to 2, like the recommended tiles. Its 80 also give the texts their
 * height, over which they spread from top to bottom.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: '#fff' },
  list: { paddingVertical: SPACE.s },
  row: { paddingHorizontal: SPACE.m, paddingVertical: SPACE.s, flexDirection: 'row' },
  picture: { width: 120, height: 80, borderRadius: 4 },
  texts: { flex: 1, marginLeft: SPACE.m, justifyContent: 'space-between' },
  facts: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  labels: { ...TEXT.caption, flex: 1 },
  // As dark as an orange has to be to be read on white.
  plays: { ...TEXT.caption, color: '#b35c00' },
});

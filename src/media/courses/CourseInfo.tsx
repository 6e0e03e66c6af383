/*
 * Lays out the details of a course in one scrolling column: title and counts, the presenter, the
 * introduction, and a grid of recommended courses. The course comes as a plain value from the
 * page, which renders anew when it changes. The recommended courses come as a loader that is
 * handed on unread to an inner component, which watches it. Presses go back to the page through
 * callbacks, so nothing here navigates or saves.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import type { Loading } from '@/components/load/Loading';
import { Photo } from '@/components/Photo';
import { Press } from '@/components/Press';
import { RetryLine } from '@/components/RetryLine';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { useHeading } from '@/navigation';
import { UtilFunc } from '@/net/UtilFunc';
import { Text } from '@/platform/Text';
import { KeepMark } from '../Mark';
import { PersonRow } from '../PersonRows';
import { counted } from './counted';
import { coverOf } from './coverOf';
import type { Course } from './records';

interface Props {
  course: Course;
  /**
   * The loader itself and not its result, so that the grid can also show a failure and reload.
   */
  recommended: Loading<readonly Course[]>;
  onKeep: () => void;
  onMore: () => void;
  onCourse: (course: Course) => void;
}

/** What a course is about, who teaches it, and what to learn next. */
export const CourseInfo = ({ course, recommended, onKeep, onMore, onCourse }: Props) => {
  // VideoQty and Views may be unknown; counted then gives an empty text, while a known 0 is still
  // shown. The text for views stretches even when empty and so keeps the mark at the right edge.
  const { Title, Labels, VideoQty, Views, IsCollected, Intro } = course;
  // The name falls back to an empty text only when it is undefined.
  const { PresenterAvatarPath, PresenterName = '', PresenterIntro } = course;
  const heading = useHeading();
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Text ref={heading} role="heading" style={TEXT.title}>
        {Title}
      </Text>
      <View style={styles.facts}>
        <Text style={TEXT.note}>{Labels[0]?.Name}</Text>
        <Text style={TEXT.note}>{counted('共计', VideoQty, '节')}</Text>
        <Text style={styles.views}>{counted('', Views, '人已学习')}</Text>
        <KeepMark isKept={IsCollected} color={COLORS.primary} onPress={onKeep} />
      </View>
      <PersonRow
        face={PresenterAvatarPath && UtilFunc.getFaceUrlPath(PresenterAvatarPath, 120)}
        name={PresenterName}
      >
        <Text style={TEXT.note}>{PresenterIntro}</Text>
      </PersonRow>
      <View style={styles.head}>
        <Text role="heading" style={styles.heading}>
          课程简介
        </Text>
        <Icon icon="0xe6bc" size={16} color={COLORS.textLighter} />
      </View>
      <Text style={TEXT.body}>{Intro}</Text>
      <View style={styles.head}>
        <Text role="heading" style={styles.heading}>
          课程推荐
        </Text>
        <Press style={styles.more} onPress={onMore}>
          <Text style={TEXT.note}>更多</Text>
          <Icon icon="0xe62d" size={14} color={COLORS.textSecondary} />
        </Press>
      </View>
      <Recommended recommended={recommended} onCourse={onCourse} />
    </ScrollView>
  );
};

/**
 * An observer of its own because CourseInfo is none: read up there, the result would arrive
 * without a new render. This way only the grid is drawn again when the courses come.
 */
const Recommended = observer(
  ({ recommended, onCourse }: Pick<Props, 'recommended' | 'onCourse'>) => {
    // Reload is taken off its object and called alone below, so it has to be a bound method.
    const { result, failure, reload } = recommended;
    // A failure goes before any result and takes the place of the grid. With neither, the grid is
    // just empty, and the rest of the page stays readable.
    if (failure) return <RetryLine message={failure} onRetry={() => void reload()} />;
    return (
      <View style={styles.courses}>
        {result?.map((one) => (
          <Press key={one.ID} style={styles.course} onPress={() => onCourse(one)}>
            <Photo uri={coverOf(one)} ratio={3 / 2} style={styles.picture} />
            <Text numberOfLines={2} style={styles.title}>
              {one.Title}
            </Text>
          </Press>
        ))}
      </View>
    );
  },
);

/**
 * The space between two tiles, half of it from each. With a gap of 8, each tile pads 4 on every
 * side, so neighbours stand 8 apart, and the row's margin of -4 takes back the outer half, which
 * lines the pictures up with the text above.
 */
const GAP = SPACE.s;
const styles = StyleSheet.create({
  content: { padding: SPACE.m },
  facts: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, marginRight: -SPACE.s },
  views: { ...TEXT.note, flex: 1 },
  head: { height: 44, marginTop: SPACE.s, flexDirection: 'row', alignItems: 'center', gap: 4 },
  heading: { ...TEXT.heading, fontWeight: 'bold' },
  more: { marginLeft: 'auto', height: 44, flexDirection: 'row', alignItems: 'center' },
  courses: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -GAP / 2 },
  course: { width: '50%', padding: GAP / 2 },
  picture: { borderRadius: 4 },
  title: { ...TEXT.body, marginTop: SPACE.xs },
});

/*
 * Shows the comments on a course as a paged list, with a bar below for liking the course and
 * writing a comment. The owner supplies the list and the course and receives both presses, so
 * nothing here changes either.
 */
import { StyleSheet, View } from 'react-native';
import type { PagedList } from '@/components/load/PagedList';
import { PagedListView } from '@/components/load/PagedListView';
import { StateView } from '@/components/StateView';
import { SPACE } from '@/components/theme';
import { showTime } from '@/i18n/times';
import { UtilFunc } from '@/net/UtilFunc';
import { Action, ActionBar, CommentButton } from '../ActionBar';
import { CommentRow } from '../PersonRows';
import { counted } from './counted';
import type { Course, CourseComment } from './records';

interface Props {
  course: Course;
  /**
   * Rows are keyed by their index, so a comment added in front shifts the keys of those after it.
   */
  comments: PagedList<CourseComment>;
  /**
   * The bar reads the count and the chosen state from `course` when it is drawn; this component
   * observes nothing itself, so the owner has to render it again after a like.
   */
  onLike: () => void;
  onComment: () => void;
}

/** What is said of a course. */
export const CourseComments = ({ course, comments, onLike, onComment }: Props) => (
  <>
    <View style={styles.comments}>
      <PagedListView
        list={comments}
        keyExtractor={(_, index) => `${index}`}
        contentContainerStyle={styles.list}
        renderItem={({ item: { UserLogo, UserName, CreateDate, Content } }) => (
          <CommentRow
            face={UserLogo && UtilFunc.getFaceUrlPath(UserLogo, 120)}
            name={UserName}
            date={showTime(CreateDate, 'YYYY-MM-DD HH:mm')}
            text={Content}
          />
        )}
        empty={<StateView state="empty" text="暂无评论" />}
        end="没有更多数据了"
      />
    </View>
    <ActionBar>
      <Action
        icon="0xe74b"
        text={`点赞${counted('（', course.LikedQty, '）')}`}
        isChosen={course.IsLiked}
        onPress={onLike}
      />
      <CommentButton onPress={onComment} />
    </ActionBar>
  </>
);

/**
 * `flex: 1` gives the list the height that the bar leaves.
 */
const styles = StyleSheet.create({
  comments: { flex: 1 },
  list: { paddingHorizontal: SPACE.m },
});

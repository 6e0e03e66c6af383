/*
 * Shows one course: the film of the chosen lesson on top, and below it tabs for details, chapters
 * and comments. The page holds one store, which fetches the course and knows the lesson, while the
 * player follows that lesson's address. A tap on a lesson goes to the store first, and the changed
 * address then reaches the player on the next render. Once a film has loaded, an effect has the
 * store record it as played. Until the course is there, a waiting or retry view stands in place of
 * the tabs.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnderlinedTabs } from '@/components/bars/UnderlinedTabs';
import type { HostProps } from '@/components/HostScreen';
import { Waiting } from '@/components/load/Waiting';
import { Pane } from '@/components/Pane';
import { StatusStrip } from '@/components/StatusStrip';
import { useOpen, usePage, useReturn } from '@/navigation';
import type { StaffAccount } from '@/net/records';
import { usePlayer } from '@/platform/player';
import { Chapters } from './Chapters';
import { CourseComments } from './CourseComments';
import { CourseDetailStore } from './CourseDetailStore';
import { CourseFilm } from './CourseFilm';
import { CourseInfo } from './CourseInfo';
import { coverOf } from './coverOf';
import type { Course, CourseVideo } from './records';

interface Props extends HostProps {
  CourseID: number;
  /** What to recommend beside it; looked for when it is left out. */
  RecCourse?: readonly Course[];
  UserInfo: StaffAccount;
}

const titles = ['详情', '目录', '评论'];

/** One course: its lessons play above what is known and said of it. */
export const CourseDetailPage = observer(({ CourseID, RecCourse, UserInfo, navigator }: Props) => {
  const { UserCode } = UserInfo;
  const page = usePage();
  // The initialiser runs on the first render only, so the store keeps the CourseID, UserCode and
  // RecCourse it was made with, even if the props change later.
  const [store] = useState(() => new CourseDetailStore(CourseID, UserCode, RecCourse, page));
  const [tab, setTab] = useState(0);
  const { detail, lesson, recommended, comments } = store;
  // Without a lesson the address is empty, since a hook has to be called on every render; the film
  // below then gets no player.
  const player = usePlayer(lesson?.Url ?? '');
  const { isLoaded } = player;
  const open = useOpen(navigator);
  // The cleanup is handed over as a bare function, which works because the store binds its
  // methods.
  useEffect(() => {
    store.open();
    return store.close;
  }, [store]);
  // Coming back reloads the course but keeps the chosen lesson, as load picks one only when there
  // is none.
  useReturn(() => void store.load());
  useEffect(() => {
    if (isLoaded) void store.savePlay();
  }, [store, player, isLoaded]);

  /** Before another page opens: there he may want to hear something else. */
  const leave = () => {
    // The name of the call is evaluated before its arguments, so in leave()(…) the film is paused
    // before positionMs is read for the full screen.
    player.pause();
    return open;
  };
  const choose = (chosen: CourseVideo) => {
    store.play(chosen);
    // Another address brings its own film through usePlayer. The same address changes nothing
    // there, so the film is restarted by hand, and as isLoaded need not change either, the effect
    // above cannot be relied on to record it.
    if (chosen.Url !== lesson?.Url) return;
    player.restart();
    if (isLoaded) void store.savePlay();
  };
  const course = detail.result;
  return (
    <View style={styles.page}>
      <StatusStrip height={24} />
      <CourseFilm
        player={lesson && player}
        cover={coverOf(course)}
        onBack={() => page?.pop()}
        onFullScreen={() =>
          leave()('FullScreenVideoPlayer', { playUrl: lesson?.Url, startMs: player.positionMs })
        }
      />
      <UnderlinedTabs onPage titles={titles} chosen={tab} onChoose={setTab} />
      {course ? (
        <View style={styles.panes}>
          <Pane isShown={tab === 0}>
            <CourseInfo
              course={course}
              recommended={recommended}
              onKeep={() => void store.toggle('IsCollected')}
              onMore={() => leave()('CourseListPage', { UserInfo })}
              onCourse={({ ID }) =>
                leave()('CourseDetailPage', {
                  CourseID: ID,
                  RecCourse: recommended.result,
                  UserInfo,
                })
              }
            />
          </Pane>
          <Pane isShown={tab === 1}>
            <Chapters chapters={course.Chapters} onLesson={choose} />
          </Pane>
          <Pane isShown={tab === 2}>
            <CourseComments
              course={course}
              comments={comments}
              onLike={() => void store.toggle('IsLiked')}
              onComment={() =>
                leave()('CourseCommentPage', {
                  CourseID,
                  UserCode,
                  Refresh: () => void comments.reload(),
                })
              }
            />
          </Pane>
        </View>
      ) : (
        <Waiting
          failure={detail.failure}
          texts={{ loading: '获取课程详情中...' }}
          onRetry={() => void store.load()}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  panes: { flex: 1 },
});

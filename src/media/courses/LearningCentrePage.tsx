/*
 * Shows two paged lists of courses, those learned last and those kept, under tabs. Both ask the
 * same endpoint and differ only in the search method. The lists use the UserCode that was handed
 * in, while the pages opened from here get the account read at the time of the press.
 */
import { useState } from 'react';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { PagedTabs } from '@/components/load/PagedTabs';
import { PagedTabsView } from '@/components/load/PagedTabsView';
import { useOpen } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { CourseRows } from './CourseRows';
import { fetchCourses } from './fetchCourses';
import { CourseSearch } from './requests';

interface Props extends HostProps {
  UserCode?: string;
}

/**
 * In the same order as the search methods below, as title and list belong together by position
 * only.
 */
const titles = ['最近学习', '收藏的课程'];

/** What an adviser learned last, and the courses that he keeps. */
export function LearningCentrePage({ UserCode, navigator }: Props) {
  // Made once, so that a new render does not replace the lists and lose what they have loaded.
  const [tabs] = useState(
    () =>
      new PagedTabs(
        [CourseSearch.learned, CourseSearch.favourites].map(
          (SearchMethod) => (page, signal) =>
            fetchCourses({ UserCode, SearchMethod }, page, signal),
        ),
      ),
  );
  const open = useOpen(navigator);
  const showFilms = async () => {
    open('VideoList', { UserInfo: await AccountInfo.getAsyncUserInfo(), type: 'VideoCollection' });
  };
  const showCourse = async (CourseID: number) => {
    open('CourseDetailPage', { UserInfo: await AccountInfo.getAsyncUserInfo(), CourseID });
  };
  return (
    <HostScreen
      title="学习中心"
      rightText="我的视频"
      onRightClick={() => void showFilms()}
      navigator={navigator}
    >
      <PagedTabsView tabs={tabs} titles={titles}>
        {(list) => (
          <CourseRows
            list={list}
            loading="获取课程数据中..."
            pictureOf={({ ImageUrl }) => ImageUrl}
            onPress={({ ID }) => void showCourse(ID)}
          />
        )}
      </PagedTabsView>
    </HostScreen>
  );
}

/*
 * Lists the courses under a search line. What is typed goes to the store, which swaps the list
 * that is shown, and the page renders whichever list is current. Opening a course passes on some
 * of its neighbours, so the detail page need not fetch recommendations.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useOpen, useReturn } from '@/navigation';
import type { StaffAccount } from '@/net/records';
import { SearchLine } from '../SearchLine';
import { CourseListStore, othersThan } from './CourseListStore';
import { CourseRows } from './CourseRows';
import { coverOf } from './coverOf';

interface Props extends HostProps {
  UserInfo: StaffAccount;
}

/** All courses, and those that a word finds. */
export const CourseListPage = observer(({ UserInfo, navigator }: Props) => {
  const [store] = useState(() => new CourseListStore(UserInfo.UserCode));
  const open = useOpen(navigator);
  // The void keeps the promise from being returned, since React takes what an effect returns for
  // its cleanup.
  useEffect(() => void store.all.reload(), [store]);
  // There he may have learned something.
  useReturn(store.renew);
  // Read during render, so that the observer notices when a search replaces the list.
  const { list, keywords } = store;
  return (
    <HostScreen title="课程列表" navigator={navigator}>
      <SearchLine onType={store.search} />
      <CourseRows
        list={list}
        search={keywords}
        loading="搜索课程大纲中..."
        pictureOf={coverOf}
        onPress={({ ID }) =>
          open('CourseDetailPage', {
            CourseID: ID,
            UserInfo,
            RecCourse: othersThan(ID, list.rows),
          })
        }
      />
    </HostScreen>
  );
});

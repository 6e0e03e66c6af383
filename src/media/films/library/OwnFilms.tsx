/*
 * Shows two tabs of films, each with its own paged list, built from the same base question and the
 * conditions in `kinds`. A pressed film opens its detail page, which receives a callback that
 * takes the film out of both lists.
 */
import { useState } from 'react';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { PagedTabs } from '@/components/load/PagedTabs';
import { PagedTabsView } from '@/components/load/PagedTabsView';
import { useOpen } from '@/navigation';
import type { StaffAccount } from '@/net/records';
import { adviserCodes } from '../adviserCodes';
import { FilmGrid } from '../FilmGrid';
import { filmPages } from '../filmList';
import type { VideoListItem } from '../records';

interface Props extends HostProps {
  UserInfo: StaffAccount;
}

/**
 * The order counts: lists and titles are both mapped from this array and matched by place.
 */
const kinds = [
  { title: '我的收藏', films: { IsLoginUserFavorite: true, IsOwnVideo: null } },
  { title: '我的发布', films: { IsLoginUserFavorite: false, IsOwnVideo: true } },
];

/** The films that an adviser keeps, and those that he has uploaded. */
export function OwnFilms({ navigator, UserInfo }: Props) {
  // The initializer runs once, so the lists and their loaded pages outlive later drawings.
  const [tabs] = useState(
    () =>
      new PagedTabs(
        kinds.map(({ films }) =>
          filmPages(() => ({ ...adviserCodes(UserInfo), Title: null, IsPublish: null, ...films })),
        ),
      ),
  );
  const open = useOpen(navigator);
  // `Refresh` edits the rows at hand by `ID` and asks for nothing anew.
  const show = (film: VideoListItem) => {
    // He may keep a film of his own.
    const Refresh = () =>
      tabs.lists.forEach((list) => list.edit((films) => films.filter(({ ID }) => ID !== film.ID)));
    open('VideoDetailPage', { videoDetail: film, Refresh });
  };
  return (
    <HostScreen title="我的视频" navigator={navigator}>
      <PagedTabsView tabs={tabs} titles={kinds.map(({ title }) => title)}>
        {(list) => <FilmGrid list={list} onPress={show} />}
      </PagedTabsView>
    </HostScreen>
  );
}

import { useState } from 'react';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useOpen } from '@/navigation';
import type { StaffAccount } from '@/net/records';
import { ListTabs } from '../../ListTabs';
import { adviserCodes } from '../adviserCodes';
import { FilmGrid } from '../FilmGrid';
import { filmList } from '../filmList';
import type { VideoListItem } from '../records';

interface Props extends HostProps {
  UserInfo: StaffAccount;
}

const tabs = [
  { title: '我的收藏', films: { IsLoginUserFavorite: true, IsOwnVideo: null } },
  { title: '我的发布', films: { IsLoginUserFavorite: false, IsOwnVideo: true } },
];

/** The films that an adviser keeps, and those that he has uploaded. */
export function OwnFilms({ navigator, UserInfo }: Props) {
  const [lists] = useState(() =>
    tabs.map(({ films }) =>
      filmList(() => ({ ...adviserCodes(UserInfo), Title: null, IsPublish: null, ...films })),
    ),
  );
  const open = useOpen(navigator);
  const show = (film: VideoListItem) => {
    // He may keep a film of his own.
    const Refresh = () =>
      lists.forEach((list) => list.edit((films) => films.filter(({ ID }) => ID !== film.ID)));
    open('VideoDetailPage', { videoDetail: film, Refresh });
  };
  return (
    <HostScreen title="我的视频" navigator={navigator}>
      <ListTabs titles={tabs.map(({ title }) => title)} lists={lists}>
        {(list) => <FilmGrid list={list} onPress={show} />}
      </ListTabs>
    </HostScreen>
  );
}

/*
 * Shows the user's posters in tabs, two side by side, and opens the one that is pressed. A
 * `DailyPosters` object, made once per page, holds the chosen tab, the list and the loading text;
 * the tab strip changes it, and the observer draws again. A poster that is not made yet is made
 * first, and only then does its detail page open.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { TabStrip } from '@/components/bars';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { PagedListView } from '@/components/load/PagedListView';
import { FLEXBOX } from '@/components/theme';
import { useOpen, usePage } from '@/navigation';
import type { StaffAccount } from '@/net/records';
import { DailyPosters, isMade, tabs } from './lists/DailyPosters';
import { DailyPosterTile } from './lists/DailyPosterTile';
import { gridStyle } from './lists/PosterTile';
import type { UserPoster } from './records';

interface Props extends HostProps {
  UserInfo: StaffAccount;
}

/** So many show at once. */
const TABS_IN_SIGHT = 4;

export const DailyPosterListPage = observer(({ navigator, UserInfo }: Props) => {
  const page = usePage();
  const [posters] = useState(() => new DailyPosters(UserInfo, page));
  const { list } = posters;
  // `void` keeps the promise from being returned, which React would take for a cleanup function.
  useEffect(() => void list.reload(), [list]);
  const open = useOpen(navigator);

  const show = async (poster: UserPoster) => {
    // The back office decides whether it is too late, and says so.
    if (!isMade(poster)) await posters.make(poster);
    // Asked a second time because `make` may have run in between: `IsShow` has to tell how the
    // poster stands now.
    open('PosterDetailPage', { UserPosterList: poster, IsShow: isMade(poster), UserInfo });
  };

  return (
    <HostScreen navigator={navigator} title="我的海报">
      <TabStrip
        titles={tabs.map(({ title }) => title)}
        chosen={posters.selectIndex}
        onChoose={posters.choose}
        tabWidth={FLEXBOX.width / TABS_IN_SIGHT}
      />
      <PagedListView
        // Another tab's posters begin at the top.
        key={posters.selectIndex}
        list={list}
        numColumns={2}
        keyExtractor={({ ID }) => `${ID}`}
        renderItem={({ item }) => <DailyPosterTile poster={item} onPress={() => void show(item)} />}
        contentContainerStyle={gridStyle}
        loading={posters.loadingText}
        end="没有更多了..."
      />
    </HostScreen>
  );
});

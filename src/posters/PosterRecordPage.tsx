/*
 * Lists the posters a user has made, two to a row, and opens the detail page for the one pressed.
 * The records object owns both the paged list and the sort order; the page starts the first load
 * and passes on the press that changes the order.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { PagedListView } from '@/components/load/PagedListView';
import { useOpen } from '@/navigation';
import type { StaffAccount } from '@/net/records';
import { PosterRecords } from './lists/PosterRecords';
import { gridStyle, Moment, PosterTile } from './lists/PosterTile';
import { PosterCategory } from './records';

interface Props extends HostProps {
  /**
   * May be missing, for instance when the account could not be read before coming here.
   */
  UserCode?: string;
  UserInfo?: StaffAccount;
}

export const PosterRecordPage = observer(({ navigator, UserCode, UserInfo }: Props) => {
  // Built once with the first UserCode, so the list and its loaded pages survive further renders.
  const [records] = useState(() => new PosterRecords(UserCode));
  // Reading SortByCreate here makes the observer render again when the order changes, and that
  // gives the list view a new key. toggleSort is handed over without its object, so it must stay
  // bound.
  const { list, SortByCreate, toggleSort } = records;
  useEffect(() => void list.reload(), [list]);
  const open = useOpen(navigator);
  return (
    <HostScreen
      navigator={navigator}
      title="我的生成记录"
      rightIcon="0xe67e"
      rightLabel="按生成时间排序"
      onRightClick={toggleSort}
    >
      <PagedListView
        // Sorted anew, they begin at the top.
        key={`${SortByCreate}`}
        list={list}
        numColumns={2}
        keyExtractor={({ ID }) => `${ID}`}
        renderItem={({ item }) => (
          <PosterTile
            poster={item}
            textHeight={40}
            onPress={() =>
              open('PosterDetailPage', {
                PosterCategoryID: PosterCategory.own,
                UserPosterList: item,
                UserInfo,
              })
            }
          >
            <Moment time={item.CreateDate} />
          </PosterTile>
        )}
        contentContainerStyle={gridStyle}
        loading="正在加载数据..."
        loadingMore="正在加载更多"
        end="没有更多了..."
      />
    </HostScreen>
  );
});

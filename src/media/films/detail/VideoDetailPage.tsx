/*
 * Builds one store for the film it was given, opens it once the page is mounted and closes it on
 * unmounting. The address the store finds feeds the player, while the facts, viewers, comments and
 * actions below read the same store and redraw as its answers come in. Editing and commenting
 * happen on other pages, which get methods of the store to call back. A deletion goes through the
 * store first, then to whoever opened the page, and last closes the page.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { SPACE } from '@/components/theme';
import { useOpen, usePage } from '@/navigation';
import { ticketPath } from '@/net/tourPages';
import { usePlayer } from '@/platform/player';
import { useTicketPages } from '@/workbench';
import { coverOf, filmPage } from '../addresses';
import type { VideoDetail, VideoListItem } from '../records';
import { ComingFilm, Film } from './Film';
import { FilmActions } from './FilmActions';
import { FilmFacts } from './FilmFacts';
import { Comments, Missing, Viewers } from './FilmPeople';
import { ShareSheet } from './ShareSheet';
import { VideoDetailStore } from './VideoDetailStore';

interface Props extends HostProps {
  /** From a list, or the whole record. */
  videoDetail: VideoListItem | VideoDetail;
  /** After the film was deleted. */
  Refresh?: () => void;
}

/** One film of the academy: it plays at once, above all that is known and said of it. */
export const VideoDetailPage = observer(({ videoDetail, Refresh, navigator }: Props) => {
  const page = usePage();
  // Made on the first render and kept: a later value of the prop does not reach the store.
  const [store] = useState(() => new VideoDetailStore(videoDetail, page));
  // A row of a list and the whole record have it in different places.
  const [cover] = useState(store.videoDetail.OutVideoDetail?.ImageUrl || coverOf(videoDetail));
  const [isSharing, setIsSharing] = useState(false);
  const open = useOpen(navigator);
  const openTicketPage = useTicketPages(navigator);
  const { videoUrl, detail, totalVideoPlays, totalVideoComments } = store;
  // The address is an empty text until the whole record has come, so the player is first made
  // without a film and gets its address on a later render.
  const player = usePlayer(videoUrl);
  useEffect(() => {
    void store.open();
    // The cleanup is handed over without its object. That works because the store binds its
    // methods to itself, as it must for those given to other pages below.
    return store.close;
  }, [store]);

  const toShare = () => {
    player.pause();
    setIsSharing(true);
  };
  const fullScreen = () => {
    // Pausing comes first, so that two players don't sound at once and the position passed on is
    // the one where this one stopped.
    player.pause();
    open('FullScreenVideoPlayer', { playUrl: videoUrl, startMs: player.positionMs });
  };
  const comment = () =>
    open('TextEditPage', {
      title: '新增视频评论',
      placeholder: '请发表你的评论',
      defaultValue: store.unsavedComment,
      getDetail: store.VideoCommentAdd,
    });
  const editVideo = () => {
    // The upload page needs the whole record and the account, and a row of a list is not enough,
    // so nothing opens before both are there.
    if (!detail.result || !store.userInfo) return;
    player.pause();
    open('VideoUploadPage', {
      isEdit: true,
      VideoInfo: detail.result,
      UserInfo: store.userInfo,
      Refresh: store.VideoByIDGet,
    });
  };
  const delectVideo = async () => {
    // False means that the film may still exist, or that a deletion is already running: the list
    // is then left alone and the page stays open.
    if (!(await store.delectVideo())) return;
    Refresh?.();
    page?.pop();
  };

  // With an address the film stays on screen even while the record is loaded anew or that fails.
  // Without one, the placeholder shows until the record is ready; a record that has no address
  // leaves the place empty.
  return (
    <HostScreen title="视频详情" navigator={navigator} rightText="分享" onRightClick={toShare}>
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        {videoUrl ? (
          <Film player={player} cover={cover} onFullScreen={fullScreen} />
        ) : (
          detail.status !== 'ready' && (
            <ComingFilm cover={cover} failure={detail.failure} onRetry={store.load} />
          )
        )}
        <FilmFacts
          store={store}
          onEdit={editVideo}
          onDelete={delectVideo}
          onTicket={(id) => openTicketPage(ticketPath(id))}
        />
        <Viewers
          viewers={store.VideoPlays}
          count={totalVideoPlays.length}
          onMore={() => open('VideoViewerListPage', { VideoPlayLists: totalVideoPlays })}
        />
        {!detail.failure && <Missing of={store.plays} />}
        <Comments
          comments={store.VideoComments}
          count={totalVideoComments.length}
          onMore={() => open('VideoCommentListPage', { VideoComments: totalVideoComments })}
        />
        {!detail.failure && <Missing of={store.comments} />}
      </ScrollView>
      <FilmActions store={store} onComment={comment} />
      <ShareSheet
        address={filmPage(videoDetail.ID)}
        visible={isSharing}
        onClose={() => setIsSharing(false)}
      />
    </HostScreen>
  );
});

const styles = StyleSheet.create({
  body: { flex: 1 },
  content: { paddingBottom: SPACE.m },
});

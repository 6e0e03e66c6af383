/*
 * Fits one film's comment, like and download actions into the action bar shared with other media.
 * The store supplies the texts and the handlers, and the page decides only what commenting does.
 */
import { observer } from 'mobx-react-lite';
import { Action, ActionBar, CommentButton } from '../../ActionBar';
import type { VideoDetailStore } from './VideoDetailStore';

interface Props {
  store: VideoDetailStore;
  onComment: () => void;
}

/** What anybody can do with a film. */
export const FilmActions = observer(({ store, onComment }: Props) => {
  const { Flag, progressNum } = store;
  // An undefined count leaves the like label without a number; 0 is still shown.
  const { PlacetCount = '', IsAllowDownload } = store.videoDetail;
  const progress = progressNum > 0 ? `${progressNum}%` : '';
  return (
    <ActionBar>
      <CommentButton onPress={onComment} />
      <Action
        icon="0xe74b"
        text={`点赞 ${PlacetCount}`}
        isChosen={Flag}
        onPress={store.setVideoVote}
      />
      {IsAllowDownload && (
        <Action icon="0xe693" text={`下载${progress}`} onPress={store.downVideo} />
      )}
    </ActionBar>
  );
});

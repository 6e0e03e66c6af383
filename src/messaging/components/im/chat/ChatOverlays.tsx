/*
 * Draws what the store of a conversation says is open: a picture, a film, a playing voice or the
 * question for a report's reason. Closing goes back to the store, which clears its field, and the
 * observer draws again without it. The rating is the exception, since its visibility belongs to
 * the caller.
 */
import { observer } from 'mobx-react-lite';
import { ImagePreview } from '@/components/viewer';
import { Popup } from '../..';
import type { ChatStore } from './ChatStore';
import { RatingPopup, VideoPlayer, VoicePlayer } from './media';
import { ReportSheet } from './ReportSheet';

export interface RatingProps {
  /** Whether the user is asked how he liked the conversation. */
  popupVisible?: boolean;
  /**
   * Called with false when the rating is to end. No flag is kept here, so the popup goes only when
   * the owner then passes another `popupVisible`.
   */
  onPopupVisible?: (visible: boolean) => void;
}

/** What opens over a conversation, and the voice that plays in it. */
export const ChatOverlays = observer(
  ({ store, popupVisible, onPopupVisible }: RatingProps & { store: ChatStore }) => {
    // Another voice message has another key, so it gets a new player instead of new data in the
    // old one.
    const { pictureUrl, video, voice } = store;
    const endRating = () => onPopupVisible?.(false);
    return (
      <>
        <ImagePreview
          visible={!!pictureUrl}
          urls={store.pictures}
          current={pictureUrl}
          onClick={store.closePicture}
        />
        {video && <VideoPlayer data={video} onClosedClick={store.closeFilm} />}
        {voice && (
          <VoicePlayer
            key={voice.key}
            voiceMsgId={voice.messageId}
            data={voice}
            onEndHandle={store.endVoice}
          />
        )}
        <ReportSheet
          visible={store.isAskingReason}
          onClose={() => store.askReason(false)}
          onReport={(reason) => void store.report(reason)}
        />
        <Popup
          visible={popupVisible}
          height={500}
          navbarTitleText="对本次会话服务的评价"
          onClose={endRating}
          onNavbarRight={endRating}
        >
          <RatingPopup onPopupVisible={endRating} />
        </Popup>
      </>
    );
  },
);

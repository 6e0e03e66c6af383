/*
 * Opens one conversation and shows it live, or from the table for as long as it isn't open. The
 * opening gives either a conversation for OpenChat or a failure for StoredChat, and is tried again
 * once the client has loaded its conversations. Type and number are enough to open the page.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { componentTexts } from '@/i18n/componentTexts';
import { reasonOf } from '@/net/answers';
import { useLatest } from '@/platform/useLatest';
import { Chat } from '../Chat';
import { OpenChat } from '../components/im/chat/OpenChat';
import { useOpenConversation } from '../components/im/chat/useOpenConversation';
import { imClient, type IMConversation } from '../core';
import { ConversationsLoadState } from '../core/records';
import { useWebLinks } from '../screens/useWebLinks';
import { ChatRoomMessages } from './ChatRoomMessages';
import { createConversation } from './createConversation';
import { useKeptMessages } from './keepMessages';
import { StoredChat } from './StoredChat';

interface Props extends HostProps {
  /**
   * The name is optional and serves as title until the opened conversation brings its own.
   */
  conversation: Pick<IMConversation, 'conversationType' | 'peer'> &
    Partial<Pick<IMConversation, 'displayName'>>;
}

/**
 * The older chat page: another view of the same conversation. Without a connection it shows what the
 * table has of it, and further up what no history holds any more.
 */
export const ChatRoomPage = observer(({ navigator, conversation: given }: Props) => {
  const { conversationType, peer } = given;
  useKeptMessages();
  const { conversation, failure, retry } = useOpenConversation(conversationType, peer);
  const openUrl = useWebLinks(navigator);

  const { conversationsLoaded, startError } = imClient;
  const isStarted = conversationsLoaded === ConversationsLoadState.loaded;
  // Falls back to the offline text when the error gives no reason; without an error it stays
  // empty.
  const startFailure = startError && (reasonOf(startError) || componentTexts.state_offline);
  // The ref keeps retry out of the dependencies. The effect then runs when isStarted changes, and
  // not for each new retry function, which could otherwise set off one attempt after another.
  const latestRetry = useLatest(retry);
  useEffect(() => {
    if (isStarted) latestRetry.current();
  }, [isStarted, latestRetry]);
  useEffect(() => {
    if (conversation) createConversation(conversation);
  }, [conversation]);

  // Either the start of the client or the opening of this conversation may have failed, so both
  // are tried. StoredChat shows the failure of the opening before that of the start.
  const retryAll = () => {
    void Chat.retry();
    retry();
  };
  return (
    <HostScreen
      title={conversation?.displayName || given.displayName || '聊天'}
      navigator={navigator}
    >
      {conversation ? (
        <OpenChat conversation={conversation} List={ChatRoomMessages} onOpenUrl={openUrl} />
      ) : (
        <StoredChat
          conversation={given}
          failure={failure ?? startFailure}
          onRetry={retryAll}
          onOpenUrl={openUrl}
        />
      )}
    </HostScreen>
  );
});

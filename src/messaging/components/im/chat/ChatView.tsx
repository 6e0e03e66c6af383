/*
 * Finds a conversation by type and peer and shows it. The client's data has to be there first;
 * then the inner component opens the conversation and draws `OpenChat`, or a waiting view with a
 * retry until it has one. A page to share goes out from there, once for each mounted `ChatView`.
 */
import { useEffect, useRef, type RefObject } from 'react';
import { Waiting } from '@/components/load/Waiting';
import { settings } from '@/settings';
import { imClient, type IMConversation } from '@/messaging/core';
import type { IMConversationType, IMNr } from '@/messaging/core/records';
import { WhenStarted } from '../WhenStarted';
import { OpenChat, type OpenChatProps } from './OpenChat';
import { useOpenConversation, useTold } from './useOpenConversation';

interface Props extends OpenChatProps {
  conversationType: IMConversationType;
  peer: IMNr;
  /** A page that is sent as soon as the conversation is open. */
  ShareData?: { title: string; url: string };
  /** Hears of the conversation, and again after each of its changes. */
  onGetConversation?: (conversation: IMConversation) => void;
}

/** One conversation, to read and to write in. */
export function ChatView(props: Props) {
  // Kept out here because `WhenStarted` can take its children away and mount them anew. A ref
  // inside them would start at false again and the page would be sent twice.
  const isShared = useRef(false);
  return (
    <WhenStarted>
      <Conversation {...props} isShared={isShared} />
    </WhenStarted>
  );
}

function Conversation(props: Props & { isShared: RefObject<boolean> }) {
  const { conversationType, peer, ShareData, onGetConversation, isShared, ...host } = props;
  const { conversation, failure, retry } = useOpenConversation(conversationType, peer);
  useTold(conversationType, peer, conversation, onGetConversation);
  // Runs again whenever the conversation or the `ShareData` object is another one, which a caller
  // that writes the object inline causes at each drawing. The ref is set before the sending
  // starts, so later runs stop at the first line.
  useEffect(() => {
    if (!conversation || !ShareData || isShared.current) return;
    isShared.current = true;
    void imClient.sendShareChat(conversation, {
      Desc: '票单详情页面分享',
      Title: ShareData.title,
      PicUrl: settings.sharePictureUrl,
      Url: ShareData.url,
    });
  }, [conversation, ShareData, isShared]);

  if (conversation) return <OpenChat {...host} conversation={conversation} />;
  return <Waiting failure={failure} onRetry={retry} />;
}

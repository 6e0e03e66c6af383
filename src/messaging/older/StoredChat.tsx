/*
 * Shows the kept chats of a conversation that isn't open yet, with the state of the connection
 * over or under them. The list is the same ChatRoomMessages as in the open chat, and it fills the
 * conversation made here as it loads earlier chats.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Waiting } from '@/components/load/Waiting';
import { RetryLine } from '@/components/RetryLine';
import { IMConversation } from '../core';
import { ChatRoomMessages } from './ChatRoomMessages';

interface Props {
  conversation: Pick<IMConversation, 'conversationType' | 'peer'>;
  /** Why the conversation itself doesn't open. */
  failure?: string;
  onRetry: () => void;
  onOpenUrl: (address: string) => void;
}

/** What the table has of a conversation, to read until there is a connection. */
export const StoredChat = observer(({ conversation, failure, onRetry, onOpenUrl }: Props) => {
  const { conversationType, peer } = conversation;
  // Made once per mount, so its chats outlast each render; another peer in the props would not
  // replace it.
  const [stored] = useState(() => new IMConversation(conversationType, peer));
  const hasChats = stored.chatList.length > 0;
  // Without chats Waiting covers the list, which stays mounted below because it does the loading.
  // With chats, a failure gives a line to retry, and no failure gives the indicator.
  return (
    <View style={styles.page}>
      <ChatRoomMessages
        conversation={stored}
        messageList={stored.chatList}
        showName={conversationType === 'Group'}
        onOpenUrl={onOpenUrl}
      />
      {!hasChats && (
        <View style={styles.instead}>
          <Waiting failure={failure} onRetry={onRetry} />
        </View>
      )}
      {hasChats && failure && <RetryLine message={failure} onRetry={onRetry} />}
      {hasChats && !failure && <ActivityIndicator text="收取中..." />}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  instead: { ...StyleSheet.absoluteFill, backgroundColor: '#fff' },
});

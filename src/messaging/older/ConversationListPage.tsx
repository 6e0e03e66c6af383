/*
 * Shows the older conversation list: a title that follows the connection, the row for system
 * notices and, once the client has started, the conversations themselves. Those come in the shared
 * order of orderedConversations, less the ones the user removed. A press opens ChatRoomPage; a
 * swipe removes the conversation from this list.
 */
import { observer } from 'mobx-react-lite';
import { FlatList, StyleSheet, View } from 'react-native';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { StateView } from '@/components/StateView';
import { TEXT } from '@/components/theme';
import { useOpen } from '@/navigation';
import { Spinner } from '@/platform/Spinner';
import { Text } from '@/platform/Text';
import { orderedConversations } from '../components/im/conversationOrder';
import { useToday } from '../components/im/useToday';
import { WhenStarted } from '../components/im/WhenStarted';
import { imClient, type IMConversation } from '../core';
import { ConnectionState } from '../core/records';
import { ConversationHeader } from './ConversationHeader';
import { ConversationListRow } from './ConversationListRow';
import { useKeptMessages } from './keepMessages';
import { useRemovedConversations } from './removeConversations';

/** The bar's title, which tells of the connection, too. */
function titleOf({ connectionState, startError, unreadMessageCount: unread }: typeof imClient) {
  // Three unread give 消息(3), none gives the bare word. The fields are read while the page renders,
  // so as an observer it follows them.
  if (connectionState === ConnectionState.connected) return unread > 0 ? `消息(${unread})` : '消息';
  return startError ? '消息(未连接)' : <Receiving />;
}

const Receiving = () => (
  <View role="status" style={styles.receiving}>
    <Spinner aria-hidden color="#fff" size="small" />
    <Text style={styles.title}>收取中...</Text>
  </View>
);

/**
 * With the type in front, as a user and a group may share a number: C2C20001 and Group20001 stay
 * apart.
 */
const keyOf = ({ conversationType, peer }: IMConversation) => conversationType + peer;

/**
 * An observer of its own, so a change in the conversations doesn't draw the whole page again.
 */
const Conversations = observer(({ navigator }: HostProps) => {
  const open = useOpen(navigator);
  const { isLoaded, isRemoved, removeConversations } = useRemovedConversations();
  const today = useToday();
  // Until it is known which ones were removed, nothing shows; otherwise they would appear for a
  // moment. The return has to stay below the hooks, which must run at every render.
  if (!isLoaded) return null;
  // Leaves out conversations whose latest message has no type.
  const conversations = orderedConversations
    .get()
    .filter((one) => one.chatMessage.MessageType && !isRemoved(one));
  // A new today mounts the list afresh, so each row words its time again. Nothing in a
  // conversation changes at that moment, so the rows would not do it by themselves. The scroll
  // position is lost with it.
  return (
    <FlatList
      key={today}
      data={conversations}
      keyExtractor={keyOf}
      renderItem={({ item }) => (
        <ConversationListRow
          conversation={item}
          onPress={() => open('ChatRoomPage', { conversation: item })}
          onRemove={() => removeConversations(item)}
        />
      )}
      ListEmptyComponent={<StateView state="empty" />}
    />
  );
});

/** The older list of conversations, over those of the one client. */
export const ConversationListPage = observer(({ navigator }: HostProps) => {
  // The header stands outside WhenStarted, so the notices don't wait for the messaging client.
  const open = useOpen(navigator);
  useKeptMessages();
  return (
    <HostScreen title={titleOf(imClient)} leftText=" " navigator={navigator}>
      <ConversationHeader onPress={() => open('SystemNoticeListPage')} />
      <WhenStarted>
        <Conversations navigator={navigator} />
      </WhenStarted>
    </HostScreen>
  );
});

const styles = StyleSheet.create({
  receiving: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...TEXT.title, color: '#fff' },
});

import { FlashList } from '@shopify/flash-list';
import { autorun } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { LoadError } from '../../../components/LoadError';
import { Text } from '../../../platform/Text';
import { Chat } from '../../Chat';
import { imClient, type IMConversation } from '../../core';
import { ConnectionState, ConversationsLoadState } from '../../core/records';
import { go, type IMClientRoutes } from '../../routes';
import { AntResult, AtActivityIndicator } from '..';
import { ChatListItem } from './ChatListItem';
import { inOrder } from './conversationOrder';

interface Props {
  routesChat?: (...args: Parameters<IMClientRoutes['chat']>) => void;
}

interface RowProps extends Props {
  conversation: IMConversation;
}

/** Draws afresh only when its own conversation changes. */
const Row = observer(({ conversation, routesChat }: RowProps) => {
  const { conversationType, peer } = conversation;
  return (
    <ChatListItem
      conversationType={conversationType}
      peer={peer}
      name={conversation.displayName}
      faceUrlPath={conversation.faceUrlPath}
      groupFaceUrlPaths={conversation.groupFaceUrlPaths}
      chatMessage={conversation.chatMessage}
      lastTime={conversation.lastTime}
      unreadMessageCount={conversation.unreadMessageCount}
      isSticky={conversation.isSticky}
      isBlock={conversation.isBlock}
      onClick={() => go(routesChat, 'chat', conversationType, peer)}
    />
  );
});

const isSame = <Item,>(a: readonly Item[], b: readonly Item[]) =>
  a.length === b.length && a.every((item, index) => item === b[index]);

/** The conversations in order; put in order at most once a frame, however many chats arrive. */
function useConversations() {
  const [conversations, setConversations] = useState(() => inOrder(imClient.conversationList));
  useEffect(
    () =>
      autorun(
        () => {
          const next = inOrder(imClient.conversationList);
          setConversations((shown) => (isSame(shown, next) ? shown : next));
        },
        { scheduler: requestAnimationFrame },
      ),
    [],
  );
  return conversations;
}

const keyOf = ({ conversationType, peer }: IMConversation) => conversationType + peer;

function Rows({ routesChat }: Props) {
  const conversations = useConversations();
  const renderItem = useCallback(
    ({ item }: { item: IMConversation }) => <Row conversation={item} routesChat={routesChat} />,
    [routesChat],
  );
  return (
    <FlashList
      data={conversations}
      keyExtractor={keyOf}
      renderItem={renderItem}
      // Who is at the top sees what arrives there.
      maintainVisibleContentPosition={{ disabled: true }}
    />
  );
}

const Banner = observer(() => {
  if (imClient.connectionState === ConnectionState.connected) return null;
  return (
    <View role="status" style={styles.banner}>
      <Image
        source={require('./assert/send_fail.png') as ImageSourcePropType}
        style={styles.mark}
      />
      <Text style={styles.notice}>网络连接不可用</Text>
    </View>
  );
});

const Content = observer(({ routesChat }: Props) => {
  const { conversationsLoaded, conversationList, startError } = imClient;
  if (conversationsLoaded === ConversationsLoadState.loaded)
    return conversationList.length ? <Rows routesChat={routesChat} /> : <AntResult noData />;
  if (startError) return <LoadError message="无法连接到网络" onRetry={() => void Chat.retry()} />;
  return <AtActivityIndicator content="加载中..." top={100} />;
});

/** The signed-in user's conversations. */
export const ChatList = (props: Props) => (
  <View style={styles.page}>
    <Banner />
    <Content {...props} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  banner: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#feefee',
  },
  mark: { width: 18, height: 18, marginRight: 8 },
  notice: { fontSize: 14, color: '#666' },
});

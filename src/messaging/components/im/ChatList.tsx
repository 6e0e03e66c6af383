/*
 * Draws the conversations of imClient in the order that orderedConversations gives, under a banner
 * that tells of a lost connection. Observers are split small: Banner follows the connection, Rows
 * the order, and a Row its own conversation, so a new message need not redraw the whole list. A
 * tap goes through go() with the type and peer.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Text } from '@/platform/Text';
import { startWindow } from '@/platform/window';
import { imClient, type IMConversation } from '../../core';
import { ConnectionState } from '../../core/records';
import { go, type Open } from '../../routes';
import { AntResult } from '..';
import { ChatListItem, ROW_HEIGHT } from './ChatListItem';
import { FailureMark } from './FailureMark';
import { orderedConversations } from './conversationOrder';
import { RowGuard } from './RowGuard';
import { useToday } from './useToday';
import { WhenStarted } from './WhenStarted';

/** The navigation bar and the tabs. */
const BARS_HEIGHT = 116;
/**
 * Enough rows to fill the first screen. At a window height of 800 and rows of 61, 684 / 61 = 11.2
 * gives 12.
 */
const FIRST_ROWS = Math.ceil((startWindow.height - BARS_HEIGHT) / ROW_HEIGHT);

interface Props {
  routesChat?: Open<'chat'>;
}

interface RowProps extends Props {
  conversation: IMConversation;
}

/** Draws afresh only when its own conversation changes. */
const Row = observer(({ conversation, routesChat }: RowProps) => {
  // The fields are read here, within the observer, and handed on as plain props, because
  // ChatListItem does not observe.
  const { conversationType, peer } = conversation;
  return (
    <RowGuard height={ROW_HEIGHT}>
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
    </RowGuard>
  );
});

/**
 * The type is part of the key, since a user and a group may have the same number: C2C1000 and
 * Group1000.
 */
const keyOf = ({ conversationType, peer }: IMConversation) => conversationType + peer;
/**
 * Holds only while every row is ROW_HEIGHT high; a row of another height would shift those after
 * it.
 */
const layoutOf = (_: unknown, index: number) => ({
  index,
  length: ROW_HEIGHT,
  offset: ROW_HEIGHT * index,
});

const Rows = observer(({ routesChat }: Props) => {
  // Stays the same function while routesChat does, so a new order alone does not make the cells
  // draw again.
  const renderItem = useCallback(
    ({ item }: { item: IMConversation }) => <Row conversation={item} routesChat={routesChat} />,
    [routesChat],
  );
  // A new value from useToday remounts the list, so that rows format their times afresh though no
  // conversation changed.
  return (
    <FlatList
      key={useToday()}
      data={orderedConversations.get()}
      keyExtractor={keyOf}
      getItemLayout={layoutOf}
      renderItem={renderItem}
      initialNumToRender={FIRST_ROWS}
      windowSize={7}
    />
  );
});

/** Most cuts are over before anybody would read of them. */
const NOTICE_MS = 1000;

const Banner = observer(() => {
  const { connectionState, startError } = imClient;
  // A failed start has a page of its own.
  const isCut = connectionState !== ConnectionState.connected && !startError;
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    // A move between two states that are both not connected leaves isCut true, so the wait goes on
    // and does not restart.
    if (!isCut) return;
    const timer = setTimeout(() => setIsShown(true), NOTICE_MS);
    return () => {
      clearTimeout(timer);
      // The one place that hides the banner, when the connection is back or the start has failed.
      setIsShown(false);
    };
  }, [isCut]);

  if (!isShown) return null;
  return (
    <View role="status" style={styles.banner}>
      <FailureMark />
      <Text style={styles.notice}>网络连接不可用</Text>
    </View>
  );
});

/**
 * Stands inside WhenStarted, so an empty list means no conversations here, not that they are still
 * loading.
 */
const Conversations = observer((props: Props) =>
  imClient.conversationList.length ? <Rows {...props} /> : <AntResult noData />,
);

/** The signed-in user's conversations. */
export const ChatList = (props: Props) => (
  <View style={styles.page}>
    <Banner />
    <WhenStarted>
      <Conversations {...props} />
    </WhenStarted>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  banner: {
    minHeight: 40,
    flexDirection: 'row',
    gap: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#feefee',
  },
  notice: { fontSize: 14, color: '#666' },
});

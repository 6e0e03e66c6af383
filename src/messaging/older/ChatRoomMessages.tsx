/*
 * Lists the chats of one conversation with date rows between them, keeps the newest in view and
 * loads earlier ones when the list reaches its top. ChatRoomPage uses it for an open conversation
 * and StoredChat for one read from the table.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { BottomList, type BottomListHandle } from '@/platform/BottomList';
import type { ChatListView } from '../components/im/chat/OpenChat';
import { useMessageRows } from '../components/im/chat/useMessageRows';
import { ChatRoomMessageRow } from './ChatRoomMessageRow';
import { insertDateMessages } from './dateMessages';
import { loadEarlier } from './earlierMessages';

/** Most pages are there before anybody would notice that they load. */
const SOON_MS = 300;

/** The chats of a conversation as the older page shows them; above them comes what the table has. */
export const ChatRoomMessages: ChatListView = observer((props) => {
  const { conversation, onTouchMsgList } = props;
  const { chatList } = conversation;
  // Built again only when chatList is another array; a change in place would not reach the rows.
  const rows = useMemo(() => insertDateMessages(chatList), [chatList]);
  const list = useRef<BottomListHandle>(null);
  const newest = chatList.at(-1);
  // Runs at first and whenever the last chat is another one. Earlier chats put in front leave the
  // last as it is, so somebody reading further up is not thrown down.
  useEffect(() => list.current?.scrollToBottom(), [newest]);

  const [isLoading, setIsLoading] = useState(false);
  const loadMore = async () => {
    // A load of 120 ms shows nothing; one of 450 ms shows the indicator for its last 150. Without
    // clearTimeout the indicator of a quick load would come up after its end and stay.
    const timer = setTimeout(() => setIsLoading(true), SOON_MS);
    await loadEarlier(conversation);
    clearTimeout(timer);
    setIsLoading(false);
  };
  const drawing = useMessageRows(ChatRoomMessageRow, props);
  return (
    <View role="region" aria-label="聊天记录" style={styles.list}>
      <BottomList
        ref={list}
        {...drawing}
        rows={rows}
        onTouch={onTouchMsgList}
        onTop={() => void loadMore()}
      />
      {isLoading && (
        <View style={styles.loading}>
          <ActivityIndicator text="加载中..." />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: '#fff' },
  loading: { position: 'absolute', top: 0, alignSelf: 'center' },
});

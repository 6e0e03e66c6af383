/*
 * Lays out an open conversation: the list of chats, the bar to write in and what opens over both.
 * A `ChatStore` made here holds the state and does the sending; a tap on a chat goes through it to
 * `ChatOverlays`. The bar reports its height, from which the room for its panels is worked out.
 * Callbacks for the list keep their identity between drawings, as `MessageList` requires.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useMemo, useRef, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { SPACE, TEXT } from '@/components/theme';
import { prepareEmojiPictures } from '@/im';
import { usePage } from '@/navigation';
import { AboveKeyboard } from '@/platform/AboveKeyboard';
import { hideKeyboard } from '@/platform/keyboard';
import { Text } from '@/platform/Text';
import { useLatest } from '@/platform/useLatest';
import { imClient, type IMChat, type IMConversation } from '@/messaging/core';
import { ChatOverlays, type RatingProps } from './ChatOverlays';
import { ChatStore, type ChatHost } from './ChatStore';
import { InputView } from './input';
import { prepareViews } from './media';
import { MessageList, type MessageListProps } from './MessageList';

export interface OpenChatProps extends ChatHost, RatingProps {
  /** The bar below the chats has another height now. */
  onInputViewSizeChanged?: () => void;
}

/** Draws the chats in another way. */
export type ChatListView = ComponentType<MessageListProps & { conversation: IMConversation }>;

/** The input bar's height while no panel is open below it. */
const BAR_HEIGHT = 50;

/** What the keyboard and the panels of the input bar cover of a chat. */
function usePanels(onResize?: () => void) {
  // Null while no bar is drawn, as in a group the user has left; closing then just hides the
  // keyboard.
  const bar = useRef<{ hidenFeatureView: () => void }>(null);
  const [barHeight, setBarHeight] = useState(BAR_HEIGHT);
  // Has no dependencies and so stays the same function, which the list needs for `onTouchMsgList`.
  const close = useCallback(() => {
    hideKeyboard();
    bar.current?.hidenFeatureView();
  }, []);
  const onInputViewSizeChanged = (height: number) => {
    onResize?.();
    setBarHeight(height);
  };
  // Only what goes beyond the bare bar counts as panel: a reported height of 50 gives 0, and 300
  // gives 250.
  return { bar, height: barHeight - BAR_HEIGHT, close, onInputViewSizeChanged };
}

/** Loads what the first tap on a picture or on the emoji would else wait for. */
function prepareParts() {
  // A failure is swallowed here, since nobody has asked for a picture yet.
  prepareViews().catch(() => undefined); // the tap tries again
  void prepareEmojiPictures();
}

/** The chats of a conversation, and the bar in which the next one is written. */
export const OpenChat = observer(function OpenChat(
  props: OpenChatProps & { conversation: IMConversation; List?: ChatListView },
) {
  const { conversation, popupVisible, onPopupVisible, List = MessageList } = props;
  const { isOver } = conversation;
  const isGroup = conversation.conversationType === 'Group';
  const page = usePage();
  // A ref, so that new props from the parent reach the store without a new store being made.
  const host = useLatest<ChatHost>(props);
  // Another conversation gets a new store, with nothing open and no uploads counted. Sendings that
  // the old store has begun still go to the old conversation.
  const store = useMemo(() => new ChatStore(conversation, host, page), [conversation, host, page]);

  useEffect(prepareParts, []);

  const panels = usePanels(props.onInputViewSizeChanged);
  const { close: closePanels } = panels;
  // Closes the keyboard and the panels before the content opens. It changes only with the store,
  // so the rows aren't handed a new callback at each drawing.
  const openContent = useCallback(
    (chat: IMChat) => {
      closePanels();
      store.openContent(chat);
    },
    [closePanels, store],
  );
  /** The bar's buttons leave its panels open. */
  const closing = (act: () => void) => () => {
    // Wraps the buttons that lead away from writing: pictures, camera and report. Texts and emoji
    // are passed on unwrapped, so the panels stay open for the next one.
    act();
    closePanels();
  };

  // Once the conversation is over the bar is gone, but its last reported height is still in the
  // state; the 0 keeps that from leaving a gap. Otherwise a group gets the bar in any case, and a
  // single contact gets it unless the number is built in.
  return (
    <AboveKeyboard panelHeight={isOver ? 0 : panels.height} style={styles.page}>
      <View style={styles.chats}>
        <List
          conversation={conversation}
          messageList={conversation.chatListDisplay}
          showName={isGroup}
          isPlaying={store.isPlaying}
          onTouchMsgList={closePanels}
          onMsgContentClick={openContent}
          onMsgStatusClick={store.resend}
          onOpenUrl={store.openUrl}
        />
        {store.uploads > 0 && (
          <View style={styles.uploads}>
            <ActivityIndicator text="图片发送中..." />
          </View>
        )}
      </View>
      {isOver && <Text style={styles.over}>您已不在这个群组中，不能再发送消息</Text>}
      {!isOver && (isGroup || !imClient.isBuildin(conversation.peer)) && (
        <InputView
          ref={panels.bar}
          draft={conversation.draft}
          emojiPacks={imClient.allEmojis}
          onDraft={store.keepDraft}
          onSendText={store.sendText}
          onSendImage={closing(() => void store.sendPictures('album'))}
          onSendCamera={closing(() => void store.sendPictures('camera'))}
          onReportClick={closing(() => store.askReason())}
          onCustomEmojiClick={store.sendEmoji}
          onInputViewSizeChanged={panels.onInputViewSizeChanged}
        />
      )}
      <ChatOverlays store={store} popupVisible={popupVisible} onPopupVisible={onPopupVisible} />
    </AboveKeyboard>
  );
});

/**
 * The upload notice is positioned over the chats, so they don't move when it comes and goes.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#f3f3f3' },
  chats: { flex: 1 },
  over: { ...TEXT.note, padding: SPACE.m, textAlign: 'center', backgroundColor: '#fff' },
  uploads: {
    position: 'absolute',
    top: 8,
    alignSelf: 'center',
    paddingHorizontal: 6,
    borderRadius: 20,
    backgroundColor: '#fff',
    boxShadow: '0 1px 6px rgba(0,0,0,0.2)',
  },
});

import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { keepsFocus } from '@/components/keepsFocus';
import { PressBox } from '@/components/PressBox';
import type { IMChat } from '@/messaging/core';
import { Avatar } from '../Avatar';
import { MessageContent } from './contents';
import { MessageState, MessageTime, NotifyMessage, UserName } from './messageParts';

export interface MessageProps {
  data: IMChat;
  /** Whether the sender's name stands over the chat. */
  showName?: boolean;
  onStatusClick?: (chat: IMChat) => void;
  /** Read only by voice messages: no other row changes with what plays. */
  isPlaying?: (chat: IMChat) => boolean;
  onMsgContentClick?: (chat: IMChat) => void;
  onOpenUrl?: (url: string) => void;
}

/**
 * Contents that a tap opens, with the names of those that have no text. Others hold links of their
 * own, or text to select.
 */
const openable = new Map([
  ['Image', '查看图片'],
  ['Video', '播放视频'],
  ['Voice', undefined],
  ['Share', undefined],
]);

interface BubbleProps extends Pick<MessageProps, 'data' | 'onMsgContentClick'> {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function MessageBubble({ data, onMsgContentClick, children, ...given }: BubbleProps) {
  const { MessageType = '' } = data.chatMessage;
  const style = [styles.bubble, given.style, MessageType === 'Emoji' && styles.clear];
  if (!openable.has(MessageType)) return <View style={style}>{children}</View>;
  return (
    <PressBox
      // Afterwards the user types on. Only a shared page covers the chat.
      {...(MessageType !== 'Share' && keepsFocus)}
      aria-label={openable.get(MessageType)}
      style={({ pressed }) => [style, pressed && styles.pressed]}
      onPress={() => onMsgContentClick?.(data)}
    >
      {children}
    </PressBox>
  );
}

/** One row of a conversation: a chat, a time or a notice. */
export const Message = observer(function Message(props: MessageProps) {
  const { data, showName, isPlaying, onStatusClick, onMsgContentClick, onOpenUrl } = props;
  const { chatMessage, isSelf, name, peer, faceUrlPath, sendState } = data;
  const { MessageType } = chatMessage;
  if (MessageType === 'Timeline') return <MessageTime data={data} />;
  if (MessageType === 'Notify') return <NotifyMessage data={data} />;
  return (
    <View style={[styles.row, isSelf ? styles.own : styles.others]}>
      <Avatar imgSize={30} faceUrlPath={faceUrlPath} avatarContainerStyles={styles.avatar} />
      <View style={[styles.column, isSelf && styles.right]}>
        {showName && <UserName name={name || peer} />}
        <View style={styles.line}>
          <MessageBubble data={data} onMsgContentClick={onMsgContentClick}>
            <MessageContent
              chat={data}
              isPlaying={MessageType === 'Voice' && !!isPlaying?.(data)}
              onOpenUrl={onOpenUrl}
            />
          </MessageBubble>
          {!!sendState && (
            <MessageState
              data={data}
              stateContainerStyles={styles.state}
              onClick={() => onStatusClick?.(data)}
            />
          )}
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { paddingVertical: 6, flexDirection: 'row' },
  own: { paddingLeft: 50, flexDirection: 'row-reverse' },
  others: { paddingRight: 50 },
  avatar: { paddingHorizontal: 8 },
  column: { flexShrink: 1, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  line: { maxWidth: '100%' },
  bubble: { borderRadius: 8, backgroundColor: '#fff', overflow: 'hidden' },
  clear: { backgroundColor: 'transparent' },
  pressed: { opacity: 0.7 },
  // In the free space beside the bubble, which keeps its width when the mark goes.
  state: { position: 'absolute', top: 0, bottom: 0, right: '100%' },
});

import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { COLORS } from '@/components/theme';
import { BottomList, type BottomListHandle } from '@/platform/BottomList';
import { Text } from '@/platform/Text';
import type { IMChat } from '@/messaging/core';
import { ChatSendState } from '@/messaging/core/records';
import { Message } from './Message';
import { useMessageRows, type MessageRowsProps } from './useMessageRows';

export interface MessageListProps extends MessageRowsProps {
  /** Oldest first. */
  messageList: readonly IMChat[];
  /** A tap on the list or the start of a drag. */
  onTouchMsgList?: () => void;
}

/**
 * The rows of a conversation, with the newest in sight. Who reads further up is told of new ones and
 * left in his place. The callbacks have to stay the same from drawing to drawing.
 */
export function MessageList(props: MessageListProps) {
  const { messageList, onTouchMsgList } = props;
  const list = useRef<BottomListHandle>(null);
  const scrollToBottom = () => list.current?.scrollToBottom();
  const [isAtEnd, setIsAtEnd] = useState(true);
  const newest = messageList.at(-1);
  const [seen, setSeen] = useState(newest);
  if (isAtEnd && seen !== newest) setSeen(newest);
  // Who writes wants to see what he has written.
  useEffect(() => {
    if (newest?.sendState === ChatSendState.sending) scrollToBottom();
  }, [newest]);
  const drawing = useMessageRows(Message, props);
  return (
    <View role="region" aria-label="聊天记录" style={styles.box}>
      <BottomList
        ref={list}
        {...drawing}
        rows={messageList}
        onTouch={onTouchMsgList}
        onAtEnd={setIsAtEnd}
      />
      {seen !== newest && !newest?.isSelf && (
        <Press style={styles.hint} onPress={scrollToBottom}>
          <Text style={styles.hintText}>新消息</Text>
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1 },
  hint: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    height: 40,
    paddingHorizontal: 16,
    borderRadius: 20,
    justifyContent: 'center',
    backgroundColor: '#fff',
    boxShadow: '0 1px 6px rgba(0,0,0,0.2)',
  },
  hintText: { fontSize: 14, color: COLORS.primary },
});

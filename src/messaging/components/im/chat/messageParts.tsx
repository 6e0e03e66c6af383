/*
 * Draws what stands around the content of a chat: its time, notices, the sender's name and the
 * state of sending. The parts that take an IMChat are observers and follow its fields, while
 * UserName gets a plain string. MessageState chooses between a failure mark and Sending, which
 * holds its spinner back for a moment.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Press } from '@/components/Press';
import { COLORS } from '@/components/theme';
import { Spinner } from '@/platform/Spinner';
import { Text } from '@/platform/Text';
import { IMUtils, type IMChat } from '@/messaging/core';
import { ChatSendState } from '@/messaging/core/records';
import { FailureMark } from '../FailureMark';

interface Props {
  data: IMChat;
}

export const MessageTime = observer(({ data }: Props) => (
  <Text style={styles.time}>
    {IMUtils.formatChatTime(data.chatMessage.TimelineContent?.Timeline)}
  </Text>
));

/** Enough for the names of a hundred people who have joined. */
const NOTICE_LINES = 40;

/** Tells what has happened in the conversation. */
export const NotifyMessage = observer(({ data }: Props) => (
  <Text numberOfLines={NOTICE_LINES} style={[styles.time, styles.notice]}>
    {data.chatMessage.NotifyContent?.Notify}
  </Text>
));

export const UserName = ({ name }: { name: string }) => (
  <Text numberOfLines={1} style={styles.name}>
    {name}
  </Text>
);

/** Most chats are away before anybody would notice that they are under way. */
const SOON_MS = 300;

/**
 * Mounted only while a chat is under way, so the delay starts anew with each attempt that follows
 * a failure.
 */
function Sending() {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), SOON_MS);
    // A chat that is away after 120 ms unmounts this before the timer fires, and no spinner
    // flashes up.
    return () => clearTimeout(timer);
  }, []);
  return isSlow && <Spinner size={20} color={COLORS.textLighter} />;
}

/**
 * A press calls onClick in both states, under way and failed alike. The container styles come last
 * and so win over the own ones.
 */
interface StateProps extends Props {
  onClick?: () => void;
  stateContainerStyles?: StyleProp<ViewStyle>;
}

/** Beside an own chat: whether it is still under way or could not be sent. */
export const MessageState = observer(({ data, onClick, stateContainerStyles }: StateProps) => {
  // No state means that there is nothing to tell, and the row gets no empty press area. Any state
  // other than error counts as being under way.
  const { sendState, sendError } = data;
  if (!sendState) return null;
  const isFailed = sendState === ChatSendState.error;
  return (
    <Press
      aria-label={isFailed ? `${sendError}，重新发送` : '正在发送'}
      style={[styles.state, stateContainerStyles]}
      onPress={onClick}
    >
      {isFailed ? <FailureMark /> : <Sending />}
    </Press>
  );
});

/**
 * The minimum width of 40 in state holds the place while Sending still draws nothing, so the 20
 * wide spinner does not push the chat aside when it appears.
 */
const styles = StyleSheet.create({
  time: {
    paddingTop: 6,
    paddingBottom: 8,
    fontSize: 14,
    lineHeight: 20,
    color: COLORS.textSecondary,
    textAlign: 'center',
  },
  notice: { paddingHorizontal: 40 },
  name: { marginBottom: 5, fontSize: 14, lineHeight: 20, color: COLORS.textLight },
  state: { minWidth: 40, alignItems: 'center', justifyContent: 'center' },
});

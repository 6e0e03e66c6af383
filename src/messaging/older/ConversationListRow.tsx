/*
 * Turns one conversation into the texts and flags of a ConversationListCell and puts it in a
 * SwipeRow. As an observer it redraws by itself when the conversation changes.
 */
import { observer } from 'mobx-react-lite';
import { Avatar } from '../components/im';
import { imClient, IMUtils, type IMConversation } from '../core';
import { ConversationListCell } from './ConversationListCell';
import { getLatestMessage } from './getLatestMessage';
import { SwipeRow } from './SwipeRow';

interface Props {
  conversation: IMConversation;
  onPress: () => void;
  onRemove: () => void;
}

/** One conversation; a swipe to the left offers to delete it. */
export const ConversationListRow = observer(({ conversation, onPress, onRemove }: Props) => {
  const { conversationType, peer, displayName, isBlock } = conversation;
  // With 3 unread, a blocked conversation gets [3条] before its latest text and a dot on the
  // picture; another gets no prefix and the number in its badge. Blocked with none unread gives no
  // prefix either.
  const { unreadMessageCount: unread } = conversation;
  // One that may not disturb has only a dot on its picture.
  const count = isBlock && unread ? `[${unread}条] ` : '';
  // Asked only for C2C, where peer is a person; in a group it is the group's number.
  const isConsultant = conversationType === 'C2C' && imClient.isTravelConsultant(peer);
  return (
    <SwipeRow action="删除" label={displayName} onAction={onRemove}>
      <ConversationListCell
        picture={
          <Avatar
            conversationType={conversationType}
            faceUrlPath={conversation.faceUrlPath}
            groupFaceUrlPaths={conversation.groupFaceUrlPaths}
            imgSize={42}
          />
        }
        name={displayName}
        tag={isConsultant ? '差旅顾问' : undefined}
        time={IMUtils.formatChatTimeSimple(conversation.lastTime)}
        latest={count + getLatestMessage(conversation.chatMessage)}
        unread={unread}
        dot={isBlock}
        isSticky={conversation.isSticky}
        onPress={onPress}
      />
    </SwipeRow>
  );
});

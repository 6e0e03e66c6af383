/*
 * Draws one chat of the older page, choosing by its MessageType. Times and notices take the full
 * row and return early; the rest get an avatar and a bubble, mirrored for the user's own. Inside
 * the bubble OwnText draws the user's own texts, and MessageContent draws whatever else there is.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type ImageStyle } from 'react-native';
import { SPACE, TEXT } from '@/components/theme';
import { EmojiPicture, maps, splitAtCodes } from '@/im';
import { Text } from '@/platform/Text';
import { Avatar } from '../components/im';
import { MessageContent } from '../components/im/chat/contents';
import { MessageBubble, type MessageProps } from '../components/im/chat/Message';
import {
  MessageState,
  MessageTime,
  NotifyMessage,
  UserName,
} from '../components/im/chat/messageParts';

/**
 * The text is cut at emoji codes: a piece that maps knows becomes a picture, any other stays as
 * written. The key is the place, since the same emoji may come twice.
 */
const OwnText = ({ text }: { text: string }) => (
  <Text style={styles.ownText}>
    {splitAtCodes(text).map((piece, place) =>
      maps.has(piece) ? (
        <EmojiPicture key={place} code={piece} size={20} style={styles.emoji} />
      ) : (
        piece
      ),
    )}
  </Text>
);

/** One row of the older chat page: others' chats on grey, the user's own texts on red. */
export const ChatRoomMessageRow = observer((props: MessageProps) => {
  const { data, showName, isPlaying, onStatusClick, onMsgContentClick, onOpenUrl } = props;
  const { chatMessage, isSelf, sendState, source } = data;
  const { MessageType, TextContent } = chatMessage;
  // These two have no sender, so they leave before avatar, name and bubble.
  if (MessageType === 'Timeline') return <MessageTime data={data} />;
  if (MessageType === 'Notify') return <NotifyMessage data={data} />;
  // Undefined means that MessageContent draws the chat. The checks below compare with undefined
  // and not for truth, so an own text that is an empty string still gets the red bubble, while one
  // without TextContent falls back to the grey one.
  const ownText = isSelf && MessageType === 'Text' ? TextContent?.Content : undefined;
  // Later styles win: own swaps the paddings of 8 and 40 and reverses the row, which puts the
  // avatar on the right, and the column then aligns to that side.
  return (
    <View style={[styles.row, isSelf && styles.own]}>
      <Avatar imgSize={36} faceUrlPath={data.faceUrlPath} />
      <View style={[styles.column, isSelf && styles.right]}>
        {showName && !isSelf && <UserName name={data.name || data.peer} />}
        <View style={styles.line}>
          <MessageBubble
            data={data}
            style={[styles.bubble, ownText !== undefined && styles.ownBubble]}
            onMsgContentClick={onMsgContentClick}
          >
            {ownText === undefined ? (
              <MessageContent
                chat={data}
                isPlaying={MessageType === 'Voice' && !!isPlaying?.(data)}
                onOpenUrl={onOpenUrl}
              />
            ) : (
              <OwnText text={ownText} />
            )}
          </MessageBubble>
          {!!sendState && (
            <MessageState
              data={data}
              stateContainerStyles={styles.state}
              onClick={() => onStatusClick?.(data)}
            />
          )}
        </View>
        {!isSelf && !!source && <Text style={styles.source}>消息来自:{source}</Text>}
      </View>
    </View>
  );
});

/**
 * The 40 on the side away from the avatar keeps a long bubble from reaching the edge, and leaves
 * room there for the mark of an own chat.
 */
const styles = StyleSheet.create({
  row: {
    paddingVertical: SPACE.xs,
    paddingLeft: 8,
    paddingRight: 40,
    flexDirection: 'row',
    gap: 8,
  },
  own: { paddingLeft: 40, paddingRight: 8, flexDirection: 'row-reverse' },
  column: { flexShrink: 1, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  line: { maxWidth: '100%' },
  bubble: { borderRadius: 5, backgroundColor: '#f0f0f0' },
  // The red on which white can be read.
  ownBubble: { backgroundColor: '#d93637' },
  ownText: { padding: 10, fontSize: 16, lineHeight: 18, color: '#fff' },
  emoji: { verticalAlign: 'middle' } as ImageStyle,
  // In the free space beside the bubble, which keeps its width when the mark goes.
  state: { position: 'absolute', top: 0, bottom: 0, right: '100%' },
  source: { ...TEXT.caption, marginTop: SPACE.xs },
});

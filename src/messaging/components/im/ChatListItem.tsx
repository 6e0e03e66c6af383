/*
 * Lays out one row of the list: avatar with unread badge, name, tag and time on one line, the last
 * message below, and marks for sticky and blocked. It holds no state and takes what it shows from
 * its props, apart from asking imClient whether a peer is a consultant. The height is fixed and
 * exported, because ChatList computes the place of each row from it.
 */
import { Image, StyleSheet, View } from 'react-native';
import { PressBox } from '@/components/PressBox';
import { COLORS, forText, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import { imClient, IMUtils } from '../../core';
import type { ChatMessage, IMConversationType, IMNr } from '../../core/records';
import { Badge } from '../Badge';
import { Avatar } from './Avatar';
import { chatIcons } from './chatIcons';
import { imSharedStyles } from './imSharedStyles';
import { MessagePreview } from './MessagePreview';

export interface ChatListItemProps {
  conversationType: IMConversationType;
  peer: IMNr;
  name: string;
  faceUrlPath?: string;
  /**
   * Used for a group only; a C2C row takes faceUrlPath.
   */
  groupFaceUrlPaths?: readonly string[];
  chatMessage?: ChatMessage;
  lastTime?: string;
  /**
   * None or 0 shows no badge; above 99 it reads "99+".
   */
  unreadMessageCount?: number;
  isSticky?: boolean;
  /** No disturbing: it counts unread chats all the same. */
  isBlock?: boolean;
  onClick: () => void;
}

/**
 * The group is asked for first, so a group whose number would pass for a consultant's is still
 * tagged 群聊. Undefined draws no tag.
 */
function tagOf({ conversationType, peer }: ChatListItemProps) {
  if (conversationType === 'Group') return '群聊';
  return imClient.isTravelConsultant(peer) ? '全球旅行顾问' : undefined;
}

/** One conversation: who, what last, when, and how much is unread. */
export function ChatListItem(props: ChatListItemProps) {
  // Both marks lie outside the flow, so they neither change the height nor push the texts; only
  // the preview makes room for the lower one.
  const { name, isSticky, isBlock, onClick } = props;
  const tag = tagOf(props);
  return (
    <PressBox
      onPress={onClick}
      style={({ pressed }) => [
        imSharedStyles['chat-list__item'],
        styles.row,
        pressed && imSharedStyles['chat-list__item-tap'],
      ]}
    >
      <Badge text={props.unreadMessageCount} textViewStyle={styles.badge}>
        <Avatar
          conversationType={props.conversationType}
          faceUrlPath={props.faceUrlPath}
          groupFaceUrlPaths={props.groupFaceUrlPaths}
        />
      </Badge>
      <View style={styles.texts}>
        <View style={styles.title}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {!!tag && <Text style={styles.tag}>{tag}</Text>}
          <Text style={styles.time}>{IMUtils.formatChatTimeSimple(props.lastTime)}</Text>
        </View>
        <MessagePreview
          chatMessage={props.chatMessage}
          numberOfLines={1}
          style={[styles.preview, isBlock && styles.besideMark]}
        />
      </View>
      {isSticky && <Image source={chatIcons.ChatTopImg} style={styles.stickyMark} />}
      {isBlock && <Image source={chatIcons.ChatNoDisturbImg} style={styles.blockMark} />}
    </PressBox>
  );
}

/** Texts of the size that the user has chosen for all apps. */
const TEXTS_HEIGHT = forText(40);
/** All rows are of one height, which the list need not measure. */
export const ROW_HEIGHT = 10 + TEXTS_HEIGHT + 10 + 1;

/**
 * ROW_HEIGHT counts the row's padding of 10 above and below and its border of 1: where forText(40)
 * is 40, that makes 61. Change padding or border here and the sum must follow, or the texts lose
 * room. The time grows to take what name and tag leave, which keeps it at the right edge.
 * besideMark keeps 32 free: the mark takes 15 and stands 10 from the edge, so 7 remain between it
 * and the preview.
 */
const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    paddingVertical: 10,
    paddingLeft: 10,
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderColor: '#ebebeb',
  },
  badge: { top: -8, right: -4 },
  texts: { flex: 1, marginLeft: 12 },
  title: { paddingRight: 10, flexDirection: 'row', alignItems: 'center' },
  name: { maxWidth: forText(100), fontSize: 15, lineHeight: 20, color: COLORS.textBase },
  tag: {
    marginLeft: 6,
    paddingHorizontal: 8,
    borderRadius: 10,
    fontSize: 12,
    lineHeight: 20,
    color: '#fff',
    backgroundColor: '#377e7e',
    overflow: 'hidden',
  },
  time: {
    ...TEXT.caption,
    flexGrow: 1,
    marginLeft: 6,
    lineHeight: 20,
    textAlign: 'right',
  },
  preview: { ...TEXT.note, marginTop: 2 },
  besideMark: { paddingRight: 32 },
  stickyMark: { position: 'absolute', top: 0, left: 0, width: 10, height: 10 },
  blockMark: { position: 'absolute', right: 10, bottom: 10, width: 15, height: 15 },
});

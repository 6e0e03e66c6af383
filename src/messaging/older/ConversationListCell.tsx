/*
 * Lays out one row of the older conversation list: a picture with its badge, a line with name, tag
 * and time, and a line of text below. It keeps no state and works nothing out; ConversationHeader
 * and ConversationListRow hand it finished texts.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressBox } from '@/components/PressBox';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import { Badge } from '../components';

interface Props {
  picture: ReactNode;
  name: string;
  /**
   * Left out when empty. The !! there matters: a bare empty string inside a View is an error in
   * React Native, while false draws nothing.
   */
  tag?: string;
  time?: string;
  /** What was written last. */
  latest?: string;
  /**
   * Goes to the badge as it is, along with dot.
   */
  unread?: number;
  /** A dot tells of what is unread, in place of the count. */
  dot?: boolean;
  /**
   * Gives the row the same grey that it has while pressed.
   */
  isSticky?: boolean;
  onPress: () => void;
}

/** Who, when and what last. */
export const ConversationListCell = (props: Props) => (
  <PressBox
    style={({ pressed }) => [styles.row, (pressed || props.isSticky) && styles.sticky]}
    onPress={props.onPress}
  >
    <Badge text={props.unread} dot={props.dot} textViewStyle={styles.badge}>
      {props.picture}
    </Badge>
    <View style={styles.texts}>
      <View style={styles.title}>
        <Text numberOfLines={1} style={styles.name}>
          {props.name}
        </Text>
        {!!props.tag && <Text style={styles.tag}>{props.tag}</Text>}
        <Text style={styles.time}>{props.time}</Text>
      </View>
      {!!props.latest && (
        <Text numberOfLines={1} style={TEXT.note}>
          {props.latest}
        </Text>
      )}
    </View>
  </PressBox>
);

/**
 * The name alone may shrink, so a long one is cut before tag and time lose their room. The
 * automatic margin pushes the time to the right edge, with or without a tag.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 66,
    paddingHorizontal: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    backgroundColor: '#fff',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.line,
  },
  sticky: { backgroundColor: '#f3f2f7' },
  badge: {
    top: -8,
    right: -8,
    minWidth: 18,
    paddingVertical: 2,
    paddingHorizontal: 5,
    fontSize: 12,
  },
  texts: { flex: 1, gap: 2 },
  title: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  name: { ...TEXT.heading, flexShrink: 1 },
  tag: {
    ...TEXT.caption,
    paddingHorizontal: SPACE.xs,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: COLORS.secondary,
    color: COLORS.textWrong,
  },
  time: { ...TEXT.caption, marginLeft: 'auto' },
});

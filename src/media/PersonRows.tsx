/*
 * Draws people as rows: a face of 50 by 50, beside it a name cut to one line, and below the name
 * whatever the caller passes. `CommentRow` fills that place with a date and a text and hands its
 * other props on to `PersonRow`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AvatarImage } from '@/components/AvatarImage';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';

export const Face = ({ uri }: { uri?: string }) => (
  <AvatarImage pathType={1} imagePath={uri} imgWidth={50} imgHeight={50} />
);

interface RowProps {
  face?: string;
  name: string;
  children?: ReactNode;
}

export const PersonRow = ({ face, name, children }: RowProps) => (
  <View style={styles.row}>
    <Face uri={face} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={TEXT.body}>
        {name}
      </Text>
      {children}
    </View>
  </View>
);

/**
 * `children` is left out because `CommentRow` supplies them itself.
 */
interface CommentProps extends Omit<RowProps, 'children'> {
  date: string;
  text: string;
}

export const CommentRow = ({ date, text, ...person }: CommentProps) => (
  <PersonRow {...person}>
    <Text style={TEXT.note}>{date}</Text>
    <Text style={styles.content}>{text}</Text>
  </PersonRow>
);

/**
 * `flex: 1` on `texts` keeps the column to the width beside the face, so a long comment wraps
 * there.
 */
const styles = StyleSheet.create({
  row: {
    paddingVertical: SPACE.s,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.listBorder,
  },
  texts: { flex: 1, marginLeft: SPACE.s, justifyContent: 'center' },
  content: { ...TEXT.body, marginTop: SPACE.xs },
});

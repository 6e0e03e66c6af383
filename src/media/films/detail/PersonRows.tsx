/*
 * Lays out a person as a row, with a round picture on the left and the name above further content.
 * CommentRow fills PersonRow with a date and a text, and PersonRow draws its picture through Face,
 * so a change to either shows in comments too.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Photo } from '@/components/Photo';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { UtilFunc } from '@/net/UtilFunc';
import { Text } from '@/platform/Text';
import type { VideoComment } from '../records';

/** Empty where there is none. */
export const Face = ({ uri }: { uri?: string }) => <Photo uri={uri} style={styles.face} />;

interface RowProps {
  face?: string;
  name: string;
  children?: ReactNode;
}

/**
 * The name is cut to one line, while children may grow and make the row higher.
 */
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

interface CommentProps {
  comment: VideoComment;
  /**
   * Has to be given by the caller, since the row does not fall back on the comment's UserFace.
   */
  face?: string;
}

export const CommentRow = ({ comment, face }: CommentProps) => (
  <PersonRow face={face} name={comment.PersonName}>
    <Text style={TEXT.note}>{UtilFunc.showDate(comment.CreateDate)}</Text>
    <Text style={styles.content}>{comment.Content}</Text>
  </PersonRow>
);

/**
 * A radius of 25 is half of 50, which makes the face a circle. flex: 1 holds the texts to the
 * width beside it, so long comments wrap.
 */
const styles = StyleSheet.create({
  face: { width: 50, height: 50, borderRadius: 25 },
  row: {
    paddingVertical: SPACE.s,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.listBorder,
  },
  texts: { flex: 1, marginLeft: SPACE.s, justifyContent: 'center' },
  content: { ...TEXT.body, marginTop: SPACE.xs },
});

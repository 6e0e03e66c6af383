/*
 * Shows who watched a film and what is said of it, each in a card whose header leads to the full
 * list. Both take a short list together with the full count, and draw nothing at a count of 0.
 * They show all the rows they are given, so cutting the list is up to the caller. Missing takes
 * the place of a list that failed to load and offers another try.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import type { Loading } from '@/components/load/Loading';
import { Press } from '@/components/Press';
import { RetryLine } from '@/components/RetryLine';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import { Face } from '../../PersonRows';
import type { VideoComment, VideoPlayRecord } from '../records';
import { FilmComment } from './FilmComment';

interface BlockProps {
  title: string;
  onMore: () => void;
  children: ReactNode;
}

/**
 * Only the header reacts to a press; the children lie outside it and can have presses of their
 * own.
 */
const Block = ({ title, onMore, children }: BlockProps) => (
  <Card>
    <Press style={styles.header} onPress={onMore}>
      <Text style={styles.title}>{title}</Text>
      <Icon icon="0xe62d" size={18} color={COLORS.textLighter} />
    </Press>
    {children}
  </Card>
);

interface ViewersProps {
  /** The first ones, of so many. */
  viewers: readonly VideoPlayRecord[];
  /**
   * The number in the title, which may exceed the length of viewers: 5 faces can stand under
   * 播放记录(120).
   */
  count: number;
  onMore: () => void;
}

/**
 * The comparison yields false for 0, which React leaves out. A bare count && would yield the 0
 * itself, and React Native does not accept that outside a Text.
 */
export const Viewers = ({ viewers, count, onMore }: ViewersProps) =>
  count > 0 && (
    <Block title={`播放记录(${count}):`} onMore={onMore}>
      <View style={styles.strip}>
        {viewers.map(({ PersonName, UserFace }, index) => (
          <View key={index} style={styles.viewer}>
            <Face uri={UserFace} />
            <Text numberOfLines={1} style={TEXT.caption}>
              {PersonName}
            </Text>
          </View>
        ))}
      </View>
    </Block>
  );

interface CommentsProps {
  /** The last ones, of so many. */
  comments: readonly VideoComment[];
  count: number;
  onMore: () => void;
}

/**
 * The face is the comment's own UserFace here, whereas VideoCommentListPage derives it from the
 * UserCode.
 */
export const Comments = ({ comments, count, onMore }: CommentsProps) =>
  count > 0 && (
    <Block title={`评论列表(${count}):`} onMore={onMore}>
      {comments.map((comment, index) => (
        <FilmComment key={index} comment={comment} face={comment.UserFace} />
      ))}
    </Block>
  );

/** Who watched the film, or what is said of it, did not come. */
export const Missing = observer(({ of: { failure, reload } }: { of: Loading<unknown> }) =>
  failure ? <RetryLine message={failure} onRetry={() => void reload()} /> : null,
);

/**
 * At 20% each, five viewers fill the strip. It does not wrap, so a sixth would run over the edge.
 */
const styles = StyleSheet.create({
  header: { minHeight: 40, marginTop: -SPACE.s, flexDirection: 'row', alignItems: 'center' },
  title: { ...TEXT.body, flex: 1 },
  strip: { flexDirection: 'row' },
  viewer: { width: '20%', alignItems: 'center', gap: SPACE.xs },
});

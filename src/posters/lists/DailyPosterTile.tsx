/*
 * Fills a `PosterTile` with a daily poster's title, its state and the time it was made. The state
 * comes from `isMade` and `stateOf`, so the tile follows the same rules as the list. The two links
 * stand in `foot`, outside the tile's press area, so a tap on them opens a text and does not call
 * `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { COLORS, hasLargeText, SPACE, TEXT } from '@/components/theme';
import { Alert } from '@/platform/Alert';
import { Text } from '@/platform/Text';
import type { UserPoster } from '../records';
import { isMade, stateOf } from './DailyPosters';
import { Moment, PosterTile } from './PosterTile';

interface Props {
  poster: UserPoster;
  onPress: () => void;
}

export const DailyPosterTile = ({ poster, onPress }: Props) => {
  // Decides both the orange of the state and whether a time is passed; without one `Moment` keeps
  // its line empty.
  const isReady = isMade(poster);
  return (
    <PosterTile
      poster={poster}
      textHeight={hasLargeText ? 105 : 90}
      onPress={onPress}
      foot={
        <View style={styles.links}>
          <More title="摘要" text={poster.Summary} />
          <More title="备注" text={poster.Remark} />
        </View>
      }
    >
      <Text numberOfLines={hasLargeText ? 2 : 1} style={TEXT.body}>
        {poster.Title}
      </Text>
      <Text numberOfLines={hasLargeText ? 2 : 1} style={[styles.state, isReady && styles.ready]}>
        {stateOf(poster)}
      </Text>
      <Moment time={isReady ? poster.UserPosterCreateDate : undefined} />
    </PosterTile>
  );
};

/**
 * `||` also replaces an empty text, not just a missing one.
 */
const More = ({ title, text }: { title: string; text?: string }) => (
  <Press style={styles.link} onPress={() => Alert.alert('', text || '暂无相关内容')}>
    <Text style={styles.linkText}>{title}</Text>
  </Press>
);

const styles = StyleSheet.create({
  state: { ...TEXT.note, marginVertical: 2, color: COLORS.textLight },
  ready: { color: '#FF9800' },
  links: { flexDirection: 'row' },
  link: { height: 40, paddingHorizontal: SPACE.s, justifyContent: 'center' },
  linkText: { ...TEXT.note, color: COLORS.link },
});

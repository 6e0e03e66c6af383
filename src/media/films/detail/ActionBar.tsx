/*
 * Draws the bar for one film: comment, like and, where the film allows it, download. It keeps no
 * state of its own. What it shows is read from the store under observer, so it redraws when an
 * observable it has read changes; presses go back to the store, except commenting, which is left
 * to the page.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import type { VideoDetailStore } from './VideoDetailStore';

interface Props {
  /**
   * Its methods are handed on uncalled, as setVideoVote and downVideo are below, so they have to
   * work without the store as their receiver.
   */
  store: VideoDetailStore;
  onComment: () => void;
}

/** What anybody can do with a film. */
export const ActionBar = observer(({ store, onComment }: Props) => {
  const { Flag, progressNum } = store;
  // The default replaces only undefined: an unknown count leaves 点赞 without a number, while a
  // count of 0 is shown.
  const { PlacetCount = '', IsAllowDownload } = store.videoDetail;
  // At 0 the label is plain 下载; at 35 it becomes 下载35%.
  const progress = progressNum > 0 ? `${progressNum}%` : '';
  return (
    <View style={styles.bar}>
      <Press style={styles.comment} onPress={onComment}>
        <Text style={styles.commentText}>发表评论</Text>
      </Press>
      <Action
        icon="0xe74b"
        text={`点赞 ${PlacetCount}`}
        isChosen={Flag}
        onPress={store.setVideoVote}
      />
      {IsAllowDownload && (
        <Action icon="0xe693" text={`下载${progress}`} onPress={store.downVideo} />
      )}
    </View>
  );
});

interface ActionProps {
  icon: string;
  text: string;
  isChosen?: boolean;
  onPress: () => void;
}

/**
 * Without isChosen, as for download, the colour is the secondary one and aria-pressed stays
 * undefined, so the button does not pose as a toggle.
 */
const Action = ({ icon, text, isChosen, onPress }: ActionProps) => {
  const color = isChosen ? COLORS.primary : COLORS.textSecondary;
  return (
    <Press aria-pressed={isChosen} style={styles.action} onPress={onPress}>
      <Icon icon={icon} size={20} color={color} />
      <Text numberOfLines={1} style={[TEXT.caption, { color }]}>
        {text}
      </Text>
    </Press>
  );
};

const middle = { alignItems: 'center', justifyContent: 'center' } as const;
/**
 * The comment button has flex 2 against 1 for each action: about half of the bar when download
 * shows, two thirds when it does not.
 */
const styles = StyleSheet.create({
  bar: {
    height: 49,
    flexDirection: 'row',
    backgroundColor: '#fff',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: COLORS.listBorder,
  },
  comment: { flex: 2, ...middle, backgroundColor: COLORS.primary },
  commentText: { ...TEXT.heading, color: '#fff' },
  action: { flex: 1, ...middle, paddingHorizontal: SPACE.xs },
});

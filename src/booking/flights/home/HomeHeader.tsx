/*
 * Draws a bar with a search button and a button for the adviser chat, fixed to the top of its
 * parent. The caller tells it whether texts have come below it, and then it gets a background;
 * otherwise it stays transparent. It is placed absolutely and takes no room in the layout, so the
 * caller has to render it after the content that it should cover.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import type { Navigator } from '@/navigation';
import { useTopInset } from '@/platform/StatusBar';
import { Text } from '@/platform/Text';
import { useAdviserChat } from './useAdviserChat';

interface Props {
  navigator: Navigator;
  /** Over the page's texts it needs a ground of its own; over its pictures it has none. */
  isOverTexts: boolean;
  /**
   * What looks like a search field is a button with a hint in it: nothing can be typed here.
   */
  onSearch: () => void;
}

/** Lies over the top of the page, which scrolls below it. */
export const HomeHeader = ({ navigator, isOverTexts, onSearch }: Props) => {
  // Padding and not a margin, so that the background reaches up to the top edge of the screen.
  const paddingTop = useTopInset(26) + SPACE.xs;
  const openChat = useAdviserChat(navigator);
  return (
    <View style={[styles.header, { paddingTop }, isOverTexts && styles.ground]}>
      <Press style={styles.search} onPress={onSearch}>
        <Icon icon="0xe671" size={18} color={COLORS.textSecondary} />
        <Text numberOfLines={1} style={styles.hint}>
          输入您想去的目的地
        </Text>
      </Press>
      <Press aria-label="在线顾问" style={styles.adviser} onPress={openChat}>
        <Icon icon="0xe6dc" size={24} color="#fff" style={styles.shaded} />
      </Press>
    </View>
  );
};

/**
 * Without the background the adviser's white icon stands on the pictures themselves, so it has a
 * dark shadow; the search button brings its own white ground.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingLeft: SPACE.m,
    paddingRight: SPACE.xs,
    paddingBottom: SPACE.xs,
    flexDirection: 'row',
    alignItems: 'center',
  },
  ground: { backgroundColor: COLORS.navBarBg },
  search: {
    flex: 1,
    height: 40,
    paddingHorizontal: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    borderRadius: 20,
    backgroundColor: '#fff',
  },
  hint: { ...TEXT.body, flexShrink: 1, color: COLORS.textSecondary },
  adviser: { width: 48, height: 44, alignItems: 'center', justifyContent: 'center' },
  // The pictures below it may be white, too.
  shaded: { textShadowColor: 'rgba(0,0,0,0.5)', textShadowRadius: 6 },
});

/*
 * Shows either the pages of classic emoji or one pack of pictures, and below them the tabs that
 * pick between the two. The choice is a string in the InputBar, such as "tab1", so it outlasts the
 * panel, which is unmounted when it closes. A classic emoji goes to bar.add and joins the text,
 * while a picture of a pack closes the panel and goes to the caller's callback.
 */
import { observer } from 'mobx-react-lite';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { keepsFocus } from '@/components/keepsFocus';
import { PressBox } from '@/components/PressBox';
import { EmojiPicture } from '@/im';
import type { IMEmojiPack } from '@/messaging/core/records';
import { ClassicPages } from './ClassicPages';
import type { InputBar } from './InputBar';
import { PackPage, type PackEntry } from './PackPage';
import { resourceAddress } from './resourceAddress';

export interface EmojiPanelProps {
  bar: InputBar;
  emojiPacks?: readonly IMEmojiPack[];
  onCustomEmojiClick?: (entry: PackEntry) => void;
}

const NONE: readonly IMEmojiPack[] = [];

/** The classic emoji and the packs, with a tab for each. */
export const EmojiPanel = observer(
  ({ bar, emojiPacks = NONE, onCustomEmojiClick }: EmojiPanelProps) => {
    const { emojiSelectedTab } = bar;
    // "tab2" gives 2, less 1 is index 1, the second pack. "tab0" gives -1, where an array has
    // nothing, so the classic pages show; the same happens if the list no longer has the chosen
    // pack.
    const pack = emojiPacks[Number(emojiSelectedTab.slice(3)) - 1];
    const choose = (entry: PackEntry) => {
      // Closing comes first, so the host has heard the bar's new height before it gets the
      // picture.
      bar.hidenFeatureView();
      onCustomEmojiClick?.(entry);
    };
    // On the outer view, keepsFocus covers the whole panel, as a mouse press on a child bubbles up
    // to it. The key on PackPage mounts a new list for each tab, so no pack takes over the scroll
    // position of another.
    return (
      <View {...keepsFocus}>
        <View style={styles.page}>
          {pack ? (
            <PackPage key={emojiSelectedTab} emojis={pack.Emojis} onPress={choose} />
          ) : (
            <ClassicPages onPress={bar.add} />
          )}
        </View>
        <Tabs bar={bar} emojiPacks={emojiPacks} />
      </View>
    );
  },
);

const Tabs = observer(({ bar, emojiPacks = NONE }: EmojiPanelProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    role="tablist"
    style={styles.tabs}
    keyboardShouldPersistTaps="always"
  >
    {[undefined, ...emojiPacks].map((pack, index) => {
      // The undefined ahead of the packs makes index 0 the classic tab. The index is therefore one
      // more than the pack's place in emojiPacks, which EmojiPanel takes off again.
      const isSelected = bar.emojiSelectedTab === `tab${index}`;
      return (
        <PressBox
          key={index}
          role="tab"
          aria-selected={isSelected}
          aria-label={pack ? `表情包${index}` : '经典表情'}
          style={[styles.tab, isSelected && styles.selectedTab]}
          onPress={() => bar.selectTab(`tab${index}`)}
        >
          {pack ? (
            <Image source={{ uri: resourceAddress(pack.ImgPath) }} style={styles.packPicture} />
          ) : (
            <EmojiPicture code="[微笑]" size={30} />
          )}
        </PressBox>
      );
    })}
  </ScrollView>
));

/**
 * The page's 200 and the tabs' 40 make the 240 that InputBar counts for this panel: 580 less 100,
 * halved.
 */
const styles = StyleSheet.create({
  page: { height: 200, backgroundColor: '#fff' },
  tabs: { height: 40, flexGrow: 0, backgroundColor: '#f6f6f6' },
  tab: { width: 50, height: 40, alignItems: 'center', justifyContent: 'center' },
  selectedTab: { backgroundColor: '#fff' },
  packPicture: { width: 30, height: 30 },
});

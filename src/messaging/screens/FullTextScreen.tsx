/*
 * Collects the parts of a long content into a list and draws them with the `draw` from its props,
 * which also receives the opener for links.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { SPACE } from '@/components/theme';
import { LongList } from '@/platform/LongList';
import type { LongProps } from '../components/im/chat/contents/LongContent';
import { useWebLinks } from './useWebLinks';

/** A long content of a chat to its end. Of its parts those in sight are drawn. */
export function FullTextScreen({ navigator, parts, draw }: HostProps & LongProps<unknown>) {
  const openUrl = useWebLinks(navigator);
  // Runs `parts` once, on the first render, and keeps the array, so that later renders don't build
  // it again. As it never changes, an index will do as a key.
  const [all] = useState(() => [...parts()]);
  return (
    <HostScreen title="全文" navigator={navigator}>
      <LongList
        data={all}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => draw(item, openUrl)}
        style={styles.list}
        contentContainerStyle={styles.content}
      />
    </HostScreen>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: '#fff' },
  content: { padding: SPACE.m },
});

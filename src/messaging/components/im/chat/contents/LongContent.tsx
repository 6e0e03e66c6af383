/*
 * Shows the first part of a content and, if there is a second, a button that pushes a page with
 * the same parts and draw functions.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { Press } from '@/components/Press';
import { COLORS } from '@/components/theme';
import { screen, usePage } from '@/navigation';
import { Text } from '@/platform/Text';

export type OpenUrl = (address: string) => void;

export interface LongProps<Part> {
  /** Each call begins afresh. */
  parts: () => Iterable<Part>;
  draw(part: Part, onOpenUrl?: OpenUrl): ReactElement;
}

/** The beginning of a content that may have any length, and a way to the rest. */
export function LongContent<Part>(props: LongProps<Part> & { onOpenUrl?: OpenUrl }) {
  const { parts, draw, onOpenUrl } = props;
  const page = usePage();
  // Takes no more than two parts, and a generator stops there, so a huge text costs little. The
  // second is never drawn here; it only tells that there is more. Without any part nothing is
  // drawn.
  const [first, second] = parts();
  const openAll = () =>
    page?.push({
      component: screen('FullTextScreen'),
      passProps: { parts, draw },
    });
  return (
    <>
      {first !== undefined && draw(first, onOpenUrl)}
      {second !== undefined && (
        <Press style={styles.more} onPress={openAll}>
          <Text style={styles.moreText}>查看全文</Text>
        </Press>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  more: { minHeight: 40, justifyContent: 'center' },
  moreText: { fontSize: 16, color: COLORS.link },
});

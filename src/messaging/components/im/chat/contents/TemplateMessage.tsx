/*
 * Draws a notice as a card of title, time and filled-in text. The text goes from fillTemplate
 * through runParts to LongContent, which draws the first part with drawBody. Address, link role
 * and footer go together: without an address the card can't be pressed and shows no footer.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { wholeNumbers } from '@/components/html';
import { openLink } from '@/components/openLink';
import { Press } from '@/components/Press';
import { COLORS, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import { card, TITLE_LINES } from './card';
import { fillTemplate, type FilledPiece } from './fillTemplate';
import { LongContent, type OpenUrl } from './LongContent';
import { runParts } from './parts';
import type { ContentOf } from './readContent';

interface Props {
  data: ContentOf<'Template'>;
  onOpenUrl?: OpenUrl;
}

/**
 * Draws one part, which is a list of pieces. A piece with no colour, or an empty one, keeps the
 * colour of the body. It stands outside the component because it needs nothing from it.
 */
const drawBody = (pieces: readonly FilledPiece[]) => (
  <Text style={styles.body}>
    {pieces.map(({ text, color }, index) => (
      <Text key={index} style={color ? { color } : undefined}>
        {wholeNumbers(text)}
      </Text>
    ))}
  </Text>
);

/** A notice about an order or a journey, which leads to its page. */
export function TemplateMessage({ data, onOpenUrl }: Props) {
  const { Title, DateTime, Template, Parameters, Url } = data;
  // A missing time arrives as an empty string, which dayjs finds invalid, so no time is shown. It
  // must not become undefined, which dayjs reads as now.
  const time = dayjs(DateTime);
  return (
    <Press
      role={Url ? 'link' : 'none'}
      disabled={!Url}
      style={styles.card}
      onPress={() => openLink(Url, onOpenUrl)}
    >
      <Text numberOfLines={TITLE_LINES} style={styles.title}>
        {Title}
      </Text>
      {time.isValid() && <Text style={styles.time}>{time.format('YYYY-MM-DD HH:mm')}</Text>}
      <LongContent parts={() => runParts(fillTemplate(Template, Parameters))} draw={drawBody} />
      {!!Url && (
        <View style={styles.footer}>
          <Text style={styles.more}>详情</Text>
        </View>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  card: { ...card, padding: 10 },
  title: { fontSize: 16, color: COLORS.textBase },
  time: { ...TEXT.caption, marginTop: 2 },
  body: { marginTop: 10, fontSize: 14, lineHeight: 21, color: COLORS.textBase },
  footer: {
    marginTop: 10,
    paddingTop: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.line,
  },
  more: { fontSize: 14, color: COLORS.textSecondary },
});

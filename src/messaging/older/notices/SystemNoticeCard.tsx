/*
 * Draws one notice as a card to press, with title, time and content. It keeps no state: whether it
 * looks unread follows from ReadDate alone, so the dot goes and the text changes colour once the
 * parent passes a notice with a date.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/Card';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { clock, dayAndClock, dayOf, timeInChina } from '@/i18n/times';
import { Text } from '@/platform/Text';
import type { SystemNotice } from './SystemNoticeStore';

interface Props {
  notice: SystemNotice;
  onPress: () => void;
}

/**
 * A notice of the current day shows just the clock, others the day as well. One sent at 23:50
 * therefore changes its caption with the first render after midnight.
 */
const sentAt = (time: string) =>
  dayOf(time) === dayOf(timeInChina()) ? clock(time) : dayAndClock(time);

/** Who approves and who travels begin lines of their own. */
const inLines = (content: string) =>
  content.replace('审批人', '\n审批人').replace('旅客', '\n旅客');

export const SystemNoticeCard = ({ notice, onPress }: Props) => {
  // Content gets its line breaks from inLines, which acts on the first 审批人 and the first 旅客;
  // replace with a string pattern leaves later ones in their line.
  const { Title, Content, SendDate, ReadDate } = notice;
  return (
    <Card style={styles.card} onPress={onPress}>
      <View style={styles.head}>
        <View style={styles.title}>
          <Text style={[TEXT.heading, styles.name]}>{Title}</Text>
          {!ReadDate && <View role="img" aria-label="未读" style={styles.dot} />}
        </View>
        <Text style={TEXT.caption}>{sentAt(SendDate)}</Text>
      </View>
      <Text style={[TEXT.note, !ReadDate && styles.unread]}>{inLines(Content)}</Text>
    </Card>
  );
};

const styles = StyleSheet.create({
  card: {
    gap: SPACE.xs,
    borderRadius: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.line,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  title: { flex: 1, flexDirection: 'row', alignItems: 'flex-start' },
  name: { flexShrink: 1 },
  dot: { width: 8, height: 8, marginLeft: 2, borderRadius: 4, backgroundColor: COLORS.secondary },
  unread: { color: COLORS.textBase },
});

/*
 * Shows what is known of a film on a card: title, uploader, plays, class, labels, date,
 * introduction and related tickets. Everything is read from the store under observer, so the card
 * can start with the little that a list row knows and fill up when the store learns more. Keeping
 * the film goes to the store; editing, deleting and opening a ticket are left to the page through
 * callbacks.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/Card';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { showTime } from '@/i18n/times';
import { isTicketId } from '@/net/tourPages';
import { Text } from '@/platform/Text';
import { KeepMark, Mark } from '../../Mark';
import type { FilmRelated } from '../records';
import type { VideoDetailStore } from './VideoDetailStore';

interface Props {
  store: VideoDetailStore;
  onEdit: () => void;
  onDelete: () => void;
  /** A ticket order that the film is about. */
  onTicket: (id: string) => void;
}

/** What is known of the film, and what its owner can do with it. */
export const FilmFacts = observer(({ store, onEdit, onDelete, onTicket }: Props) => {
  // isOwn decides only whether the edit and delete marks are drawn; the callbacks themselves do
  // not look at it.
  const { isCollect, isOwn } = store;
  // These have no defaults, because undefined means not known and hides the text. A PlayCount of 0
  // is known and reads 已播放0次.
  const { Title, PersonName, PlayCount, ClassName } = store.videoDetail;
  // The defaults let the map calls below run on a film that lacks these fields. They stand in for
  // undefined only, not for null.
  const { VideoLabels = [], VideoRelateds = [], CreateDate = '', Intro } = store.videoDetail;
  // Nothing is said of what a row of a list does not know.
  const facts = [
    PersonName !== undefined && `上传者:${PersonName}`,
    PlayCount !== undefined && `已播放${PlayCount}次`,
  ];
  // Each name brings its own trailing space: A and B give "A B ", and no labels give an empty
  // text, for which the whole line is left out.
  const labels = VideoLabels.map(({ LabelName }) => `${LabelName} `).join('');
  return (
    <Card style={styles.facts}>
      <Text numberOfLines={1} style={TEXT.title}>
        {Title}
      </Text>
      <Text style={styles.note}>{facts.filter(Boolean).join('   ')}</Text>
      <View style={styles.row}>
        <Text style={styles.class}>{ClassName !== undefined && `分类：${ClassName}`}</Text>
        <KeepMark isKept={isCollect} color={COLORS.btnBg} onPress={store.collectEvent} />
        {isOwn && <Mark label="编辑" icon="0xe685" onPress={onEdit} />}
        {isOwn && <Mark label="删除" icon="0xe67c" onPress={onDelete} />}
      </View>
      {!!labels && <Text style={TEXT.body}>{`标签：${labels}`}</Text>}
      <Text style={TEXT.note}>{showTime(CreateDate, 'YYYY-MM-DD HH:mm:ss')}</Text>
      {!!Intro && <Text style={TEXT.body}>{`视频介绍: ${Intro}`}</Text>}
      {VideoRelateds.length > 0 && (
        <View style={styles.related}>
          <Text style={TEXT.body}>关联票单</Text>
          {VideoRelateds.map((one, index) => (
            <Ticket key={index} ticket={one} onPress={onTicket} />
          ))}
        </View>
      )}
    </Card>
  );
});

interface TicketProps {
  ticket: FilmRelated;
  onPress: (id: string) => void;
}

/** Another adviser's app has written the id: one that could lead elsewhere opens nothing. */
const Ticket = ({ ticket: { DisplayName, RecordID }, onPress }: TicketProps) => {
  // The id is made text once, and that same text is both tested and handed to onPress, so what
  // opens is exactly what was checked.
  const id = String(RecordID);
  // A refused id still shows its name, but as plain text with nothing to press: T800124 becomes a
  // link, 12/../x?y does not.
  if (!isTicketId(id)) return <Text style={styles.name}>{DisplayName}</Text>;
  return (
    <Press role="link" style={styles.ticket} onPress={() => onPress(id)}>
      <Text style={[TEXT.body, styles.link]}>{DisplayName}</Text>
    </Press>
  );
};

/**
 * The minimum height keeps the line of facts in place while it is empty, so the rows below do not
 * move when uploader and plays arrive.
 */
const styles = StyleSheet.create({
  facts: { gap: SPACE.xs },
  note: { ...TEXT.note, minHeight: TEXT.note.lineHeight },
  row: { flexDirection: 'row', alignItems: 'center', marginRight: -SPACE.s },
  class: { ...TEXT.body, flex: 1 },
  related: { marginTop: SPACE.xs },
  ticket: { minHeight: 40, justifyContent: 'center' },
  name: { ...TEXT.body, paddingVertical: 9 },
  link: { color: COLORS.link },
});

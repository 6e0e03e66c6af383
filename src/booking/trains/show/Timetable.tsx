/*
 * Shows a train's stops as a table beside a line of numbered circles, either bare or in a dialog
 * that closes by its mask or by going back. `Timetable` finds the two stations in the list and
 * works out from their places whether each stop lies outside the journey, ends it or is reached on
 * it; `Stop` turns these flags into colours.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Cover } from '@/components/Cover';
import { COLORS, hasLargeText, SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import type { TrainStopStation } from '../trains';

interface TimetableProps {
  code: string;
  /**
   * In the order of travel, as places in this list decide what is before and after. Each
   * `stationno` must occur once: it is the row's key.
   */
  stops: readonly TrainStopStation[];
  /** Where the traveller gets on and off. */
  from: string;
  to: string;
}

/**
 * English gets a space between the code and the label, other languages nothing.
 */
const titleOf = (code: string) =>
  [code, locale.trains_timetable].join(locale.lang === 'EN' ? ' ' : '');

/** The stops of a train along their line, over the page; the traveller's own part of it stands out. */
export const TimetableDialog = ({
  onClose,
  ...table
}: TimetableProps & { onClose: () => void }) => (
  <Cover
    title={titleOf(table.code)}
    maskStyle={styles.shade}
    onMaskPress={onClose}
    onBack={onClose}
    style={styles.window}
    dialogStyle={styles.box}
  >
    <Timetable {...table} />
  </Cover>
);

export const Timetable = observer(({ code, stops, from, to }: TimetableProps) => {
  // Names must match exactly; one that isn't found gives -1. With stops 0 to 4, getting on at 1
  // and off at 3, rows 0 and 4 turn grey, 1 and 3 are ends, and the tracks above 2 and 3 are
  // coloured. The list then opens at (1 - 0.5) * 46 = 23.
  const first = stops.findIndex(({ name }) => name === from);
  // If this is -1, no stop counts as passed, and the test for `last >= 0` below keeps every row
  // from counting as beyond the end.
  const last = stops.findIndex(({ name }) => name === to);
  return (
    <>
      <Text role="heading" style={styles.title}>
        {titleOf(code)}
      </Text>
      <View style={styles.row}>
        <View style={styles.line} />
        <Text style={[styles.name, TEXT.note]}>{locale.trains_station}</Text>
        {[locale.trains_arrives, locale.trains_leaves, locale.trains_stays].map((head) => (
          <Text key={head} maxFontSizeMultiplier={1.2} style={[styles.time, TEXT.note]}>
            {head}
          </Text>
        ))}
      </View>
      <ScrollView
        tabIndex={0}
        style={styles.stops}
        // The stop above his own shows that there are earlier ones.
        contentOffset={{ x: 0, y: Math.max(0, first - 0.5) * ROW }}
      >
        {stops.map((stop, place) => (
          <Stop
            key={stop.stationno}
            {...stop}
            isFirst={!place}
            isEnd={place === first || place === last}
            isBeside={place < first || (last >= 0 && place > last)}
            isPassed={place > first && place <= last}
          />
        ))}
      </ScrollView>
    </>
  );
});

interface StopProps extends TrainStopStation {
  isFirst: boolean;
  /** He gets on or off here. */
  isEnd: boolean;
  /** Before he gets on, or after he has got off. */
  isBeside: boolean;
  /** He comes along from the stop above. */
  isPassed: boolean;
}

function Stop({ stationno, name, isFirst, isEnd, isBeside, isPassed, ...stop }: StopProps) {
  // The first is the arrival and the second the departure. The cells below keep this order to
  // stand under the headings for arriving, leaving and staying.
  const { starttime, arrtime, interval } = stop;
  // Spread after the base style so that its colours win; a flag that is off leaves `false`, which
  // React Native skips.
  const look = [isBeside && styles.grey, isEnd && styles.end];
  // Only plain digits get the unit; any other text is shown unchanged.
  const stay = /^\d+$/.test(interval) ? interval + locale.minute : interval;
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        {!isFirst && <View style={[styles.track, isPassed && styles.passed]} />}
        <View style={[styles.circle, isEnd && styles.endCircle]}>
          <Text
            maxFontSizeMultiplier={1.2}
            style={[styles.number, ...look, isEnd && styles.endNumber]}
          >
            {stationno}
          </Text>
        </View>
      </View>
      <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={[styles.name, ...look]}>
        {name}
      </Text>
      {[starttime, arrtime, stay].map((text, column) => (
        <Text
          key={column}
          numberOfLines={1}
          maxFontSizeMultiplier={1.2}
          style={[styles.time, ...look]}
        >
          {text}
        </Text>
      ))}
    </View>
  );
}

/**
 * Also the unit of the scroll offset, so rows must really be this high. The track fills what the
 * circles leave free, 46 - 24 = 22, and runs from the top of its own circle up to the one above.
 */
const ROW = 46;
const CIRCLE = 24;
const OWN = '#fe796f';

const styles = StyleSheet.create({
  window: { padding: SPACE.m, justifyContent: 'center' },
  shade: { backgroundColor: theme.color.shade },
  box: { padding: SPACE.m, paddingBottom: SPACE.s, borderRadius: 12 },
  title: { ...TEXT.title, textAlign: 'center' },
  // Half a stop shows that there are more.
  stops: { maxHeight: 300 },
  row: { height: ROW, flexDirection: 'row', alignItems: 'center' },
  line: { width: 34 },
  track: {
    position: 'absolute',
    left: CIRCLE / 2,
    bottom: CIRCLE,
    width: 1,
    height: ROW - CIRCLE,
    backgroundColor: COLORS.line,
  },
  passed: { backgroundColor: OWN },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: COLORS.line,
    borderRadius: CIRCLE,
  },
  number: { fontSize: 11, color: COLORS.textBase, fontVariant: ['tabular-nums'] },
  name: { ...TEXT.body, flex: 1 },
  time: {
    ...TEXT.body,
    width: hasLargeText ? 58 : 56,
    textAlign: 'right',
    fontVariant: ['tabular-nums'],
  },
  grey: { color: COLORS.textSecondary },
  end: { fontWeight: 'bold', color: COLORS.textWrong },
  endCircle: { borderColor: OWN, backgroundColor: OWN },
  // White can't be read on it.
  endNumber: { color: COLORS.textBase },
});

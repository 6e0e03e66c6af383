/*
 * Shows a chosen train with its two ends, its duration and whatever the page puts below. The
 * timetable button sends the train's code to the server, has the answer read by `readStops` and
 * keeps the stops in its own state; while they are set, the dialog is open. Closing it drops them,
 * so the next press asks anew.
 */
import { observer } from 'mobx-react-lite';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Way } from '@/booking/common/show/Way';
import { Card } from '@/components/Card';
import { useAsk } from '@/components/load/useSubmit';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { clock, dayMark, hoursAndMinutes, showTime, type ServerTime } from '@/i18n/times';
import { restCall, shaped } from '@/net/facade';
import { listOrNone, record, textOrNumber, word } from '@/net/shapes';
import { Text } from '@/platform/Text';
import type { TrainStopStation } from '../trains';
import { TimetableDialog } from './Timetable';

/**
 * Turns the unchecked answer into the fields of `TrainStopStation`. That type has only strings,
 * and the timetable relies on it when it tests `interval` for digits.
 */
const readStops = listOrNone(
  record({
    stationno: textOrNumber,
    name: word,
    starttime: word,
    arrtime: word,
    interval: textOrNumber,
  }),
);

/** Of a train that the server knows no stops of, there are none. */
const queryStopStation = shaped(
  restCall<{ train_stationinfo?: unknown } | null, { train_code: string }>(
    'Train.QueryStopStation',
  ),
  (answer): TrainStopStation[] => readStops(answer?.train_stationinfo),
);

interface ShownTrain {
  code: string;
  /** Stations. */
  from: string;
  /**
   * This and `from` are compared with the names of the stops, so they must be spelled as the
   * server spells those.
   */
  to: string;
  /** As servers write times. */
  departure: ServerTime;
  arrival: ServerTime;
  /** On the way. */
  minutes: number;
}

interface Props {
  train: ShownTrain;
  /** It no longer counts. */
  isOver?: boolean;
  /** Below a line: the class, its rules and its price. */
  children?: ReactNode;
}

/**
 * One end of the journey. The arrival gets its day mark separately, as that needs both times.
 */
const endOf = (place: string, time: ServerTime) => ({
  time: clock(time),
  place,
  date: showTime(time, locale.trains_day),
});

/** The chosen train, on the pages where it is looked at, booked and changed. */
export const TrainCard = observer(({ train, isOver, children }: Props) => {
  const { code, from, to, departure, arrival, minutes } = train;
  return (
    <Card style={styles.card}>
      <Way
        from={endOf(from, departure)}
        to={{ ...endOf(to, arrival), days: dayMark(departure, arrival) }}
        vehicle={code}
        duration={hoursAndMinutes(minutes)}
        isOver={isOver}
      >
        <TimetableButton {...train} />
      </Way>
      {!!children && <View style={styles.foot}>{children}</View>}
    </Card>
  );
});

/** Asks for the stops each time: they may be other ones on another day. */
const TimetableButton = observer(({ code, from, to }: ShownTrain) => {
  const ask = useAsk({ loading: locale.loading });
  // Undefined means closed. An empty list is truthy, so a train without stops still opens the
  // dialog, with the headings alone.
  const [stops, setStops] = useState<readonly TrainStopStation[]>();
  // The promise is dropped with `void`; the stops arrive through the second callback, where a
  // missing `Result` counts as no stops.
  const open = () =>
    void ask(
      (signal) => queryStopStation({ train_code: code }, signal),
      ({ Result }) => setStops(Result ?? []),
    );
  return (
    <>
      <Press style={styles.button} hitSlop={10} onPress={open}>
        <Text style={styles.action}>{locale.trains_timetable}</Text>
      </Press>
      {stops && (
        <TimetableDialog {...{ code, from, to, stops }} onClose={() => setStops(undefined)} />
      )}
    </>
  );
});

const styles = StyleSheet.create({
  card: { gap: SPACE.m },
  button: {
    height: 24,
    paddingHorizontal: SPACE.s,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: COLORS.primary,
    borderRadius: 12,
  },
  action: { ...TEXT.caption, color: theme.color.brandTap },
  foot: {
    paddingTop: 12,
    flexDirection: 'row',
    alignItems: 'baseline',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.line,
  },
});
